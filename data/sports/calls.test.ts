/*
 * Runs the calls for sports against a test club and checks both what they send and what they make
 * of the answers. `sentBy` gives the requests that a call makes as pairs of address and fields,
 * while `answer` puts a made-up body in place of the club's list. The last tests need no club:
 * they hand rows straight to the record readers.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  createSport,
  deleteSport,
  getSportDetails,
  getSportsList,
  getSportsSummary,
  updateSport,
} from './calls';
import { toSport, toSportTeam } from './records';

const { club, sentBy } = testInClub(startClub);

const LIST = 'GET /stakeholders_dashboard/sports-list/';
const answer = (body: unknown, times = 1) => club().twist(LIST, { status: 200, body, times });

test('a sport comes, changes and goes', async () => {
  const before = await getSportsSummary();
  const sport = await createSport({ name: 'Judo', type: 'Individual', isCompetitive: true });
  expect(sport).toMatchObject({ name: 'Judo', type: 'Individual', isCompetitive: true, teams: 0 });
  // Compared with the count from before, so the test holds however many sports the club starts
  // with.
  expect((await getSportsSummary()).sports).toBe(before.sports + 1);

  const input = { name: 'Judo A', type: 'Group', isCompetitive: false } as const;
  const fields = { name: 'Judo A', type: 'Group', is_competitive: 'false' };
  const address = `PUT /stakeholders_dashboard/sports/${sport.id}/`;
  expect(await sentBy(() => updateSport(sport.id, input))).toEqual([[address, fields]]);
  // An image of null adds an empty `icon`; the call before had no image and sent no such field.
  expect(await sentBy(() => updateSport(sport.id, { ...input, image: null }))).toEqual([
    [address, { ...fields, icon: '' }],
  ]);
  expect(await getSportsList()).toContainEqual(expect.objectContaining({ id: sport.id, name: 'Judo A' }));

  await deleteSport(sport.id);
  expect((await getSportsList()).map(({ id }) => id)).not.toContain(sport.id);
});

test('the teams of a sport are read', async () => {
  // A sport with teams is looked for, since `teams[0]` has to exist below.
  const sport = (await getSportsList()).find(({ teams }) => teams > 0);
  const teams = await getSportDetails(sport?.id ?? '');
  expect(teams).toHaveLength(sport?.teams ?? 0);
  expect(teams[0]).toMatchObject({ name: expect.stringMatching(/\w/), players: expect.any(Number) });
});

test('all pages of the list are one list, up to 50', async () => {
  // The latest twist is the first to answer.
  answer({ sports: [{}], next: null });
  // This page is read first and the one above second. Places run on across the two: rows without
  // an id get '1', '3' and '4', and the second keeps its own '8'.
  answer({ sports: [{}, { id: 8 }, {}], next: 'x' });
  expect((await getSportsList()).map(({ id }) => id)).toEqual(['1', '8', '3', '4']);
  // A page that is asked for by number is read alone, in one request.
  expect(await sentBy(() => getSportsList({ page: 3 }))).toEqual([[`${LIST}?page=3`, {}]]);

  // Each page claims that another follows, so the reading ends at its limit: 50 pages of one row
  // make 50 rows.
  answer({ sports: [{}], next: 'x' }, Infinity);
  expect(await getSportsList({ sport: ['3', '7'] })).toHaveLength(50);
  expect(club().requests.at(-1)?.query).toEqual({ sport: '3', page: '50' });
});

test.each([
  [
    { type: ' group ', branch: { name: 'North' }, icon_url: '' },
    { type: 'Group', branch: 'North', imageUrl: null },
  ],
  [
    { type: 'Team', sport_id: 4, teams_count: '3' },
    { type: 'Team', id: '4', teams: 3 },
  ],
  [null, { id: '3', noId: true, name: '—', type: '', isCompetitive: false }],
])('sport %#', (row, expected) => {
  // Place 2 counts from zero, hence the id '3' for a row without one.
  expect(toSport(row, 2)).toMatchObject(expected);
});

test('attendance that isn’t a number was not taken', () => {
  // Text is passed over for the next key, which gives 70; with no other key the result is null.
  expect(toSportTeam({ attendance: '80', att: 70 }, 0).attendance).toBe(70);
  expect(toSportTeam({ attendance: '80' }, 0).attendance).toBeNull();
});
