import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { keepFile } from '@/platform/browserFiles';

import {
  assignPlayers,
  createCompetition,
  createSession,
  deleteCompetition,
  deleteCompetitionMedia,
  deleteSession,
  getCompetition,
  listCompetitions,
  removePlayer,
  setCompetitionKpis,
  setCompetitionStatus,
  setPodium,
  updateCompetition,
  updateSession,
  uploadCompetitionMedia,
} from './calls';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
URL.createObjectURL = () => 'blob:cover';

const { club, sentBy } = testInClub(startClub);

const CAMP = { source: 'event', id: '17' } as const;
const COMPETITIONS = '/stakeholders_dashboard/competitions/';

test.each([
  [() => listCompetitions({ search: '' }), ''],
  [() => listCompetitions({ type: 'League', search: 'cup 2' }), '?type=League&search=cup 2'],
])('%# asks', async (read, address) => {
  expect(await sentBy(read)).toEqual([[`GET ${COMPETITIONS}${address}`, {}]]);
});

test('from the plan to the archive', async () => {
  const dates = { startDate: '2040-03-02', endDate: '2040-03-05' };
  const ref = await createCompetition({ type: 'League', name: 'Cup', sportId: '6', ...dates });
  if (!ref) throw new Error('The new competition has no id.');
  const one = `${COMPETITIONS}team/${ref.id}/`;

  const change = { fromAge: null, courtIds: ['3'], locationCoordinates: null, image: null };
  expect(await sentBy(() => updateCompetition(ref, change))).toEqual([
    [`PATCH ${one}`, { from_age: null, courts: [3], location_coordinates: null, image: '' }],
  ]);
  expect(await getCompetition(ref)).toMatchObject({ name: 'Cup', type: 'League', ...dates });

  const places = { first: ['4'], second: [], third: [] };
  const rivals = { firstOpponents: [], secondOpponents: ['2'], thirdOpponents: [] };
  const none = { second: [], third: [], first_opponents: [], third_opponents: [] };
  expect(await sentBy(() => setPodium(ref, { ...places, first: [], ...rivals }))).toEqual([
    [`POST ${one}podium/`, { first: [], ...none, second_opponents: [2] }],
  ]);
  expect(await sentBy(() => assignPlayers(ref, ['300']))).toEqual([
    [`POST ${one}players/`, { player_ids: [300] }],
  ]);
  const link = { kind: 'videoLink', url: ' https://a.example ', title: '  ' } as const;
  expect(await sentBy(() => uploadCompetitionMedia(ref, link))).toEqual([
    [`POST ${one}media/`, { video: 'https://a.example' }],
  ]);
  expect(await sentBy(() => deleteCompetitionMedia(ref, 'video', '1'))).toEqual([
    [`DELETE ${one}media/video/1/`, {}],
  ]);

  const dependents = [
    ['participants', 1],
    ['reservations', 4],
  ];
  expect(await deleteCompetition(ref)).toMatchObject({ isDeleted: false, dependents });
  expect(await sentBy(() => removePlayer(ref, '300'))).toEqual([[`DELETE ${one}players/?player_id=300`, {}]]);
  expect(await deleteCompetition(ref, true)).toMatchObject({ isDeleted: true });
});

test.each([
  [() => setCompetitionStatus(CAMP, 'ONGOING'), 'POST', 'status/', { status: 'ONGOING' }],
  [() => setCompetitionKpis(CAMP, ['3']), 'POST', 'kpis/', { kpi_ids: [3] }],
  [
    () => createSession(CAMP, { date: '2040-03-02', startTime: '07:05', endTime: '', courtId: '' }),
    'POST',
    'sessions/',
    { date: '2040-03-02', start_time: '07:05:00' },
  ],
  [() => updateSession(CAMP, '4', { courtId: null }), 'PATCH', 'sessions/4/', { court: null }],
  [() => deleteSession(CAMP, '4'), 'DELETE', 'sessions/4/', {}],
])('%# writes', async (write, method, part, body) => {
  club().twist(`${method} *`, { status: 200, body: {}, times: 1 });
  expect(await sentBy(write)).toEqual([[`${method} ${COMPETITIONS}event/17/${part}`, body]]);
});

test('a cover travels inside the record, and one that can’t be read is told', async () => {
  const ref = { source: 'team', id: '11' } as const;
  const image = { uri: keepFile(new File(['cover'], 'a.png', { type: 'image/png' })), type: 'image/png' };
  const [[, body] = []] = await sentBy(() => updateCompetition(ref, { image }));
  expect(body).toEqual({ image: 'data:image/png;base64,Y292ZXI=' });
  expect((await getCompetition(ref)).imageUrl).toMatch(/cover\.png$/);

  const unreadable = updateCompetition(ref, { image: { ...image, uri: 'blob:gone' } });
  await expect(unreadable).rejects.toThrow('contests.unreadableCover');
});
