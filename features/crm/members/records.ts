import type { IsoDate } from '@/core/dates/dateValues';
import { pickId, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { readDate, readName, readRelatedName, readStatus } from '../desk/readers';
import type { DeskSource } from '../desk/useDeskList';

export interface CrmMember extends RowId {
  name: string;
  memberNo: string;
  email: string;
  phone: string;
  /** A code, which may be none of the app's. */
  status: string;
  membershipType: string;
  joinDate: IsoDate;
  renewalDate: IsoDate;
  notes: string;
  avatarUrl: string;
}

export const MEMBER_STATUSES = ['active', 'renewal', 'new', 'inactive'] as const;
export const MEMBERSHIP_TYPES = ['Individual', 'Family', 'Corporate', 'Student', 'Senior'] as const;

/** The names that the server may have for its figures. */
export const MEMBER_STATS = {
  total: ['total', 'total_members', 'count', 'all'],
  active: ['active', 'active_members', 'by_status.active'],
  renewal: ['renewal', 'renewals', 'due_renewal', 'renewal_due', 'by_status.renewal'],
  new: ['new', 'new_members', 'new_this_month', 'by_status.new'],
};

export const toCrmMember = (row: unknown, position: number): CrmMember => ({
  ...rowId(row, ['id', 'pk', 'uuid', 'member_id'], position),
  name: readName(row, ['member_name']),
  memberNo: pickId(row, ['membership_number', 'member_number', 'member_no', 'code', 'membership_code'], ''),
  email: pickString(row, ['email', 'email_address']),
  phone: pickId(row, ['phone', 'phone_number', 'mobile', 'contact_number'], ''),
  status: readStatus(row, ['status', 'membership_status', 'state'], 'active'),
  membershipType: readRelatedName(row, ['membership_type', 'membership_type_name', 'type', 'tier', 'plan']),
  joinDate: readDate(row, ['join_date', 'joined_at', 'start_date', 'created_at']),
  renewalDate: readDate(row, ['renewal_date', 'renew_date', 'expiry_date', 'end_date']),
  notes: pickString(row, ['notes', 'note', 'description', 'remarks']),
  avatarUrl: pickString(row, ['image', 'photo', 'avatar', 'icon_url', 'profile_image', 'member_image']),
});

export const CRM_MEMBERS: DeskSource<CrmMember> = {
  queryKey: ['crm-members'],
  path: '/crm/members/',
  keys: ['members', 'items', 'data'],
  toRow: toCrmMember,
};
