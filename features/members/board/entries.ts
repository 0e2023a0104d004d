import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { isEmail } from '@/core/words/email';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import { isGiven, isKept } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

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

/**
 * With what has been written but not added: whoever saves the form means it too. It may be stored by now, though the
 * answer got lost.
 */
export const allAchievements = ({ achievements, achievement }: DirectorEntries): string[] =>
  [...achievements, achievements.includes(achievement.trim()) ? '' : achievement.trim()].filter(Boolean);

export function isComplete(form: Form<DirectorEntries>, needsPassword: boolean): boolean {
  const { dialCode, number, email, wantsAccount, roleId, password, stored } = form.values;
  return (
    isGiven(form, 'name', 'position', 'description') &&
    (joinPhone(dialCode, number, stored?.phone) !== '' ||
      isKept(form, 'dialCode', 'number', 'wantsAccount')) &&
    (isEmail(email) || isKept(form, 'email', 'wantsAccount')) &&
    (!wantsAccount || roleId !== '' || isKept(form, 'wantsAccount')) &&
    (!needsPassword || password.trim() !== '')
  );
}

/** What a director is made of, or would be: an edit sends what differs. */
export function inputOf(entries: DirectorEntries): BoardDirectorInput {
  const { stored, wantsAccount, dialCode, number } = entries;
  return {
    name: entries.name.trim(),
    position: entries.position.trim(),
    description: entries.description.trim(),
    phone: joinPhone(dialCode, number, stored?.phone),
    email: entries.email.trim(),
    achievements: allAchievements(entries),
    image: photoInput(entries, stored?.avatarUrl),
    createSystemAccount: wantsAccount,
    userTypeId: Number(entries.roleId) || null,
    password: stored?.hasSystemAccount ? '' : entries.password,
    // The form doesn't show them.
    sportIds: [],
    teamIds: [],
    playerIds: [],
    specialityId: null,
  };
}
