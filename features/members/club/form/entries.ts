import { isValidIsoDate } from '@/core/dates/dateValues';
import { codeSent } from '@/core/words/digits';
import { isEmail } from '@/core/words/email';
import type { NamedOption } from '@/data/shared/options';
import { writtenName } from '@/data/shared/rows';
import { isWrongPhone, joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import { isGiven, isKept } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

import { photoInput } from '../../form/ProfilePhotoField';
import { EMPTY_DEPENDENT } from '../dependents';
import type { DependentInput } from '../dependents';
import type { ClubMemberInput } from '../memberForm';
import type { ClubMemberDetail } from '../records';
import { isBegun, NEW_DEPENDENT } from './dependentEntries';
import type { DependentEntries } from './dependentEntries';
import { familyInput, idOfProfession, NEW_PERSON } from './family';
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

export type ChangeMember = Form<MemberEntries>['change'];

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
    sportIds: stored.sportIds?.map(String) ?? [],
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

export function isComplete(form: Form<MemberEntries>): boolean {
  const { stored, dialCode, number, email, wantsAccount, roleId, next } = form.values;
  return (
    isGiven(form, 'name', 'memberNo', 'joinDate', 'renewalDate') &&
    (isEmail(email) || isKept(form, 'email', 'wantsAccount')) &&
    !isWrongPhone(dialCode, number, stored?.phone) &&
    (!wantsAccount || roleId !== '' || isKept(form, 'wantsAccount')) &&
    // Whoever is half entered would be lost without a word.
    !isBegun(next)
  );
}

/** What a member is made of, or would be: an edit sends what differs. */
export function inputOf(
  entries: MemberEntries,
  professions: readonly NamedOption<number>[],
): ClubMemberInput {
  const { stored } = entries;
  return {
    ...familyInput(entries),
    membershipNumber: codeSent(entries.memberNo, stored?.memberNo),
    joinDate: entries.joinDate,
    renewalDate: entries.renewalDate,
    nationalId: codeSent(entries.nationalId, stored?.nationalId),
    phone: joinPhone(entries.dialCode, entries.number, stored?.phone),
    dob: entries.dob,
    gender: entries.gender,
    address: entries.address.trim(),
    professionId: Number(entries.professionId) || null,
    status: 'active',
    image: photoInput(entries, stored?.avatarUrl),
    dependents: entries.dependents.map((dependent) => ({
      ...dependent,
      professionId: dependent.professionId ?? idOfProfession(dependent.professionName, professions),
    })),
  };
}
