import { useMutation } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useRefresh, useSessionQuery } from '@/data/shared/hooks';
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
import type { TeamInput } from './calls';

const TEAM_PLAYERS_KEY = ['team-players'];
const teamDetailKey = (id: string) => ['team-detail', id];

export function useTeamDetail(id: string) {
  return useSessionQuery({
    queryKey: teamDetailKey(id),
    queryFn: () => getTeamDetail(id),
    enabled: id !== '',
  });
}

export function useTeamPlayers(teamId: string) {
  return useSessionQuery({
    queryKey: [...TEAM_PLAYERS_KEY, teamId],
    queryFn: () => getTeamPlayers(teamId),
    enabled: teamId !== '',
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
  const refresh = useRefresh();
  return useMutation({
    mutationFn: addTeam,
    onSettled: () => refresh(SPORT_DETAILS_KEY, SPORTS_SUMMARY_KEY),
  });
}

export function useUpdateTeam() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: ({ id, input }: { id: string; input: TeamInput }) => updateTeam(id, input),
    onSettled: (_done, _failure, { id }) => refresh(SPORT_DETAILS_KEY, SPORTS_SUMMARY_KEY, teamDetailKey(id)),
  });
}

export function useDeleteTeam() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: deleteTeam,
    onSettled: () => refresh(SPORT_DETAILS_KEY, SPORTS_SUMMARY_KEY),
  });
}

export function useUpdatePlayerStatus() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: updatePlayerStatus, onSuccess: () => refresh(TEAM_PLAYERS_KEY) });
}

export function useRemovePlayerFromTeam() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: ({ teamId, playerId }: { teamId: string; playerId: string }) =>
      removePlayerFromTeam(teamId, playerId),
    onSuccess: (_done, { teamId }) => {
      void refresh(TEAM_PLAYERS_KEY, teamDetailKey(teamId));
    },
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
