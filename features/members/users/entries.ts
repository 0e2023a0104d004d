import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { isEmail } from '@/core/words/email';
import type { Mention, NewUserInput, UserFormValues } from '@/data/users/records';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited } from '@/shell/uiKit';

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

/** Whether two people have chosen a sport each for somebody who may have one. It has to be chosen anew. */
export const isOneEach = ({ stored, sports }: UserEntries): boolean =>
  sports.length > 1 && !!stored && !sports.every(({ id }) => stored.sports.some((sport) => sport.id === id));

/** Whether the form may be saved. `teams` are those that still hold. */
export function isComplete(
  form: Edited<UserEntries>,
  needs: RoleNeeds,
  teams: readonly Mention[],
  needsPassword: boolean,
): boolean {
  const { stored, dialCode, number, email, password } = form.values;
  return (
    isGiven(form, 'roleName', 'firstName', 'lastName', 'nationality') &&
    (joinPhone(dialCode, number, stored?.phone) !== '' || isKept(form, 'dialCode', 'number')) &&
    (isEmail(email) || isKept(form, 'email')) &&
    (!needsPassword || password.trim() !== '') &&
    (needs.sports === 'none' || needs.speciality || isGiven(form, 'sports')) &&
    (needs.sports !== 'one' || !isOneEach(form.values)) &&
    (!needs.speciality || isGiven(form, 'specialityId')) &&
    (!needs.teams || teams.length > 0 || isKept(form, 'sports', 'teams')) &&
    (!needs.children || isGiven(form, 'players')) &&
    (!needs.player || isGiven(form, 'dateOfBirth', 'gender'))
  );
}

/** What can't be told has no number. It stays, as it is in no list that was changed. */
const numbersOf = (rows: readonly Mention[]) => rows.map(({ id }) => Number(id));

/** What an account is made of, or would be: an edit sends what differs. */
export function inputOf(entries: UserEntries, needs: RoleNeeds, teams: readonly Mention[]): NewUserInput {
  const { stored, dialCode, number } = entries;
  return {
    roleName: entries.roleName,
    firstName: entries.firstName.trim(),
    lastName: entries.lastName.trim(),
    email: entries.email.trim(),
    phone: joinPhone(dialCode, number, stored?.phone),
    password: entries.password,
    nationality: entries.nationality,
    image: photoInput(entries, stored?.avatarUrl),
    // Only what the form shows for the role.
    sportIds: needs.sports === 'none' ? [] : numbersOf(entries.sports),
    teamIds: needs.teams ? numbersOf(teams) : [],
    playerIds: needs.children ? numbersOf(entries.players) : [],
    specialityId: (needs.speciality && Number(entries.specialityId)) || null,
    ...(needs.player && { dateOfBirth: entries.dateOfBirth, gender: entries.gender }),
  };
}

export function editOf(
  { start, values }: Edited<UserEntries>,
  needs: RoleNeeds,
  teams: readonly Mention[],
): Partial<NewUserInput> {
  const areTold = needs.teams && [...values.sports, ...teams].every(({ noId }) => !noId);
  return changesIn(inputOf(start, needs, start.teams), inputOf(values, needs, teams), [
    // Lists show both names as one.
    ['firstName', 'lastName'],
    areTold ? ['sportIds', 'teamIds'] : [],
  ]);
}
