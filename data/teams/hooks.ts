/*
 * Connects screens to the calls for teams: queries for what is read, and writes that name the
 * cached lists in which a change is to show. A team's row lives in the lists of its sport, a
 * player's in the roster of the team, so the writes point at those keys. The server takes staff
 * and player status as a whole; the hooks that change a part of either therefore read the present
 * state just before they write. Changes of one team's staff run under a common `inOrder` key.
 */
import { useMemo } from 'react';

import { inOrder } from '@/core/server/inOrder';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { withChanges } from '@/data/shared/rows';
import { SPORT_DETAILS_KEY } from '@/data/sports/hooks';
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
import type { TeamInput } from './calls';
import { TEAM_DETAIL_KEY, TEAM_PLAYERS_KEY } from './keys';
import { idsOf } from './records';
import type { TeamPerson } from './records';

/**
 * Built in one place, so that reads and writes can't differ in their keys.
 */
const teamDetailKey = (id: string) => [...TEAM_DETAIL_KEY, id];
const rosterKey = (teamId: string) => [...TEAM_PLAYERS_KEY, teamId];

export function useTeamDetail(id: string) {
  return useSessionQuery({
    queryKey: teamDetailKey(id),
    queryFn: () => getTeamDetail(id),
    enabled: id !== '',
  });
}

export function useTeamPlayers(teamId: string) {
  return useSessionQuery({
    queryKey: rosterKey(teamId),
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
  // Empty until the users are read. The set stays the same object while the data does, so it can
  // be a dependency of other hooks. Users without an id of their own can't be matched and are left
  // out.
  return useMemo(() => new Set(data?.items.filter(({ noId }) => !noId).map(({ id }) => id)), [data]);
}

export function useAddTeam() {
  return useWrite(addTeam);
}

export function useUpdateTeam() {
  return useRecordWrite({
    // With the whole staff: a club may take its absence for nobody, and would drop whoever is left out.
    write: ({ id, input }: { id: string; input: Partial<TeamInput> }) =>
      inOrder(`staff ${id}`, async () => {
        // Read inside `inOrder`, under the key that `useAddTeamStaff` uses too. Both write back
        // the staff they have read, so if they overlapped, the later one would undo the earlier.
        const { coaches } = await getTeamDetail(id);
        // One coach without an id makes the list impossible to send in full. Naming just '5' of
        // two would drop the other, so an empty list is passed, from which the form gets no
        // `coach` field.
        const isWhole = !coaches.some(({ noId }) => noId);
        await updateTeam(id, { ...input, coachIds: isWhole ? idsOf(coaches) : [] });
      }),
    idOf: ({ id }) => id,
    lists: [SPORT_DETAILS_KEY],
    // Of what the form holds, the name is what the row takes over before the list is read again.
    toRow: (team: SportTeam, { input: { name } }) => withChanges(team, { name }),
  });
}

export function useDeleteTeam() {
  return useDeletion(deleteTeam, [SPORT_DETAILS_KEY]);
}

export const useUpdatePlayerStatus = (teamId: string) =>
  useRecordWrite({
    write: updatePlayerStatus,
    // The roster's rows are players, so the player's id finds the row, not the team's.
    idOf: ({ playerId }) => playerId,
    lists: [rosterKey(teamId)],
    // How the new ones are shown is for the club to say.
    toRow: (player: TeamPerson) => player,
  });

export const useSetCaptain = (teamId: string) =>
  useRecordWrite({
    // The present status is read first and just `isCaptain` replaced, as a body without the
    // statuses would clear them.
    write: async ({ playerId, isCaptain }: { playerId: string; isCaptain: boolean }) =>
      updatePlayerStatus({ ...(await getPlayerStatus(teamId, playerId)), isCaptain }),
    idOf: ({ playerId }) => playerId,
    lists: [rosterKey(teamId)],
    // The captain's mark changes in the row of this player; the previous captain's row is left to
    // the refetch.
    toRow: (player: TeamPerson, { isCaptain }) => ({ ...player, isCaptain }),
    // Another one may have been it.
    refetches: [rosterKey(teamId)],
  });

/**
 * The team is fixed by the hook, so the deletion is told the player's id alone.
 */
export const useRemovePlayerFromTeam = (teamId: string) =>
  useDeletion((playerId) => removePlayerFromTeam(teamId, playerId), [rosterKey(teamId)]);

export const useAssignPlayersToTeam = () =>
  useWrite(({ teamId, playerIds }: { teamId: string; playerIds: readonly string[] }) =>
    assignPlayersToTeam(teamId, playerIds),
  );

/** They join whoever is there at this moment: the server takes a team's staff as a whole. */
export const useAddTeamStaff = (teamId: string) =>
  useWrite((joining: readonly string[]) =>
    inOrder(`staff ${teamId}`, async () => {
      // The set removes whoever is named twice: a staff of '5' and '6' joined by '6' and '8' is
      // sent as '5', '6', '8'.
      const { coaches } = await getTeamDetail(teamId);
      await assignTeamStaff(teamId, [...new Set([...idsOf(coaches), ...joining])]);
    }),
  );
