import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { withNewRow } from '@/data/shared/lists';
import type { GrowingList } from '@/data/shared/lists';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import type { RowId } from '@/data/shared/rows';

import {
  createContract,
  deleteContract,
  getContracts,
  getContractsCount,
  getContractTypes,
  renewContract,
  updateContract,
} from './calls';
import { statusBy } from './records';
import type { Contract, ContractInput } from './records';

const CONTRACTS_QUERY_KEY = ['contracts'];
const CONTRACTS_COUNT_QUERY_KEY = ['contracts-count'];

export function useContracts(search: string) {
  return usePagedQuery({
    queryKey: [...CONTRACTS_QUERY_KEY, { search }],
    search,
    read: (page, signal) => getContracts(page, search, signal),
  });
}

export function useContractsCount() {
  return useSessionQuery({ queryKey: CONTRACTS_COUNT_QUERY_KEY, queryFn: getContractsCount });
}

export function useContractTypes() {
  return useSessionQuery({ queryKey: ['contract-types'], queryFn: getContractTypes });
}

/** A contract is added, changed, or followed by the next one. */
export type ContractForm = { mode: 'create' } | { mode: 'edit' | 'renew'; contract: Contract };

type ContractSave = ContractForm & {
  input: ContractInput;
  /** What the club calls whom and what the input has by their ids. */
  names: Pick<Contract, 'memberName' | 'contractType'>;
};

export function useSaveContract() {
  return useRecordWrite({
    write: ({ input, ...form }: ContractSave): Promise<RowId | void> => {
      if (form.mode === 'create') return createContract(input);
      const write = form.mode === 'edit' ? updateContract : renewContract;
      return write(form.contract.id, input);
    },
    idOf: (form) => (form.mode === 'edit' ? form.contract.id : ''),
    lists: [CONTRACTS_QUERY_KEY],
    toRow: (contract: Contract, { input, names }) => ({
      ...contract,
      ...names,
      ...fieldsOf(input),
      // What somebody else is, only the club knows.
      userType: input.memberId === contract.memberId ? contract.userType : '',
    }),
    // All of them take long to be read again, and whoever doesn't see a new one enters it twice.
    answered: (added: RowId | undefined, { input, names }: ContractSave) =>
      added
        ? [
            {
              queryKey: [...CONTRACTS_QUERY_KEY, { search: '' }],
              change: (held: GrowingList<Contract>) =>
                withNewRow(held, {
                  ...added,
                  ...names,
                  ...fieldsOf(input),
                  userType: '',
                  status: statusBy(input.endDate),
                }),
            },
          ]
        : [],
  });
}

const fieldsOf = ({ memberId, title, startDate, endDate, salary, currency, notes }: ContractInput) => ({
  memberId,
  title,
  startDate,
  endDate,
  salary: Number(salary) || 0,
  storedSalary: salary,
  currency,
  notes,
});

export const useDeleteContract = () => useDeletion(deleteContract, [CONTRACTS_QUERY_KEY]);
