import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';

import {
  createContract,
  deleteContract,
  getContracts,
  getContractsCount,
  getContractTypes,
  renewContract,
  updateContract,
} from './calls';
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

export function useSaveContract() {
  return useRecordWrite({
    write: ({ input, ...form }: ContractForm & { input: ContractInput }) => {
      if (form.mode === 'create') return createContract(input);
      const write = form.mode === 'edit' ? updateContract : renewContract;
      return write(form.contract.id, input);
    },
    idOf: (form) => (form.mode === 'edit' ? form.contract.id : ''),
    lists: [CONTRACTS_QUERY_KEY],
    toRow: (contract: Contract, { input: { title, startDate, endDate, salary, currency, notes } }) => ({
      ...contract,
      title,
      startDate,
      endDate,
      salary: Number(salary),
      currency,
      notes,
    }),
  });
}

export const useDeleteContract = () => useDeletion(deleteContract, [CONTRACTS_QUERY_KEY]);
