import type { NamedOption } from '@/data/shared/options';
import { translator } from '@/i18n/translator';
import type { PickedPhoto } from '@/shell/uiKit';

import { getContract, getContractTypes } from './calls';
import type { Contract, ContractInput } from './records';

/** What the contract form holds. */
export interface Entries extends Pick<
  ContractInput,
  'title' | 'startDate' | 'endDate' | 'salary' | 'currency' | 'notes'
> {
  /** Without an id where the club only names somebody. */
  member: NamedOption | null;
  /** Goes back where nothing else is entered: it may be 0, or words. */
  storedSalary: string;
  /** Its id, or the stored name of one that the club no longer has. */
  type: string;
  document: PickedPhoto | null;
}

export const EMPTY: Entries = {
  member: null,
  storedSalary: '',
  type: '',
  title: '',
  startDate: '',
  endDate: '',
  salary: '',
  currency: '',
  notes: '',
  document: null,
};

/** From the contract as it is stored now. The next one has the same terms, and a period of its own. */
export async function readEntries(form: { mode: 'edit' | 'renew'; contract: Contract }): Promise<Entries> {
  const [stored, types] = await Promise.all([getContract(form.contract), getContractTypes()]);
  const { memberId, memberName, contractType, title, startDate, endDate, currency, notes } = stored;
  const { salary, storedSalary } = stored;
  const entries = {
    member: memberId || memberName ? { id: memberId, name: memberName } : null,
    storedSalary,
    type: types.find(({ name }) => name === contractType)?.id ?? contractType,
    title,
    startDate,
    endDate,
    salary: salary === 0 ? '' : String(salary),
    currency,
    notes,
    document: null,
  };
  if (form.mode === 'edit') return entries;
  const renewed = title && translator.t('contracts.renewedTitle', { title });
  return { ...entries, title: renewed, startDate: '', endDate: '', storedSalary: '' };
}

export function inputOf(entries: Entries, types: readonly NamedOption[]): ContractInput {
  const { member, type, startDate, endDate, currency, document } = entries;
  return {
    memberId: member?.id ?? '',
    contractTypeId: types.some(({ id }) => id === type) ? type : '',
    title: entries.title.trim(),
    startDate,
    endDate,
    salary: entries.salary.trim() || entries.storedSalary,
    currency,
    notes: entries.notes.trim(),
    document,
  };
}
