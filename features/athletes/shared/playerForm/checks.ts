import { isEmail } from '@/core/words/email';
import { joinPhone } from '@/shell/phone/splitPhone';

import type { PlayerEntries } from './entries';

export const NATIONAL_ID_LENGTH = 14;

export const isNationalId = (text: string) => text === '' || text.length === NATIONAL_ID_LENGTH;

/** Whether the form may be saved, apart from its sports and teams. */
export function isComplete(entries: PlayerEntries, needsPassword: boolean): boolean {
  const { isClubMember, hasAccount } = entries;
  return [
    entries.name.trim(),
    entries.dateOfBirth.trim(),
    entries.nationality,
    isNationalId(entries.nationalId),
    !isClubMember || (entries.membershipId.trim() && isEmail(entries.email)),
    !hasAccount || joinPhone(entries.dialCode, entries.number, entries.stored?.phone),
    !hasAccount || !needsPassword || entries.password.trim(),
  ].every(Boolean);
}
