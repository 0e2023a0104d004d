import { asRecord, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { rowsIn } from './schedule';

export interface ApproverRow extends RowId {
  name: string;
  avatarUrl: string;
}

/** Under the names of their roles, in the server's order. */
export type ApproversByRole = Record<string, ApproverRow[]>;

export const toApproversByRole = (roles: unknown): ApproversByRole =>
  Object.fromEntries(
    Object.keys(asRecord(roles) ?? {}).map((role) => [role, rowsIn(roles, role).map(toApproverRow)]),
  );

const toApproverRow = (row: unknown, position: number): ApproverRow => ({
  ...rowId(row, ['id'], position),
  name: pickString(row, ['name']),
  avatarUrl: pickString(row, ['avatar_url']),
});
