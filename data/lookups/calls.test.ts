import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  getDoctorSpecialities,
  getClubPlayers,
  getPlayersBySport,
  getProfessions,
  getRolesLookup,
  getTeamsBySport,
  getUsersLookup,
} from './calls';

const { club, sentBy } = testInClub(startClub);

test.each([
  ['roles/lookup/', getRolesLookup, { id: expect.any(Number), typeName: 'Coach' }],
  ['teams-by-sport/?sports=[1,2]', () => getTeamsBySport([1, 2]), { id: expect.any(Number) }],
  ['users-lookup/?search=a', () => getUsersLookup('a', 'coach'), { role: 'Coach' }],
  ['players-lookup/', getClubPlayers, { id: '5', name: 'Karim Mansour' }],
  ['doctor-specialities/list/', getDoctorSpecialities, { id: 1, name: 'Sports physiotherapy' }],
  ['professions/list/', getProfessions, { id: 1, name: 'Engineer' }],
])('%s', async (address, read, row) => {
  let rows: unknown;
  const sent = await sentBy(async () => (rows = await read()));
  expect(sent).toEqual([[`GET /stakeholders_dashboard/${address}`, {}]]);
  expect(rows).toContainEqual(expect.objectContaining(row));
});

test('the players of a sport are read to the last page', async () => {
  let players: unknown[] = [];
  const sent = await sentBy(async () => (players = await getPlayersBySport('1')));
  const query = 'page_size=200&size=200&is_active=true&user_type=Player&sports=[1]';
  expect(sent.slice(0, 2).map(([call]) => call)).toEqual(
    [1, 2].map((page) => `GET /stakeholders_dashboard/personas-list/?page=${page}&${query}`),
  );
  expect(players.length).toBeGreaterThan(200 * (sent.length - 1));
});

test('no sports have no teams, and nobody is asked', async () => {
  expect(await sentBy(() => getTeamsBySport([]))).toEqual([]);
});

test('what can’t be chosen isn’t offered', async () => {
  const results = [
    { name: 'A' },
    { id: 0, name: 'B' },
    { id: 3, name: '' },
    { id: '4', name: 'D', role: 'COACH' },
  ];
  club().twist('GET *', { status: 200, body: { results }, times: 2 });
  expect(await getTeamsBySport([1])).toEqual([{ id: 4, name: 'D' }]);
  expect(await getUsersLookup('', 'coach')).toMatchObject([{ id: '4', name: 'D', role: 'COACH' }]);
});
