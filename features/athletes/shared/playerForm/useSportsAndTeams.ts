import { useSports, useSportsTeams } from '@/data/sports/hooks';

import type { PlayerEntries } from './entries';

/** The sports and teams that a player can have, and which of them are chosen. */
export function useSportsAndTeams({ sportIds, teams }: Pick<PlayerEntries, 'sportIds' | 'teams'>) {
  const sportList = useSports();
  const sports = (sportList.data ?? []).filter(({ id, noId }) => !noId && sportIds.includes(id));
  const teamLists = useSportsTeams(sports);
  const wanted = new Set(teams.map(({ id }) => id));
  const chosenTeams = teamLists.teams.filter(({ id, noId }) => !noId && wanted.has(id));
  return {
    sportList,
    teamLists,
    sports,
    teams: chosenTeams,
    sportsWithoutTeam: sports.filter(({ id }) => !chosenTeams.some(({ sportId }) => sportId === id)),
  };
}

export type SportsAndTeams = ReturnType<typeof useSportsAndTeams>;
