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

/** Texts that are empty stay as the server has them. */
export interface PlayerProfileInput extends PlayerInput {
  playerId: string;
  /** Absent leaves it, for forms that don't show it; an empty text removes it. */
  biography?: string;
  /** Null leaves the parent; an empty text removes it. */
  parentId: string | null;
  /** Null removes the photo; absent leaves it. */
  image?: PickedFile | null;
}

const codeOf = (nationality: string) => countryCode(nationality) || nationality;

function startForm({ name, dateOfBirth, gender }: PlayerInput): FormData {
  const form = new FormData();
  form.append('name', name);
  form.append('dob', dateOfBirth);
  form.append('gender', /^f/i.test(gender) ? 'F' : 'M');
  return form;
}

export function newPlayerForm(input: NewPlayerInput): FormData {
  const form = startForm(input);
  form.append('nationality', codeOf(input.nationality));
  form.append('sports', JSON.stringify(input.sportIds));
  form.append('teams', JSON.stringify(input.teamIds));
  form.append('is_auth_user', String(input.hasAccount));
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
  if (input.isClubMember) appendGiven(form, { membership_id: input.membershipId });
  appendFile(form, 'icon', input.image);
  input.documents.forEach((file) => appendFile(form, 'documents', file));
  return form;
}

export function playerProfileForm(input: PlayerProfileInput): FormData {
  const form = startForm(input);
  appendGiven(form, {
    phone: input.phone,
    height: input.height,
    weight: input.weight,
    nationality: codeOf(input.nationality),
    passport_number: input.passportNumber,
    passport_expiry: input.passportExpiry,
    national_id: input.nationalId,
    national_id_expiry: input.nationalIdExpiry,
    email: input.email,
    // The server's word for "none".
    profile: input.biography === undefined ? undefined : input.biography.trim() || 'null',
    sports: listText(input.sportIds),
    teams: listText(input.teamIds),
  });
  if (input.parentId !== null) form.append('parent', input.parentId);
  if (input.isClubMember || input.membershipId) {
    form.append('is_club_member', String(input.isClubMember));
    appendGiven(form, { membership_id: input.membershipId });
  }
  appendPicture(form, 'icon', input.image);
  input.documents.forEach((file) => appendFile(form, 'documents', file));
  return form;
}
