/*
 * Requests for roles, the features they can be granted and the layouts they open on. Answers pass
 * through the mappers before they leave, so callers get typed records. Creating and updating share
 * one body builder, which translates the input's names into those of the server.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, extractList, pickNumber, pickString, unwrap } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { readWholeList } from '@/data/shared/pages';
import type { QueryParams } from '@/data/shared/queryString';

import { buildFeatureTree } from './featureTree';
import type { FeatureNode } from './featureTree';
import { toRole, toRoleDetail } from './records';
import type { Role, RoleDetail, RoleInput } from './records';

const ROLES = '/stakeholders_dashboard/roles';
const rolePath = (id: string) => path`/stakeholders_dashboard/roles/${id}/`;

export function getRoles(filters: QueryParams = {}): Promise<Role[]> {
  return readWholeList(`${ROLES}/`, filters, {
    keys: ['roles', 'data', 'items'],
    toRow: toRole,
    readsOn: true,
  });
}

export async function getRoleDetail(id: string): Promise<RoleDetail> {
  return toRoleDetail(unwrap(await apiClient(rolePath(id))));
}

/** Everything that a role can be granted. */
export async function getSystemFeatures(): Promise<FeatureNode[]> {
  // The tree builder gives an empty tree for anything but an array, so the answer is expected to
  // be the bare list.
  return buildFeatureTree(await apiClient(`${ROLES}/features/`));
}

export async function getRoleLayouts(): Promise<NamedOption<number>[]> {
  const rows = extractList(await apiClient(`${ROLES}/layouts/`), ['layouts', 'results', 'data']);
  // A layout whose id doesn't read as a positive number is dropped, since a role couldn't refer to
  // it.
  return rows
    .map((row) => ({ id: pickNumber(row, ['id']), name: pickString(row, ['name'], '—') }))
    .filter(({ id }) => id > 0);
}

export async function createRole(input: RoleInput): Promise<Role> {
  const answer = await apiClient(`${ROLES}/create/`, {
    method: 'POST',
    addsRecord: true,
    body: roleBody(input),
  });
  // The new role may be the answer itself or lie under `data`: `{ data: { id: 8 } }` and `{ id: 8
  // }` both give the id "8".
  return toRole(asRecord(answer)?.data ?? answer, 0);
}

export async function updateRole(id: string, input: RoleInput): Promise<Role> {
  return toRole(unwrap(await apiClient(rolePath(id), { method: 'PUT', body: roleBody(input) })), 0);
}

export async function deleteRole(id: string): Promise<void> {
  await apiClient(rolePath(id), { method: 'DELETE' });
}

/**
 * `JSON.stringify` drops undefined fields, so a null layout sends no `layout_id` at all, rather
 * than null. An empty feature list is still sent, and that is how grants are taken away.
 */
function roleBody({ name, description, features, layoutId }: RoleInput): string {
  return JSON.stringify({
    type_name: name,
    description,
    system_feature_ids: features,
    layout_id: layoutId ?? undefined,
  });
}
