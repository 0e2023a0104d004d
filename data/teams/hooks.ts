import { useMutation } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useRefresh, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useUnderway } from '@/data/shared/quickWrites';
import { SPORT_DETAILS_KEY, SPORTS_SUMMARY_KEY } from '@/data/sports/hooks';
import { useSystemUsers } from '@/data/users/hooks';

import {
  addTeam,
  assignPlayersToTeam,
  assignTeamStaff,
  deleteTeam,
  getPlayerStatusList,
  getTeamDetail,
  getTeamPlayers,
  removePlayerFromTeam,
  updatePlayerStatus,
  updateTeam,
} from './calls';
import type { PlayerStatus, TeamInput } from './calls';
import { withWrites } from './records';

const TEAM_PLAYERS_KEY = ['team-players'];
const STATUS_WRITES = [...TEAM_PLAYERS_KEY, 'status'];
const REMOVALS = [...TEAM_PLAYERS_KEY, 'removal'];
const teamDetailKey = (id: string) => ['team-detail', id];
/** What is shown of a sport's teams. */
const SPORTS_WITH_TEAMS = [SPORT_DETAILS_KEY, SPORTS_SUMMARY_KEY];

export function useTeamDetail(id: string) {
  return useSessionQuery({
    queryKey: teamDetailKey(id),
    queryFn: () => getTeamDetail(id),
    enabled: id !== '',
  });
}

/** The roster. Who leaves it or becomes captain does so at once; what the server refuses goes back by itself. */
export function useTeamPlayers(teamId: string) {
  const statuses = useUnderway<PlayerStatus>(STATUS_WRITES);
  const removals = useUnderway<TeamPlayer>(REMOVALS);
  const ofTeam = (write: { teamId?: string | null }) => write.teamId === teamId;
  return useSessionQuery({
    queryKey: [...TEAM_PLAYERS_KEY, teamId],
    queryFn: () => getTeamPlayers(teamId),
    enabled: teamId !== '',
    select: (players) => withWrites(players, statuses.filter(ofTeam), removals.filter(ofTeam)),
  });
}

export function usePlayerStatusList() {
  return useSessionQuery({ queryKey: ['player-status-list'], queryFn: getPlayerStatusList });
}

/** The ids of the club's moderators: a team's staff come without their role. */
export function useModeratorIds(): ReadonlySet<string> {
  const { data } = useSystemUsers('', 1, 'Moderator', 100);
  return useMemo(() => new Set(data?.items.filter(({ noId }) => !noId).map(({ id }) => id)), [data]);
}

export function useAddTeam() {
  return useWrite(addTeam, () => SPORTS_WITH_TEAMS);
}

export function useUpdateTeam() {
  return useWrite(
    ({ id, input }: { id: string; input: TeamInput }) => updateTeam(id, input),
    ({ id }) => [...SPORTS_WITH_TEAMS, teamDetailKey(id)],
  );
}

export function useDeleteTeam() {
  return useWrite(deleteTeam, () => SPORTS_WITH_TEAMS);
}

export function useUpdatePlayerStatus() {
  const refresh = useRefresh();
  return useMutation({
    mutationKey: STATUS_WRITES,
    mutationFn: updatePlayerStatus,
    onSuccess: () => refresh(TEAM_PLAYERS_KEY),
  });
}

interface TeamPlayer {
  teamId: string;
  playerId: string;
}

export function useRemovePlayerFromTeam() {
  const refresh = useRefresh();
  return useMutation({
    mutationKey: REMOVALS,
    mutationFn: ({ teamId, playerId }: TeamPlayer) => removePlayerFromTeam(teamId, playerId),
    onSuccess: (_done, { teamId }) => refresh(TEAM_PLAYERS_KEY, teamDetailKey(teamId)),
  });
}

export function useAssignTeamStaff() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: ({ teamId, staffIds }: { teamId: string; staffIds: readonly string[] }) =>
      assignTeamStaff(teamId, staffIds),
    onSuccess: (_done, { teamId }) => {
      void refresh(teamDetailKey(teamId));
    },
  });
}

export function useAssignPlayersToTeam() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: ({ teamId, playerIds }: { teamId: string; playerIds: readonly string[] }) =>
      assignPlayersToTeam(teamId, playerIds),
    onSuccess: (_done, { teamId }) => {
      void refresh(TEAM_PLAYERS_KEY, teamDetailKey(teamId));
    },
  });
}
