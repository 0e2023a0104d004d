import type { IconName } from '@/shell/uiKit';
import type { colors } from '@/theme';

export interface RoleLook {
  icon: IconName;
  /** Colours by name: they change with the appearance. */
  tint: keyof typeof colors;
  ink: keyof typeof colors;
}

export interface ListedRole extends RoleLook {
  /** As the server spells it. */
  role: string;
  /** Undefined while it isn't known. */
  count?: number;
}

const LOOKS: Record<string, RoleLook> = {
  coach: { icon: 'sports', tint: 'tintGold', ink: 'accentInk' },
  parent: { icon: 'family_restroom', tint: 'tintBlue', ink: 'blue' },
  supervisor: { icon: 'visibility', tint: 'tintGreen', ink: 'green' },
  admin: { icon: 'shield', tint: 'tintPurple', ink: 'purple' },
  moderator: { icon: 'gavel', tint: 'tintOrange', ink: 'orange' },
  physiotherapist: { icon: 'healing', tint: 'tintRed', ink: 'red' },
};
const OTHER: RoleLook = { icon: 'person', tint: 'tintNavy', ink: 'brandInk' };
export const EVERYBODY: RoleLook = { ...OTHER, icon: 'group' };

const plain = (role: string) => role.trim().toLowerCase();

/** The roles that people have, and after them the others that the club knows; players have registers of their own. */
export function listedRoles(
  counts: Readonly<Record<string, number>> | undefined,
  roles: readonly { name: string }[],
): ListedRole[] {
  const taken = new Set(['', 'player']);
  const found = new Map(Object.entries(counts ?? {}).map(([role, count]) => [role.toLowerCase(), count]));
  const known = [...Object.keys(counts ?? {}), ...roles.map(({ name }) => name)];
  return known
    .filter((role) => !taken.has(plain(role)) && taken.add(plain(role)))
    .map((role) => ({
      ...(LOOKS[plain(role)] ?? OTHER),
      role,
      count: counts && (found.get(role.toLowerCase()) ?? 0),
    }));
}

/** Other screens ask for a kind of work, which clubs call differently. */
const ALSO_CALLED: Record<string, readonly string[]> = {
  doctor: ['doctor', 'physiotherapist', 'physio', 'medical'],
};

export function roleAskedFor(asked: string, roles: readonly { name: string }[]): string | undefined {
  const word = plain(asked);
  const names = ALSO_CALLED[word] ?? [word];
  return names
    .map((name) => roles.find((role) => role.name.toLowerCase() === name)?.name)
    .find((name) => name !== undefined);
}
