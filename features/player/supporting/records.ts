import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { inOneLine } from '@/i18n/inOneLine';
import { translator } from '@/i18n/translator';
import { roleName } from '@/shell/useRoleName';

/** Those who look after a player in one role. */
interface HelperGroup {
  /** In the server's words. */
  role: string;
  members: { name: string; imageUrl: string }[];
}

/** Who is asked first comes first. */
const FIRST = ['coach', 'supervisor'];

export function toHelpers(answer: unknown): HelperGroup[] {
  const groups = Object.entries(asRecord(answer) ?? {}).map(([role, people]) => ({
    role,
    members: pickArray(people, []).map((person) => ({
      name: pickString(person, ['name_', 'name', 'full_name'], '—'),
      imageUrl: pickString(person, ['icon_url_', 'icon_url', 'image_url', 'avatar']),
    })),
  }));
  const rank = ({ role }: HelperGroup) => {
    const place = FIRST.indexOf(role.toLowerCase());
    return place < 0 ? FIRST.length : place;
  };
  return groups
    .filter(({ members }) => members.length > 0)
    .sort((a, b) => rank(a) - rank(b) || a.role.localeCompare(b.role));
}

/** Somebody who can be added. Without an id nobody can. */
export function toCandidates(rows: readonly unknown[]): NamedOption[] {
  return rows.flatMap((row) => {
    const id = pickId(row, ['id', 'user_id', 'pk']);
    const name = pickString(row, ['name', 'full_name', 'username'], '—');
    const role = pickString(row, ['role', 'user_type', 'type', 'role_name']);
    return id === null ? [] : [{ id, name: inOneLine([name, roleName(role, translator.t)]) }];
  });
}
