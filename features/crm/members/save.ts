import { useWrite } from '@/data/shared/hooks';
import { joinPhone } from '@/shell/phone/splitPhone';
import type { PickedPhoto } from '@/shell/uiKit';

import { knownCode } from '../desk/codes';
import { recordAt, sendCrm, sendCrmForm } from '../desk/pages';
import { textSent } from '../desk/sent';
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
  const daySent = (field: 'joinDate' | 'renewalDate') =>
    entries[field] === stored?.[field] ? undefined : entries[field] || (stored ? null : '');
  const phone = joinPhone(entries.dial, entries.number, stored?.phone);
  const fields = {
    full_name: textSent(entries.name, stored?.name),
    email: textSent(entries.email, stored?.email),
    phone_number: textSent(phone, stored?.phone),
    membership_number: textSent(entries.memberNo, stored?.memberNo),
    status: status === stored?.status ? undefined : knownCode(MEMBER_STATUSES, status || 'active'),
    join_date: daySent('joinDate'),
    renew_date: daySent('renewalDate'),
    membership_type: membershipType === stored?.membershipType ? undefined : membershipType,
    notes: textSent(entries.notes, stored?.notes),
  };
  if (!stored) {
    const address = `${CRM_MEMBERS.path}create/`;
    return photo ? sendCrmForm(address, 'POST', fields, { image: photo }) : sendCrm(address, 'POST', fields);
  }
  const address = recordAt(CRM_MEMBERS, stored.id);
  await sendCrm(address, 'PATCH', fields);
  if (photo) await sendCrmForm(address, 'PATCH', {}, { image: photo });
}

export const useSaveMember = () => useWrite(saveMember);
