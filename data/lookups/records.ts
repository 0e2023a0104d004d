import { pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { sportName } from '@/data/players/readers';
import { PHONE_KEYS } from '@/data/players/records';
import type { Person } from '@/data/shared/options';
import { userName } from '@/data/shared/rows';

export interface RoleLookup {
  id: number;
  typeName: string;
  description: string;
  /** The home that the role opens on. */
  layoutName: string;
}

export interface UserLookup extends Person {
  role: string;
}

export function toRoles(rows: readonly unknown[]): RoleLookup[] {
  return rows
    .map((row) => ({
      id: pickNumber(row, ['id']),
      typeName: pickString(row, ['type_name', 'name']),
      description: pickString(row, ['description']),
      layoutName: pickString(row, ['layout__name', 'layout_name']) || pickNamed(row, ['layout']),
    }))
    .filter(({ id, typeName }) => id > 0 && typeName !== '');
}

/** A row without an id can't be chosen, so it isn't offered. */
export function toUsers(rows: readonly unknown[], ids: Keys, roleOf: (row: unknown) => string): UserLookup[] {
  return rows.flatMap((row) => {
    const id = pickId(row, ids);
    if (id === null) return [];
    const [phone, sport] = [pickString(row, PHONE_KEYS), sportName(row)];
    return [{ id, name: userName(row), phone, sport, role: roleOf(row) }];
  });
}
