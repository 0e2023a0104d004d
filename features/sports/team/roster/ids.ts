import type { NamedOption } from '@/data/shared/options';
import type { TeamPerson } from '@/data/teams/records';

export const idsOf = (people: readonly TeamPerson[] = []) =>
  people.filter(({ noId }) => !noId).map(({ id }) => id);

/** Whether the statuses came as names only. */
export const needsStatusList = ({ statusIds, statuses }: TeamPerson) =>
  statusIds.length === 0 && statuses.length > 0;

/** What a write has to carry for a player to keep the present statuses. */
export function statusIdsOf(player: TeamPerson, list: readonly NamedOption[]): string[] {
  if (!needsStatusList(player)) return player.statusIds;
  const ids = new Map(list.map(({ id, name }) => [name, id]));
  return player.statuses.flatMap((name) => ids.get(name) ?? []);
}
