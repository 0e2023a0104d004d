import { toAccountProfile } from '@/core/account/records';
import type { AccountProfile } from '@/core/account/records';
import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { readUser } from '@/core/session/liveSession';

type Id = string | number;

/** Texts that are empty and fields that are missing stay as the server has them. */
export interface ProfilePatch {
  firstName?: string;
  lastName?: string;
  email?: string;
  phone?: string;
  dob?: string;
  nationality?: string;
  city?: string;
  sportIds?: readonly Id[];
  teamIds?: readonly Id[];
  playerIds?: readonly Id[];
  specialityId?: Id | null;
  /** Null removes the photo. */
  avatar?: PickedFile | null;
}

/** The same answer tells the session which rights its user has by now. */
export async function getAccountProfile(): Promise<AccountProfile> {
  return toAccountProfile(await readUser());
}

/** Changes a profile, that of the user or of somebody else. */
export async function updateProfile(userId: Id, patch: ProfilePatch): Promise<void> {
  const { avatar } = patch;
  const id = Number(userId) || userId;
  const fields = profileFields(patch);
  const body = avatar ? profileForm(id, fields, avatar) : JSON.stringify({ user_id: id, ...fields, avatar });
  await apiClient('/user-generals/update-profile/', { method: 'PATCH', body });
}

function profileForm(id: Id, fields: Record<string, string>, avatar: PickedFile): FormData {
  const form = new FormData();
  form.append('user_id', String(id));
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  appendFile(form, 'avatar', avatar);
  return form;
}

/** The server takes lists as texts, in JSON as in forms. */
function profileFields(patch: ProfilePatch): Record<string, string> {
  const nationality = patch.nationality?.trim();
  const fields = {
    first_name: patch.firstName?.trim(),
    last_name: patch.lastName?.trim(),
    email: patch.email?.trim(),
    mobile: patch.phone && sanitizePhoneNumber(patch.phone),
    dob: patch.dob?.trim(),
    nationality,
    country: nationality,
    city: patch.city?.trim(),
    sports: patch.sportIds && JSON.stringify(patch.sportIds),
    teams: patch.teamIds && JSON.stringify(patch.teamIds),
    players: patch.playerIds && JSON.stringify(patch.playerIds),
    speciality: patch.specialityId?.toString(),
  };
  return Object.fromEntries(
    Object.entries(fields).filter((field): field is [string, string] => Boolean(field[1])),
  );
}

/** Digits, after the plus sign of an international number. */
export function sanitizePhoneNumber(text: string): string {
  const digits = text.replace(/[^0-9]/g, '');
  return digits && text.trim().startsWith('+') ? `+${digits}` : digits;
}
