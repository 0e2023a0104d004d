/*
 * Builds the form data for adding a player and for editing one. The two differ in what silence
 * means: a new player's form always states its basic fields and lists, while an edit leaves out
 * what isn't given, so that the server keeps it. Fields that an edit can empty on purpose
 * therefore need a value of their own, which the helpers for optional fields wouldn't send.
 */
import { countryCode } from '@/core/countries/dialCountries';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { appendGiven, appendPicture, listText } from '@/data/shared/forms';

interface PlayerInput {
  name: string;
  dateOfBirth: string;
  gender: string;
  /** By its English name. */
  nationality: string;
  sportIds: number[];
  teamIds: number[];
  /** With its dial code. */
  phone: string;
  weight: string;
  height: string;
  nationalId: string;
  nationalIdExpiry: string;
  passportNumber: string;
  passportExpiry: string;
  email: string;
  isClubMember: boolean;
  membershipId: string;
  documents: PickedFile[];
}

export interface NewPlayerInput extends PlayerInput {
  biography: string;
  hasAccount: boolean;
  password: string;
  parentId: string | null;
  image?: PickedFile | null;
}

/** What is changed. Texts that are empty stay as the server has them, but for the biography. */
export interface PlayerProfileInput extends Partial<PlayerInput> {
  /**
   * Goes into the address of the request, not into the form.
   */
  playerId: string;
  biography?: string;
  /** An empty text removes the parent; null leaves one that has no id. */
  parentId?: string | null;
  /** Null removes the photo. */
  image?: PickedFile | null;
}

/**
 * ' saudi arabia' becomes 'SA'. A name without a known code, such as 'Atlantis', is sent unchanged
 * instead of being lost.
 */
const codeOf = (nationality: string) => countryCode(nationality) || nationality;

export function newPlayerForm(input: NewPlayerInput): FormData {
  const form = new FormData();
  form.append('name', input.name);
  form.append('dob', input.dateOfBirth);
  // The first letter decides: 'Female' and 'f' go out as 'F', other words as 'M'.
  form.append('gender', /^f/i.test(input.gender) ? 'F' : 'M');
  form.append('nationality', codeOf(input.nationality));
  // Empty lists are sent as '[]' here, unlike in an edit.
  form.append('sports', JSON.stringify(input.sportIds));
  form.append('teams', JSON.stringify(input.teamIds));
  form.append('is_auth_user', String(input.hasAccount));
  // Phone and password belong to the account, so what was typed before the account was switched
  // off isn't sent.
  if (input.hasAccount) appendGiven(form, { phone: input.phone, password: input.password });
  appendGiven(form, {
    weight: input.weight,
    height: input.height,
    profile: input.biography,
    national_id: input.nationalId,
    national_id_expiry: input.nationalIdExpiry,
    passport_number: input.passportNumber,
    passport_expiry: input.passportExpiry,
    email: input.email,
    parent: input.parentId,
  });
  form.append('is_club_member', String(input.isClubMember));
  // A number without a membership stays behind. An edit sends it regardless of `isClubMember`.
  if (input.isClubMember) appendGiven(form, { membership_id: input.membershipId });
  appendFile(form, 'icon', input.image);
  input.documents.forEach((file) => appendFile(form, 'documents', file));
  return form;
}

export function playerProfileForm(input: PlayerProfileInput): FormData {
  const { nationality, biography, parentId, isClubMember } = input;
  const form = new FormData();
  // Undefined and empty values are left out. The biography gets round this with a word: undefined
  // stays undefined, but ' ' is trimmed to nothing and becomes 'null', which is sent.
  appendGiven(form, {
    name: input.name,
    dob: input.dateOfBirth,
    gender: input.gender,
    phone: input.phone,
    height: input.height,
    weight: input.weight,
    nationality: nationality && codeOf(nationality),
    passport_number: input.passportNumber,
    passport_expiry: input.passportExpiry,
    national_id: input.nationalId,
    national_id_expiry: input.nationalIdExpiry,
    email: input.email,
    // The server's word for "none".
    profile: biography === undefined ? undefined : biography.trim() || 'null',
    sports: input.sportIds && listText(input.sportIds),
    teams: input.teamIds && listText(input.teamIds),
    membership_id: input.membershipId,
  });
  // Appended directly, as `appendGiven` would drop the empty text that removes the parent.
  if (parentId !== undefined && parentId !== null) form.append('parent', parentId);
  // Compared with undefined because false has to be sent too, or a membership could never be
  // ended.
  if (isClubMember !== undefined) form.append('is_club_member', String(isClubMember));
  // Not `appendFile` as for a new player: null has to go out as an empty `icon` to remove the
  // photo.
  appendPicture(form, 'icon', input.image);
  // These are added to the documents that the player already has, so sending the same edit again
  // would store them twice.
  input.documents?.forEach((file) => appendFile(form, 'documents', file));
  return form;
}
