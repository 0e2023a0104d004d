import { useMemo } from 'react';

import { useMutationOnce } from '@/core/once';
import { useRefresh, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useUnderway } from '@/data/shared/quickWrites';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { SPORT_DETAILS_KEY, SPORTS_QUERY_KEY, SPORTS_SUMMARY_KEY } from '@/data/sports/hooks';
import type { SportTeam } from '@/data/sports/records';
import { useSystemUsers } from '@/data/users/hooks';

import {
  addTeam,
  assignPlayersToTeam,
  assignTeamStaff,
  deleteTeam,
  getPlayerStatus,
  getPlayerStatusList,
  getTeamDetail,
  getTeamPlayers,
  removePlayerFromTeam,
  updatePlayerStatus,
  updateTeam,
} from './calls';
import type { PlayerStatus, TeamInput } from './calls';
import { TEAM_DETAIL_KEY, TEAM_PLAYERS_KEY } from './keys';
import { wholeStaffOf, withWrites } from './records';

const STATUS_WRITES = [...TEAM_PLAYERS_KEY, 'status'];
const REMOVALS = [...TEAM_PLAYERS_KEY, 'removal'];
const teamDetailKey = (id: string) => [...TEAM_DETAIL_KEY, id];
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
  return useRecordWrite({
    // The server takes the staff as a whole: whoever belongs to it at this moment has to be named.
    write: async ({ id, input }: { id: string; input: Omit<TeamInput, 'coachIds'> }) =>
      updateTeam(id, { ...input, coachIds: wholeStaffOf(await getTeamDetail(id)) }),
    idOf: ({ id }) => id,
    lists: [SPORT_DETAILS_KEY],
    toRow: (team: SportTeam, { input }) => ({ ...team, name: input.name }),
    changes: (id) => [SPORTS_SUMMARY_KEY, teamDetailKey(id)],
  });
}

export function useDeleteTeam() {
  return useDeletion(deleteTeam, [SPORT_DETAILS_KEY], () => [SPORTS_SUMMARY_KEY, SPORTS_QUERY_KEY]);
}

export const useUpdatePlayerStatus = () => useStatusWrite(updatePlayerStatus);

interface Captaincy extends TeamPlayer {
  isCaptain: boolean;
}

export const useSetCaptain = () =>
  useStatusWrite(async ({ teamId, playerId, isCaptain }: Captaincy) =>
    updatePlayerStatus({ ...(await getPlayerStatus(teamId, playerId)), isCaptain }),
  );

function useStatusWrite<Input>(write: (input: Input) => Promise<void>) {
  const refresh = useRefresh();
  return useMutationOnce({
    mutationKey: STATUS_WRITES,
    mutationFn: write,
    onSuccess: () => refresh(TEAM_PLAYERS_KEY),
  });
}

interface TeamPlayer {
  teamId: string;
  playerId: string;
}

export function useRemovePlayerFromTeam() {
  const refresh = useRefresh();
  return useMutationOnce({
    mutationKey: REMOVALS,
    mutationFn: ({ teamId, playerId }: TeamPlayer) => removePlayerFromTeam(teamId, playerId),
    onSuccess: (_done, { teamId }) => refresh(TEAM_PLAYERS_KEY, teamDetailKey(teamId), ...SPORTS_WITH_TEAMS),
  });
}

export function useAssignTeamStaff() {
  const refresh = useRefresh();
  return useMutationOnce({
    mutationFn: ({ teamId, staffIds }: { teamId: string; staffIds: readonly string[] }) =>
      assignTeamStaff(teamId, staffIds),
    onSuccess: (_done, { teamId }) => {
      void refresh(teamDetailKey(teamId));
    },
  });
}

export function useAssignPlayersToTeam() {
  const refresh = useRefresh();
  return useMutationOnce({
    mutationFn: ({ teamId, playerIds }: { teamId: string; playerIds: readonly string[] }) =>
      assignPlayersToTeam(teamId, playerIds),
    onSuccess: (_done, { teamId }) => {
      void refresh(TEAM_PLAYERS_KEY, teamDetailKey(teamId), ...SPORTS_WITH_TEAMS);
    },
  });
}
