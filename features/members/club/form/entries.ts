import { isValidIsoDate } from '@/core/dates/dateValues';
import { codeSent } from '@/core/words/digits';
import { isEmail } from '@/core/words/email';
import type { NamedOption } from '@/data/shared/options';
import { writtenName } from '@/data/shared/rows';
import { isWrongPhone, joinPhone, splitPhone } from '@/shell/phone/splitPhone';

import { photoInput } from '../../form/ProfilePhotoField';
import { EMPTY_DEPENDENT } from '../dependents';
import type { DependentInput } from '../dependents';
import type { ClubMemberInput } from '../memberForm';
import type { ClubMemberDetail } from '../records';
import { isBegun, NEW_DEPENDENT } from './dependentEntries';
import type { DependentEntries } from './dependentEntries';
import { familyInput, NEW_PERSON, professionInput } from './family';
import type { FamilyEntries } from './family';

/** What the form of a member holds. */
export interface MemberEntries extends FamilyEntries {
  /** The record that it was opened on; null for a new member. */
  stored: ClubMemberDetail | null;
  memberNo: string;
  joinDate: string;
  renewalDate: string;
  dob: string;
  dependents: readonly DependentInput[];
  /** Who is being entered and not yet on the list. */
  next: DependentEntries;
}

export type ChangeMember = (changes: Partial<MemberEntries>) => void;

export const NEW_MEMBER: MemberEntries = {
  ...NEW_PERSON,
  stored: null,
  memberNo: '',
  joinDate: '',
  renewalDate: '',
  dob: '',
  dependents: [],
  next: NEW_DEPENDENT,
};

/** A day that the club has written in another way is chosen anew. */
const dayOf = (text: string) => (isValidIsoDate(text) ? text : '');

export function entriesOf(stored: ClubMemberDetail): MemberEntries {
  const { dial, number } = splitPhone(stored.phone);
  return {
    ...NEW_MEMBER,
    ...stored,
    stored,
    name: writtenName(stored.name),
    joinDate: dayOf(stored.joinDate),
    renewalDate: dayOf(stored.renewalDate),
    storedPhoto: stored.avatarUrl,
    wantsAccount: stored.linkedAccount !== null,
    sportIds: storedSports(stored),
    professionId: String(stored.professionId ?? ''),
    dialCode: dial,
    number,
    dependents: stored.dependents.map((dependent) => ({
      ...EMPTY_DEPENDENT,
      ...dependent,
      name: writtenName(dependent.name),
    })),
  };
}

const storedSports = (stored: ClubMemberDetail | null) => stored?.sportIds?.map(String) ?? [];

export function isComplete(entries: MemberEntries): boolean {
  const { stored, wantsAccount, roleId } = entries;
  return [
    entries.name.trim(),
    entries.memberNo.trim(),
    isEmail(entries.email),
    entries.joinDate,
    entries.renewalDate,
    !isWrongPhone(entries.dialCode, entries.number, stored?.phone),
    !wantsAccount || roleId || stored?.linkedAccount,
    // Whoever is half entered would be lost without a word.
    !isBegun(entries.next),
  ].every(Boolean);
}

/** An optional text: emptied, it is taken away; it was never there, it isn't sent. */
const optional = (text: string, before = '') => text.trim() || (before ? null : '');

export function inputOf(
  entries: MemberEntries,
  professions: readonly NamedOption<number>[],
): ClubMemberInput {
  const { stored } = entries;
  const input = familyInput(entries);
  const before = storedSports(stored);
  // One that the club doesn't list any more has no id to send: the list without it would take it away.
  const hasUnlisted = stored !== null && before.length < stored.sports.length;
  return {
    ...input,
    id: stored?.id,
    sportIds: hasUnlisted && String(entries.sportIds) === String(before) ? undefined : input.sportIds,
    membershipNumber: codeSent(entries.memberNo, stored?.memberNo),
    joinDate: entries.joinDate,
    renewalDate: entries.renewalDate,
    nationalId: optional(codeSent(entries.nationalId, stored?.nationalId), stored?.nationalId),
    phone: optional(joinPhone(entries.dialCode, entries.number, stored?.phone), stored?.phone),
    dob: optional(entries.dob, stored?.dob),
    gender: entries.gender,
    address: optional(entries.address, stored?.address),
    professionId: professionInput(entries.professionId, stored?.profession ?? '', professions),
    // It can't be changed here, and a colleague may have changed it meanwhile.
    status: stored ? '' : 'active',
    image: photoInput(entries, stored?.avatarUrl),
    dependents: entries.dependents.map((dependent) => ({
      ...dependent,
      professionId:
        dependent.professionId ?? professionInput('', dependent.professionName ?? '', professions),
    })),
  };
}
