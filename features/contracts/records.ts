import type { PickedFile } from '@/core/server/files';
import { pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { entryId, firstGiven, mentionedPerson, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** What the club has agreed on with a player, a coach or somebody else. Texts are empty when they aren't known. */
export interface Contract extends RowId {
  memberId: string;
  memberName: string;
  userType: string;
  contractType: string;
  title: string;
  startDate: string;
  endDate: string;
  /** 0 when it isn't known. */
  salary: number;
  /** As the club writes it. */
  storedSalary: string;
  currency: string;
  status: string;
  notes: string;
}

export interface ContractCounts {
  total: number;
  active: number;
  expired: number;
  expiring: number;
}

export interface ContractInput {
  /** Empty for nobody. */
  memberId: string;
  contractTypeId: string;
  title: string;
  startDate: string;
  endDate: string;
  salary: string;
  currency: string;
  notes: string;
  document: PickedFile | null;
}

export const CURRENCIES = ['EGP', 'USD', 'EUR', 'GBP', 'SAR', 'AED'];

export const CONTRACT_ID: Keys = ['id', 'contract_id', 'pk', 'uuid'];
const MEMBER: Keys = ['user', 'member', 'employee'];
const SALARY: Keys = ['salary', 'amount', 'value'];

export function toContract(row: unknown, position: number): Contract {
  const member = firstGiven(row, MEMBER);
  const endDate = pickDay(row, ['end_date', 'to_date', 'end', 'expiry_date', 'expire_date']);
  return {
    ...rowId(row, CONTRACT_ID, position),
    memberId: entryId(member) ?? pickId(row, ['user_id', 'member_id', 'employee_id'], ''),
    memberName:
      mentionedPerson(member) ||
      pickNamed(row, MEMBER) ||
      pickString(row, ['member_name', 'user_name', 'name', 'full_name']),
    userType:
      pickString(row, ['user_type', 'member_type', 'role', 'category']) || pickNamed(row, ['user_type']),
    contractType: pickNamed(row, ['contract_type', 'contract_type_name', 'type']),
    title: pickString(row, ['title', 'contract_title', 'name']),
    startDate: pickDay(row, ['start_date', 'from_date', 'start', 'begin_date']),
    endDate,
    salary: pickNumber(row, SALARY),
    storedSalary: textOf(firstGiven(row, SALARY)),
    currency: pickString(row, ['currency', 'currency_code']) || pickNamed(row, ['currency']),
    status: pickString(row, ['status', 'contract_status', 'state']) || statusBy(endDate),
    notes: pickString(row, ['notes', 'additional_notes', 'description', 'note']),
  };
}

/** A contract holds through its last day, by the clock of the club's server. */
export const statusBy = (endDate: string) =>
  endDate && (endDate < new Date().toISOString().slice(0, 10) ? 'Expired' : 'Active');

export const toContractCounts = (counts: unknown): ContractCounts => ({
  total: pickNumber(counts, ['total', 'total_contracts', 'all', 'count']),
  active: pickNumber(counts, ['active', 'active_contracts', 'active_count']),
  expired: pickNumber(counts, ['expired', 'expired_contracts', 'expired_count']),
  expiring: pickNumber(counts, ['expiring', 'expiring_soon', 'expiring_contracts', 'about_to_expire']),
});
