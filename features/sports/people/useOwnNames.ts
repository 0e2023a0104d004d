import { useTeamPlayers } from '@/data/teams/hooks';
import { optionLabels } from '@/ui/form/optionLabels';

interface Named {
  id: string;
  /** Where the id is that of another record. */
  playerId?: string;
  name: string;
}

const idOf = ({ id, playerId }: Named) => playerId ?? id;

/** The players of a team, where namesakes bear their positions too, or whatever else tells them apart. */
export function useOwnNames<Player extends Named>(
  teamId: string,
  players: readonly Player[],
): readonly Player[] {
  const areShared = new Set(players.map(({ name }) => name)).size < players.length;
  const roster = useTeamPlayers(areShared ? teamId : '');
  if (!areShared || roster.isLoading) return players;

  const positions = new Map(roster.data?.map(({ id, position }) => [id, position]));
  const names = optionLabels(players, (player) => ({
    id: idOf(player),
    name: player.name,
    detail: positions.get(idOf(player)),
  }));
  return players.map((player) => {
    const name = names.labelOf(idOf(player)) ?? player.name;
    return name === player.name ? player : { ...player, name };
  });
}
