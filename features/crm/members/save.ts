import { useWrite } from '@/data/shared/hooks';
import { CLUB_MEMBERS_QUERY_KEY } from '@/features/members/shared/keys';
import { joinPhone } from '@/shell/phone/splitPhone';
import type { PickedPhoto } from '@/shell/uiKit';

import { knownCode } from '../desk/codes';
import { recordAt, sendCrm, sendCrmForm } from '../desk/pages';
import { CRM_MEMBERS, MEMBER_STATUSES } from './records';
import type { CrmMember } from './records';

/** What the member form holds. */
export interface MemberEntries extends Pick<
  CrmMember,
  'name' | 'memberNo' | 'membershipType' | 'status' | 'email' | 'joinDate' | 'renewalDate' | 'notes'
> {
  stored?: CrmMember;
  dial: string;
  number: string;
  photo: PickedPhoto | null;
}

export async function saveMember({ stored, photo, ...entries }: MemberEntries): Promise<void> {
  const { membershipType, status } = entries;
  /** What stands in a field may come from elsewhere, such as the day on which the record was made. */
  const ifChanged = (field: 'joinDate' | 'renewalDate' | 'notes', none: '' | null = null) =>
    entries[field] === stored?.[field] ? undefined : entries[field].trim() || none;
  const fields = {
    full_name: entries.name.trim(),
    email: entries.email.trim(),
    phone_number: joinPhone(entries.dial, entries.number, stored?.phone),
    membership_number: entries.memberNo.trim(),
    status: status === stored?.status ? undefined : knownCode(MEMBER_STATUSES, status || 'active'),
    join_date: ifChanged('joinDate'),
    renew_date: ifChanged('renewalDate'),
    membership_type: membershipType === stored?.membershipType ? undefined : membershipType,
    notes: ifChanged('notes', ''),
  };
  if (!stored) {
    const address = `${CRM_MEMBERS.path}create/`;
    return photo ? sendCrmForm(address, 'POST', fields, { image: photo }) : sendCrm(address, 'POST', fields);
  }
  const address = recordAt(CRM_MEMBERS, stored.id);
  await sendCrm(address, 'PATCH', fields);
  if (photo) await sendCrmForm(address, 'PATCH', {}, { image: photo });
}

export const useSaveMember = () => useWrite(saveMember, () => [CRM_MEMBERS.queryKey, CLUB_MEMBERS_QUERY_KEY]);
