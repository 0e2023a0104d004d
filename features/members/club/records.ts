import { asRecord, pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, isActiveFlag, namesOf, rowId, userName } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { SPORT_KEYS, sportIdsOf, toDependent } from './dependents';
import type { Dependent } from './dependents';

/** Who pays for a membership, with or without an account. */
export interface ClubMember extends RowId {
  name: string;
  memberNo: string;
  joinDate: string;
  renewalDate: string;
  phone: string;
  profession: string;
  active: boolean;
  expired: boolean;
  expireSoon: boolean;
  openComplaints: number;
  avatarUrl: string;
}

export interface ClubMemberDetail {
  id: string;
  name: string;
  memberNo: string;
  email: string;
  phone: string;
  joinDate: string;
  renewalDate: string;
  avatarUrl: string;
  profession: string;
  professionId: number | null;
  clubName: string;
  status: string;
  active: boolean;
  expired: boolean;
  dob: string;
  gender: string;
  address: string;
  nationalId: string;
  sports: string[];
  /** Absent when some came by their names alone. */
  sportIds?: number[];
  dependents: Dependent[];
  linkedAccount: { id: string; name: string } | null;
}

export function toClubMember(row: unknown, position: number): ClubMember {
  return {
    ...rowId(row, ['id', 'pk', 'uuid'], position),
    name: userName(row),
    memberNo: pickId(row, ['membership_number', 'member_no', 'member_number', 'code', 'membership_code'], ''),
    joinDate: pickDay(row, ['join_date', 'joined_at', 'created_at', 'join']),
    renewalDate: pickDay(row, ['renew_date', 'renewal_date', 'expiry_date', 'expire_date', 'renewal']),
    phone: pickId(row, ['phone', 'mobile', 'phone_number'], ''),
    profession: pickString(row, ['profession', 'job', 'occupation']),
    active: isActiveFlag(row),
    expired: Boolean(firstGiven(row, ['expired', 'is_expired'])),
    expireSoon: Boolean(firstGiven(row, ['is_expire_soon', 'expire_soon'])),
    openComplaints: pickNumber(row, ['open_complaints_count', 'open_complaints']),
    avatarUrl: pickString(row, ['image', 'icon_url', 'avatar', 'photo', 'member_image']),
  };
}

export function toClubMemberDetail(id: string, answer: unknown): ClubMemberDetail {
  const status = pickString(answer, ['status']);
  const account = asRecord(asRecord(answer)?.linked_account);
  return {
    id: pickId(answer, ['id'], id),
    name: pickString(answer, ['full_name', 'name'], '—'),
    memberNo: pickId(answer, ['membership_number', 'membership_id'], ''),
    email: pickString(answer, ['email']),
    phone: pickId(answer, ['phone_number', 'phone'], ''),
    joinDate: pickDay(answer, ['join_date']),
    renewalDate: pickDay(answer, ['renew_date', 'renewal_date']),
    avatarUrl: pickString(answer, ['image_url', 'image', 'icon_url']),
    profession: pickString(answer, ['profession_name', 'profession']),
    professionId: pickNumber(answer, ['profession_id']) || null,
    clubName: pickString(answer, ['club_name']),
    status,
    active: status.toLowerCase() === 'active',
    expired: asRecord(answer)?.is_expired === true,
    dob: pickDay(answer, ['dob']),
    gender: pickString(answer, ['gender']),
    address: pickString(answer, ['address']),
    nationalId: pickId(answer, ['national_id'], ''),
    sports: namesOf(pickArray(answer, SPORT_KEYS)),
    sportIds: sportIdsOf(answer),
    dependents: pickArray(answer, ['dependents']).map(toDependent),
    linkedAccount: account && {
      id: pickId(account, ['id'], ''),
      name: pickString(account, ['name', 'full_name']),
    },
  };
}
