import { act } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { queryClient } from '@/core/queryClient';

import { useAddBoardDirector, useDeleteBoardDirector, useUpdateBoardDirector } from './board/hooks';
import { useCreateBranch, useDeleteBranch, useUpdateBranch } from './branches/hooks';
import { useCreateCourt, useDeleteCourt, useUpdateCourt } from './courts/hooks';
import { useAddKpi, useDeleteKpi, useUpdateKpi } from './kpis/hooks';
import { useCancelRedemption, useCheckIn, useRedeemReward, useRestoreStreak } from './loyalty/hooks';
import { useCreateMatch, useDeleteMatch, useSaveLineup, useSaveMatchScore } from './matches/hooks';
import {
  useAddClubMember,
  useDeactivateClubMember,
  useDeleteClubMember,
  useReactivateClubMember,
  useRenewClubMember,
} from './members/hooks';
import { useCreateRival, useDeleteRival } from './opponents/hooks';
import { useUpdatePlayerProfile } from './player-profile/hooks';
import { useDeletePlayer, useSetPlayerActive, useUpdatePlayerStar } from './players/hooks';
import { useCreateReservation, useDeleteReservation, useUpdateReservation } from './reservations/hooks';
import { useCreateRole, useDeleteRole, useUpdateRole } from './roles/hooks';
import { useUpdatePlayerPkmScore } from './scores/hooks';
import { renderInApp, testInClub } from './shared/testing';
import {
  useAddTeam,
  useAssignPlayersToTeam,
  useAssignTeamStaff,
  useDeleteTeam,
  useRemovePlayerFromTeam,
  useUpdatePlayerStatus,
  useUpdateTeam,
} from './teams/hooks';
import {
  useAddUser,
  useDeactivateSystemUser,
  useDeleteUser,
  useReactivateSystemUser,
  useUpdateUser,
} from './users/hooks';

const { club } = testInClub(startClub);

const LOYALTY = ['summary', 'streak', 'badges', 'milestones', 'activity 1', 'profile', 'leaderboard'].map(
  (part) => `loyalty ${part}`,
);

/** What may be on screen while something is written. Records of another id must stay as they are. */
const CACHED = [
  'players {}',
  'athletes {}',
  'player-profile 7',
  'player-profile 8',
  'sports {}',
  'sports-summary',
  'sport-details 1',
  'team-detail 7',
  'team-detail 8',
  'team-players 8',
  'player-kpi-metrics 1 2 3',
  'kpis {}',
  'kpi-metrics 7',
  'kpi-metrics 8',
  'system-users',
  'board-directors',
  'club-members',
  'club-member-detail 7',
  'club-member-detail 8',
  'roles {}',
  'roles lookup',
  'role-detail 7',
  'role-detail 8',
  'branches',
  'courts {}',
  'court-reservations {}',
  'club-settings',
  'club-configuration',
  'matches list {}',
  'rivals',
  ...LOYALTY,
  'loyalty rewards',
  'loyalty redemptions',
];
const keyOf = (name: string) => name.split(' ').map((part) => (part === '{}' ? {} : part));

const player = { playerId: '7', name: '', nationality: '', sportIds: [], teamIds: [], documents: [] };
const team = {
  id: '7',
  input: { coachIds: [], kpiIds: [], attendancePer: '', gender: '', classificationId: '' },
};
const kpi = { id: '7', name: '', sportId: '1', metrics: [], originalMetrics: [] };
const director = { id: '7', sportIds: [], achievements: [], teamIds: [], playerIds: [] };
const member = { id: '7', sportIds: [], teamIds: [], playerIds: [], dependents: [] };
const booking = { id: '7', input: { fromHour: '10:00' } };
const PLAYERS_AND_COUNTS = [
  'players {}',
  'athletes {}',
  'sports {}',
  'sports-summary',
  'sport-details 1',
  'team-detail 7',
  'team-detail 8',
  'team-players 8',
];
const SQUAD = ['sports-summary', 'sport-details 1', 'team-detail 7', 'team-players 8'];
const MEMBER = ['club-members', 'club-member-detail 7'];
const PLACES = ['branches', 'courts {}', 'court-reservations {}'];
const SPENDINGS = ['summary', 'streak', 'activity 1', 'rewards', 'redemptions'].map(
  (part) => `loyalty ${part}`,
);
const MATCHES = ['matches list {}', 'rivals'];
const lineup = { matchId: '7', lineup: { primary: [], substitute: [] } };
const score = { scorers: [], yellowCards: [], redCards: [], participatedIds: [] };
const user = { id: '7', firstName: '', lastName: '', sportIds: [], teamIds: [], playerIds: [] };

type AnyWrite = () => { mutateAsync: (variables: never) => Promise<unknown> };
const ALWAYS = true;
const ON_SUCCESS = false;

