import { act } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { queryClient } from '@/core/queryClient';

import { useAddKpi, useDeleteKpi, useUpdateKpi } from './kpis/hooks';
import { useAddPlayer, useUpdatePlayerProfile } from './player-profile/hooks';
import { useDeletePlayer, useSetPlayerActive, useUpdatePlayerStar } from './players/hooks';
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

/** What may be on screen while something is written. Records of another id must stay as they are. */
const CACHED = [
  'players {}',
  'athletes {}',
  'player-profile 7',
  'player-profile 8',
  'player-form-values 7',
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
  'user-form-values 7',
  'user-form-values 8',
];
const keyOf = (name: string) => name.split(' ').map((part) => (part === '{}' ? {} : part));

const player = { playerId: '7', name: '', nationality: '', sportIds: [], teamIds: [], documents: [] };
const team = {
  id: '7',
  input: { coachIds: [], kpiIds: [], attendancePer: '', gender: '', classificationId: '' },
};
const kpi = { id: '7', name: '', sportId: '1', metrics: [], originalMetrics: [] };
const user = { id: '7', firstName: '', lastName: '', sportIds: [], teamIds: [], playerIds: [] };

type AnyWrite = () => { mutateAsync: (variables: never) => Promise<unknown> };
const ALWAYS = true;
const ON_SUCCESS = false;

test.each<[AnyWrite, unknown, string[], boolean]>([
  [
    useUpdatePlayerStar,
    { playerId: '7' },
    ['players {}', 'athletes {}', 'player-profile 7', 'player-form-values 7'],
    ON_SUCCESS,
  ],
  [useSetPlayerActive, { playerId: '7' }, ['players {}', 'athletes {}', 'player-profile 7'], ALWAYS],
  [useDeletePlayer, '7', ['players {}', 'athletes {}'], ALWAYS],
  [useAddPlayer, player, ['players {}'], ALWAYS],
  [
    useUpdatePlayerProfile,
    player,
    ['players {}', 'athletes {}', 'player-profile 7', 'player-form-values 7'],
    ON_SUCCESS,
  ],
  [useAddTeam, team.input, ['sports-summary', 'sport-details 1'], ALWAYS],
  [useUpdateTeam, team, ['sports-summary', 'sport-details 1', 'team-detail 7'], ALWAYS],
  [useDeleteTeam, '7', ['sports-summary', 'sport-details 1'], ALWAYS],
  [useUpdatePlayerStatus, { playerId: '7', statusIds: [] }, ['team-players 8'], ON_SUCCESS],
  [useRemovePlayerFromTeam, { teamId: '7', playerId: '1' }, ['team-detail 7', 'team-players 8'], ON_SUCCESS],
  [useAssignTeamStaff, { teamId: '7', staffIds: [] }, ['team-detail 7'], ON_SUCCESS],
  [useAssignPlayersToTeam, { teamId: '7', playerIds: [] }, ['team-detail 7', 'team-players 8'], ON_SUCCESS],
  [useUpdatePlayerPkmScore, { id: '1', score: 3 }, ['player-kpi-metrics 1 2 3'], ALWAYS],
  [useAddKpi, kpi, ['kpis {}'], ALWAYS],
  [useUpdateKpi, { id: '7', input: kpi }, ['kpis {}', 'kpi-metrics 7'], ALWAYS],
  [useDeleteKpi, '7', ['kpis {}'], ALWAYS],
  [useAddUser, user, ['system-users'], ALWAYS],
  [useUpdateUser, user, ['system-users', 'user-form-values 7'], ALWAYS],
  [useDeactivateSystemUser, '7', ['system-users', 'user-form-values 7'], ALWAYS],
  [useReactivateSystemUser, '7', ['system-users', 'user-form-values 7'], ALWAYS],
  [useDeleteUser, '7', ['system-users'], ALWAYS],
])('%p makes stale what it changes', async (useWrite, variables, changed, always) => {
  const { result } = renderInApp(useWrite);
  const staleAfter = async (status: number) => {
    for (const name of CACHED) queryClient.setQueryData(keyOf(name), []);
    club().twist('*', { status, body: {}, times: 1 });
    const write = () => result.current.mutateAsync(variables as never);
    await act(() => (status === 200 ? write() : expect(write()).rejects.toMatchObject({ status })));
    return CACHED.filter((name) => queryClient.getQueryState(keyOf(name))?.isInvalidated);
  };
  expect(await staleAfter(200)).toEqual(changed);
  expect(await staleAfter(400)).toEqual(always ? changed : []);
});
