import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { isEmail } from '@/core/words/email';
import type { Mention, NewUserInput, RoleFields, UserFormValues, UserInput } from '@/data/users/records';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';

import { NO_PHOTO, photoInput } from '../form/ProfilePhotoField';
import type { PhotoEntries } from '../form/ProfilePhotoField';
import type { RoleNeeds } from './roleNeeds';

/** What the form of an account holds. */
export interface UserEntries extends PhotoEntries {
  /** The record that it was opened on; null for a new account. */
  stored: UserFormValues | null;
  roleName: string;
  firstName: string;
  lastName: string;
  email: string;
  dialCode: string;
  /** The phone number without its dial code. */
  number: string;
  password: string;
  /** By its English name. */
  nationality: string;
  sports: readonly Mention[];
  teams: readonly Mention[];
  players: readonly Mention[];
  /** Empty while it stays as it is. */
  specialityId: string;
  dateOfBirth: string;
  gender: string;
}

export type ChangeUser = (changes: Partial<UserEntries>) => void;

export const NEW_USER: UserEntries = {
  ...NO_PHOTO,
  stored: null,
  roleName: '',
  firstName: '',
  lastName: '',
  email: '',
  dialCode: DEFAULT_DIAL_CODE,
  number: '',
  password: '',
  nationality: '',
  sports: [],
  teams: [],
  players: [],
  specialityId: '',
  dateOfBirth: '',
  gender: '',
};

export function entriesOf(stored: UserFormValues): UserEntries {
  const { dial, number } = splitPhone(stored.phone);
  return {
    ...NEW_USER,
    ...stored,
    stored,
    storedPhoto: stored.avatarUrl,
    dialCode: dial,
    number,
  };
}

/** Whether the form may be saved. `teams` are those that still hold. */
export function isComplete(
  entries: UserEntries,
  needs: RoleNeeds,
  teams: readonly Mention[],
  needsPassword: boolean,
): boolean {
  const { stored, sports, players, specialityId } = entries;
  return [
    stored || entries.roleName,
    entries.firstName.trim(),
    entries.lastName.trim(),
    joinPhone(entries.dialCode, entries.number, stored?.phone),
    isEmail(entries.email),
    !needsPassword || entries.password.trim(),
    entries.nationality,
    needs.sports === 'none' || needs.speciality || sports.length > 0,
    !needs.speciality || specialityId || stored?.specialityName,
    !needs.teams || teams.length > 0,
    !needs.children || players.length > 0,
    stored || !needs.player || (entries.dateOfBirth && entries.gender),
  ].every(Boolean);
}

/** Undefined when one can't be told: the club would take it for gone. */
const numbersOf = (rows: readonly Mention[]) =>
  rows.some(({ noId }) => noId) ? undefined : rows.map(({ id }) => Number(id));

function commonInput(entries: UserEntries) {
  const { stored, dialCode, number } = entries;
  return {
    firstName: entries.firstName.trim(),
    lastName: entries.lastName.trim(),
    email: entries.email.trim(),
    phone: joinPhone(dialCode, number, stored?.phone),
    nationality: entries.nationality,
    image: photoInput(entries, stored?.avatarUrl),
  };
}

/** Only what the form shows for the role. */
function shownFields(entries: UserEntries, needs: RoleNeeds, teams: readonly Mention[]): Partial<RoleFields> {
  return {
    ...(needs.sports !== 'none' && { sportIds: numbersOf(entries.sports) }),
    ...(needs.teams && { teamIds: numbersOf(teams) }),
    ...(needs.children && { playerIds: numbersOf(entries.players) }),
    ...(needs.speciality && entries.specialityId && { specialityId: Number(entries.specialityId) }),
  };
}

export function editOf(
  stored: UserFormValues,
  entries: UserEntries,
  needs: RoleNeeds,
  teams: readonly Mention[],
): UserInput {
  return {
    id: stored.id,
    storedPhone: stored.phone,
    ...commonInput(entries),
    ...shownFields(entries, needs, teams),
  };
}

export function newUserOf(entries: UserEntries, needs: RoleNeeds, teams: readonly Mention[]): NewUserInput {
  return {
    ...commonInput(entries),
    roleName: entries.roleName,
    password: entries.password,
    sportIds: [],
    teamIds: [],
    playerIds: [],
    specialityId: null,
    ...(needs.player && { dateOfBirth: entries.dateOfBirth, gender: entries.gender }),
    ...shownFields(entries, needs, teams),
  };
}
