import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList } from '@/core/server/readers';

import { toBranch } from './records';
import type { Branch, BranchInput } from './records';

const BRANCHES = '/core/branches/';

export async function getBranches(): Promise<Branch[]> {
  return extractList(await apiClient(BRANCHES), ['branches', 'results', 'data', 'items']).map(toBranch);
}

export async function createBranch(input: BranchInput): Promise<void> {
  await apiClient(BRANCHES, { method: 'POST', addsRecord: true, body: branchBody(input) });
}

export async function updateBranch(id: string, input: Partial<BranchInput>): Promise<void> {
  await apiClient(path`/core/branches/${id}/`, { method: 'PATCH', body: branchBody(input) });
}

export async function deleteBranch(id: string): Promise<void> {
  await apiClient(path`/core/branches/${id}/`, { method: 'DELETE' });
}

function branchBody({ name, coordinates }: Partial<BranchInput>): string {
  // The server clears the place by an empty record, not by null.
  return JSON.stringify({ name: name?.trim(), coordinates: coordinates === null ? {} : coordinates });
}
