import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { extractList, pickString, unwrap } from '@/core/server/readers';
import { appendGiven } from '@/data/shared/forms';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { readListed, readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { CONTRACT_ID, toContract, toContractCounts } from './records';
import type { Contract, ContractCounts, ContractInput } from './records';

const CONTRACTS = '/stakeholders_dashboard/contracts/';
const LAST_PAGE = 80;

export async function getContracts(
  page = 1,
  search = '',
  signal?: AbortSignal,
): Promise<PageResult<Contract>> {
  const answer = await apiClient(CONTRACTS + queryString({ search, page }), { signal });
  return readPage(answer, page, {
    keys: ['contracts', 'results', 'data', 'items'],
    toRow: toContract,
    lastPage: LAST_PAGE,
  });
}

/** As it is stored now. */
export const getContract = ({ id, memberName }: Contract): Promise<Contract> =>
  readListed({ id, name: memberName }, getContracts);

export async function getContractsCount(): Promise<ContractCounts> {
  return toContractCounts(unwrap(await apiClient('/stakeholders_dashboard/contracts-count/')));
}

export async function getContractTypes(): Promise<NamedOption[]> {
  const answer = await apiClient('/stakeholders_dashboard/contract-types/');
  const rows = extractList(answer, ['contract_types', 'types', 'results', 'data', 'items']);
  return toOptions(rows, ['id', 'pk'], (row) => pickString(row, ['name', 'title', 'label']));
}

const addContract = async (address: string, input: ContractInput): Promise<RowId> => {
  const body = buildContractForm(input);
  return rowId(unwrap(await apiClient(address, { method: 'POST', addsRecord: true, body })), CONTRACT_ID, 0);
};

export const createContract = (input: ContractInput) => addContract(CONTRACTS, input);

export async function updateContract(id: string, input: ContractInput): Promise<void> {
  await apiClient(CONTRACTS + path`${id}/`, { method: 'PUT', body: buildContractForm(input) });
}

/** Begins a new contract where this one ends. */
export const renewContract = (id: string, input: ContractInput) =>
  addContract(CONTRACTS + path`${id}/renew/`, input);

export async function deleteContract(id: string): Promise<void> {
  await apiClient(CONTRACTS + path`${id}/`, { method: 'DELETE' });
}

function buildContractForm(input: ContractInput): FormData {
  const form = new FormData();
  appendGiven(form, {
    user: input.memberId,
    contract_type: input.contractTypeId,
    title: input.title,
    start_date: input.startDate,
    end_date: input.endDate,
    salary: input.salary,
    currency: input.currency,
    additional_notes: input.notes,
  });
  appendFile(form, 'document', input.document);
  return form;
}
