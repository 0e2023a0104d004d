import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import { firstGiven, idSent, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { buildFeatureTree, flattenFeatureIds, leftOutIds } from './featureTree';
import type { FeatureNode } from './featureTree';

/** A kind of account. */
export interface Role extends RowId {
  name: string;
  description: string;
  usersCount: number;
  permissionsCount: number;
  /** Came with the system. */
  isSystem: boolean;
  isActive: boolean;
  /** The home that the role opens on. */
  layoutId: number | null;
  layoutName: string;
}

export interface RoleDetail extends Role {
  /** What the role is granted. */
  systemFeatures: FeatureNode[];
  featureIds: number[];
  /** What it is granted besides, and nobody is shown: its id is written otherwise. */
  hiddenIds: (string | number)[];
}

export interface RoleInput {
  name: string;
  description: string;
  features: readonly (string | number)[];
  layoutId: number | null;
}

export function toRole(row: unknown, position: number): Role {
  const layout = asRecord(asRecord(row)?.layout);
  return {
    ...rowId(row, ['id', 'role_id', 'uuid'], position + 1),
    name: pickString(row, ['type_name', 'name', 'role_name', 'title'], '—'),
    description: pickString(row, ['description', 'desc', 'details']),
    usersCount: pickNumber(row, ['assigned_users_count', 'users_count', 'user_count', 'users']),
    permissionsCount: pickNumber(row, ['total_permissions_count', 'permissions_count', 'permission_count']),
    isSystem: Boolean(firstGiven(row, ['is_system_role', 'is_system', 'system'])),
    isActive: asRecord(row)?.is_active !== false,
    layoutId: pickNumber(layout, ['id']) || null,
    layoutName: pickString(layout, ['name']),
  };
}

export function toRoleDetail(answer: unknown): RoleDetail {
  // Some clubs name them by their ids alone, which may be texts.
  const granted = pickArray(answer, ['system_features', 'features']).map((right) =>
    typeof right === 'string' ? idSent(right) : right,
  );
  const systemFeatures = buildFeatureTree(granted);
  const bareIds = granted.filter((right) => typeof right === 'number');
  const featureIds = [...flattenFeatureIds(systemFeatures), ...bareIds];
  return { ...toRole(answer, 0), systemFeatures, featureIds, hiddenIds: leftOutIds(granted, featureIds) };
}
