import { withStored } from '@/data/shared/options';
import { useSports, useSportsTeams } from '@/data/sports/hooks';

import { teamsLeft } from './entries';
import type { PlayerEntries } from './entries';

/**
 * The sports and teams that a player can have, and which of them are chosen. Those that the club doesn't list any more,
 * and a team that has changed its sport, stay until they are taken away here.
 */
export function useSportsAndTeams(entries: PlayerEntries) {
  const { stored, sportIds } = entries;
  const sportList = useSports();
  const listed = (sportList.data ?? []).filter(({ noId }) => !noId);
  const offeredSports = withStored(listed, stored?.sports.filter(({ noId }) => !noId) ?? []);
  const isChosen = ({ id }: { id: string }) => sportIds.includes(id);
  const listedSports = listed.filter(isChosen);
  const teamLists = useSportsTeams(listedSports);
  const teams = teamsLeft(entries);
  const storedTeams = teamsLeft({ ...entries, teams: (stored?.teams ?? []).filter(({ noId }) => !noId) });
  const listedTeams = teamLists.teams.filter(({ noId }) => !noId);
  const offeredTeams = withStored(withStored(listedTeams, storedTeams), teams);
  const chosenTeams = offeredTeams.filter(({ id }) => teams.some((team) => team.id === id));
  return {
    sportList,
    teamLists,
    offeredSports,
    offeredTeams,
    sports: offeredSports.filter(isChosen),
    teams: chosenTeams,
    /** One that isn't listed has no teams to pick from. */
    sportsWithoutTeam: listedSports.filter(({ id }) => !chosenTeams.some(({ sportId }) => sportId === id)),
  };
}

export type SportsAndTeams = ReturnType<typeof useSportsAndTeams>;
