import type { NamedOption } from '@/data/shared/options';

/**
 * The teams that still hold: those of the chosen sports, and the stored ones while no stored sport has been taken away.
 */
export function teamsLeft<Team extends NamedOption>(
  teams: readonly Team[],
  offered: readonly { id: string }[],
  stored: { sports: readonly { id: string }[]; teams: readonly { id: string }[] } | null,
  sports: readonly { id: string }[],
): Team[] {
  const chosen = idsOf(sports);
  const own = stored?.sports.every(({ id }) => chosen.has(id)) ? stored.teams : [];
  const left = idsOf([...offered, ...own]);
  return teams.filter(({ id }) => left.has(id));
}

const idsOf = (rows: readonly { id: string }[]) => new Set(rows.map(({ id }) => id));
