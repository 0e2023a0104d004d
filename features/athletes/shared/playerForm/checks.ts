import { isEmail } from '@/core/words/email';
import { joinPhone } from '@/shell/phone/splitPhone';
import { isGiven, isKept } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

import type { PlayerEntries } from './entries';

export const NATIONAL_ID_LENGTH = 14;

export const isNationalId = (text: string) => text === '' || text.length === NATIONAL_ID_LENGTH;

/** Whether the form may be saved, apart from its sports and teams. */
export function isComplete(form: Form<PlayerEntries>): boolean {
  const { nationalId, isClubMember, hasAccount, email, dialCode, number, stored } = form.values;
  const isMember =
    isGiven(form, ['membershipId', 'isClubMember']) &&
    (isEmail(email) || isKept(form, 'email', 'isClubMember'));
  return (
    isGiven(form, 'name', 'dateOfBirth', 'nationality') &&
    (isNationalId(nationalId) || isKept(form, 'nationalId')) &&
    (!isClubMember || isMember) &&
    (!hasAccount || joinPhone(dialCode, number, stored?.phone) !== '')
  );
}
