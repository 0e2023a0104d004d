import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { isEmail } from '@/core/words/email';
import type { RoleLookup } from '@/data/lookups/records';
import { idOfName } from '@/data/shared/options';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';

import { NO_ACCOUNT } from '../form/AccountFields';
import type { AccountEntries } from '../form/AccountFields';
import { NO_PHOTO, photoInput } from '../form/ProfilePhotoField';
import type { PhotoEntries } from '../form/ProfilePhotoField';
import type { BoardDirectorFormValues, BoardDirectorInput } from './records';

/** What the form of a director holds. */
export interface DirectorEntries extends PhotoEntries, AccountEntries {
  /** The record that it was opened on; null for a new director. */
  stored: BoardDirectorFormValues | null;
  name: string;
  position: string;
  description: string;
  dialCode: string;
  /** The phone number without its dial code. */
  number: string;
  email: string;
  achievements: readonly string[];
  /** What is being written and not yet on the list. */
  achievement: string;
  password: string;
}

export const NEW_DIRECTOR: DirectorEntries = {
  ...NO_PHOTO,
  ...NO_ACCOUNT,
  stored: null,
  name: '',
  position: '',
  description: '',
  dialCode: DEFAULT_DIAL_CODE,
  number: '',
  email: '',
  achievements: [],
  achievement: '',
  password: '',
};

export function entriesOf(stored: BoardDirectorFormValues): DirectorEntries {
  const { dial, number } = splitPhone(stored.phone);
  return {
    ...NEW_DIRECTOR,
    ...stored,
    stored,
    storedPhoto: stored.avatarUrl,
    wantsAccount: stored.hasSystemAccount,
    dialCode: dial,
    number,
  };
}

/** With what has been written but not added: whoever saves the form means it too. */
export const allAchievements = ({ achievements, achievement }: DirectorEntries): string[] =>
  [...achievements, achievement.trim()].filter(Boolean);

/** The chosen role of the account, or the stored one. */
function roleOf({ roleId, stored }: DirectorEntries, roles: readonly RoleLookup[]): number | null {
  const named = roles.map(({ id, typeName }) => ({ id, name: typeName }));
  return Number(roleId) || (idOfName(named, stored?.roleName ?? '') ?? null);
}

export function isComplete(
  entries: DirectorEntries,
  roles: readonly RoleLookup[],
  needsPassword: boolean,
): boolean {
  // Who signs in already keeps a role that can't be told from its name.
  const hasRole = entries.stored?.hasSystemAccount || roleOf(entries, roles) !== null;
  return [
    entries.name.trim(),
    entries.position.trim(),
    entries.description.trim(),
    joinPhone(entries.dialCode, entries.number, entries.stored?.phone),
    isEmail(entries.email),
    !entries.wantsAccount || hasRole,
    !needsPassword || entries.password.trim(),
  ].every(Boolean);
}

export function inputOf(entries: DirectorEntries, roles: readonly RoleLookup[]): BoardDirectorInput {
  const { stored, wantsAccount, dialCode, number } = entries;
  const idsOf = (rows: readonly { id: number }[] = []) => rows.map(({ id }) => id);
  return {
    name: entries.name.trim(),
    position: entries.position.trim(),
    description: entries.description.trim(),
    phone: joinPhone(dialCode, number, stored?.phone),
    email: entries.email.trim(),
    achievements: allAchievements(entries),
    image: photoInput(entries, stored?.avatarUrl),
    createSystemAccount: wantsAccount,
    userTypeId: wantsAccount ? roleOf(entries, roles) : null,
    password: wantsAccount ? entries.password : '',
    // The form doesn't show them.
    sportIds: idsOf(stored?.sports),
    teamIds: idsOf(stored?.teams),
    playerIds: idsOf(stored?.players),
    specialityId: null,
  };
}