test.each<[AnyWrite, unknown, string[], boolean]>([
  [useUpdatePlayerStar, { playerId: '7' }, ['players {}', 'athletes {}', 'player-profile 7'], ALWAYS],
  [useSetPlayerActive, { playerId: '7' }, ['players {}', 'athletes {}', 'player-profile 7'], ALWAYS],
  [useDeletePlayer, '7', PLAYERS_AND_COUNTS, ALWAYS],
  [useUpdatePlayerProfile, player, ['players {}', 'athletes {}', 'player-profile 7'], ALWAYS],
  [useAddTeam, team.input, ['sports-summary', 'sport-details 1'], ALWAYS],
  [useUpdateTeam, team, ['sports-summary', 'sport-details 1', 'team-detail 7'], ALWAYS],
  [useDeleteTeam, '7', ['sports {}', 'sports-summary', 'sport-details 1'], ALWAYS],
  [useUpdatePlayerStatus, { playerId: '7', statusIds: [] }, ['team-players 8'], ON_SUCCESS],
  [useRemovePlayerFromTeam, { teamId: '7', playerId: '1' }, SQUAD, ON_SUCCESS],
  [useAssignTeamStaff, { teamId: '7', staffIds: [] }, ['team-detail 7'], ON_SUCCESS],
  [useAssignPlayersToTeam, { teamId: '7', playerIds: [] }, SQUAD, ON_SUCCESS],
  [useUpdatePlayerPkmScore, { id: '1', score: 3 }, ['player-kpi-metrics 1 2 3'], ALWAYS],
  [useAddKpi, kpi, ['kpis {}'], ALWAYS],
  [useUpdateKpi, { id: '7', input: kpi }, ['kpis {}', 'kpi-metrics 7'], ALWAYS],
  [useDeleteKpi, '7', ['kpis {}'], ALWAYS],
  [useAddUser, user, ['system-users'], ALWAYS],
  [
    useAddUser,
    { ...user, nationality: '', roleName: 'Player' },
    [...PLAYERS_AND_COUNTS, 'system-users'],
    ALWAYS,
  ],
  [useUpdateUser, user, ['system-users'], ALWAYS],
  [useDeactivateSystemUser, '7', ['system-users'], ALWAYS],
  [useReactivateSystemUser, '7', ['system-users'], ALWAYS],
  [useDeleteUser, '7', ['system-users'], ALWAYS],
  [useAddBoardDirector, director, ['board-directors'], ALWAYS],
  [useUpdateBoardDirector, director, ['board-directors'], ALWAYS],
  [useDeleteBoardDirector, '7', ['board-directors'], ALWAYS],
  [useAddClubMember, { ...member, id: undefined }, ['club-members'], ALWAYS],
  [useAddClubMember, member, MEMBER, ALWAYS],
  [useDeactivateClubMember, '7', MEMBER, ALWAYS],
  [useReactivateClubMember, '7', MEMBER, ALWAYS],
  [useRenewClubMember, { id: '7' }, MEMBER, ALWAYS],
  [useDeleteClubMember, '7', MEMBER, ALWAYS],
  [useCreateRole, {}, ['roles {}', 'roles lookup'], ALWAYS],
  [useUpdateRole, { id: '7', input: {} }, ['roles {}', 'roles lookup', 'role-detail 7'], ALWAYS],
  [useDeleteRole, '7', ['roles {}', 'roles lookup'], ALWAYS],
  [useCreateBranch, { name: '' }, PLACES, ON_SUCCESS],
  [useUpdateBranch, { id: '7', name: '' }, PLACES, ON_SUCCESS],
  [useDeleteBranch, '7', PLACES, ALWAYS],
  [useCreateCourt, {}, ['courts {}'], ALWAYS],
  [useUpdateCourt, { id: '7', input: {} }, ['courts {}'], ALWAYS],
  [useDeleteCourt, '7', ['courts {}'], ALWAYS],
  [useCreateReservation, booking.input, ['court-reservations {}'], ALWAYS],
  [useUpdateReservation, booking, ['court-reservations {}'], ALWAYS],
  [useDeleteReservation, '7', ['court-reservations {}'], ALWAYS],
  [useCreateMatch, { locationType: '' }, MATCHES, ALWAYS],
  [useSaveMatchScore, { matchId: '7', score }, MATCHES, ALWAYS],
  [useSaveLineup, lineup, MATCHES, ALWAYS],
  [useDeleteMatch, '7', MATCHES, ALWAYS],
  [useCreateRival, { name: '', notes: '' }, MATCHES, ALWAYS],
  [useDeleteRival, '7', MATCHES, ALWAYS],
  [useCheckIn, {}, LOYALTY, ON_SUCCESS],
  [useRestoreStreak, undefined, LOYALTY, ON_SUCCESS],
  [useRedeemReward, 7, SPENDINGS, ON_SUCCESS],
  [useCancelRedemption, 7, SPENDINGS, ON_SUCCESS],
])('%p makes stale what it changes', async (useWrite, variables, changed, always) => {
  const { result } = renderInApp(useWrite);
  const staleAfter = async (status: number) => {
    for (const name of CACHED) queryClient.setQueryData(keyOf(name), []);
    const recover = club().twist('*', { status, body: {} });
    const write = () => result.current.mutateAsync(variables as never);
    await act(() => (status === 200 ? write() : expect(write()).rejects.toMatchObject({ status })));
    recover();
    // Stale, or gone altogether.
    return CACHED.filter((name) => queryClient.getQueryState(keyOf(name))?.isInvalidated !== false);
  };
  expect(await staleAfter(200)).toEqual(changed);
  expect(await staleAfter(400)).toEqual(always ? changed : []);
});
