import { useTeamPlayers } from '@/data/teams/hooks';
import { optionLabels } from '@/shell/uiKit';

interface Named {
  id: string;
  /** Where the id is that of another record. */
  playerId?: string;
  name: string;
}

/** What tells a namesake apart. */
export interface Namesake {
  detail?: string;
}

const idOf = ({ id, playerId }: Named) => playerId || id;

/** The players of a team, where namesakes bear their position too, or a number. */
export function useNamesakes<Player extends Named>(
  teamId: string,
  players: readonly Player[],
): readonly (Player & Namesake)[] {
  const areThere = new Set(players.map(({ name }) => name)).size < players.length;
  const roster = useTeamPlayers(areThere ? teamId : '');
  if (!areThere || roster.isLoading) return players;

  const positions = new Map(roster.data?.map(({ id, position }) => [id, position]));
  const labels = optionLabels(players, (player) => ({
    id: idOf(player),
    name: player.name,
    detail: positions.get(idOf(player)),
  }));
  return players.map((player) => {
    const label = labels.labelOf(idOf(player)) ?? player.name;
    const detail = label.slice(player.name.length).replace(/^[ ·]+/, '');
    return detail ? { ...player, detail } : player;
  });
}

/** Name and detail in one text, for what is read aloud or stands in a sentence. */
export const nameOf = ({ name, detail = '' }: { name: string } & Namesake): string =>
  `${name} ${detail}`.trim();
