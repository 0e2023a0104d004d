/*
 * Checks the calls for lists of people and for small changes to a player against a club server
 * that is started for the tests. Some tests compare the address that is asked for, some read what
 * the club holds, and some replace the next answer through `club().twist` to reach cases that its
 * own data doesn't offer. Changes are confirmed by reading the list again, as the calls themselves
 * return nothing.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  deletePlayer,
  getAthletes,
  getDoctors,
  getParents,
  getPlayerIdByName,
  getPlayers,
  getStarCategories,
  setPlayerActive,
  updatePlayerStar,
} from './calls';

const { club, sentBy } = testInClub(startClub);

// Filters that say nothing, such as the empty `teams` and the null `gender`, don't reach the
// address. `isActive: false` does, as false is a choice and not a gap.
test.each([
  [() => getPlayers(2), '/personas-list/?page=2&page_size=20&user_type=Player'],
  [
    () =>
      getPlayers(1, {
        isActive: false,
        search: 'keeper',
        sports: ['3', '7'],
        teams: [],
        countries: ['Saudi Arabia'],
        starCategories: ['1'],
        sortBy: 'asc',
        gender: null,
      }),
    '/personas-list/?page=1&page_size=20&search=keeper&sports=["3","7"]&countries=["Saudi Arabia"]' +
      '&star_categories=["1"]&sort_by=asc&is_active=false&user_type=Player',
  ],
  [() => getAthletes(), '/athletes-list/?page=1&page_size=100'],
  [() => getParents('mo'), '/personas-list/?page=1&page_size=20&search=mo&is_active=true&user_type=Parent'],
])('a list is asked for %#', async (read, address) => {
  // A read sends no fields, hence the empty record.
  expect(await sentBy(read)).toEqual([[`GET /stakeholders_dashboard${address}`, {}]]);
});

test('what the club has is read', async () => {
  const { items, total, nextPage } = await getPlayers();
  expect(items).toHaveLength(20);
  // The total counts the players on all pages, not the 20 rows of this one.
  expect(total).toBeGreaterThan(20);
  expect(nextPage).toBe(2);
  expect(items[0]).toMatchObject({ name: expect.stringMatching(/\w+ \w+/), active: expect.any(Boolean) });
  expect((await getAthletes()).items[0]).toMatchObject({ height: expect.stringMatching(/^\d+ cm$/) });
  expect(await getStarCategories()).toContainEqual({ id: '1', name: 'Gold' });
  expect((await getDoctors(1)).length).toBeGreaterThan(0);
});

test('a player is starred, put to rest and deleted', async () => {
  const [player] = (await getPlayers()).items;
  const id = player?.id ?? '';
  await updatePlayerStar({ playerId: id, isStarred: true, starCategoryId: '1' });
  await setPlayerActive(id, false);
  // Asks the server anew each time. The search may find others with a similar name, so the row is
  // picked by its id.
  const changed = async () =>
    (await getPlayers(1, { search: player?.name })).items.find((row) => row.id === id);
  // The category was sent as the id '1' and comes back under its name.
  expect(await changed()).toMatchObject({ starred: true, category: 'Gold', active: false });

  // 'gold' is no number, so the category goes out as null instead of a text.
  const unstar = () => updatePlayerStar({ playerId: id, isStarred: false, starCategoryId: 'gold' });
  expect((await sentBy(unstar))[0]?.[1]).toEqual({ is_starred: false, star_category: null });
  await deletePlayer(id);
  expect(await changed()).toBeUndefined();
});

// The search is for 'sam'. 'Sam ' matches it once spaces and capitals are set aside, and wins over
// 'Samuel' although it comes second. Without such a match a single hit is taken, but two leave it
// open. A row without an id can't answer the question even when its name fits.
test.each([
  [
    'the exact name before another that contains it',
    [
      { id: 1, name: 'Samuel' },
      { id: 2, name: 'Sam ' },
    ],
    '2',
  ],
  ['a single hit', [{ id: 1, name: 'Samuel' }], '1'],
  [
    'one of several',
    [
      { id: 1, name: 'Samuel' },
      { id: 2, name: 'Samira' },
    ],
    null,
  ],
  ['a row without an id', [{ name: 'Sam' }], null],
])('a player is found by name: %s', async (_case, personas, id) => {
  club().twist('GET *', { status: 200, body: { personas }, times: 1 });
  expect(await getPlayerIdByName('sam')).toBe(id);
});

// Every case but one has no next page. Players end at page 80 and athletes at page 50, even if the
// server offers more; page 49 still leads to 50. An empty page ends the list although `next` is
// set.
test.each([
  ['page 80 of players', 80, 'x', [{}], null, getPlayers],
  ['page 50 of athletes', 50, 'x', [{}], null, getAthletes],
  ['page 49 of athletes', 49, 'x', [{}], 50, getAthletes],
  ['an empty page', 1, 'x', [], null, getPlayers],
  ['no further page', 1, null, [{}], null, getPlayers],
])('a list ends: %s', async (_case, page, next, results, nextPage, read) => {
  // The count of 0 contradicts the rows on purpose: the total then follows the number of rows. The
  // page is wrapped in `data` beside a message, which the reader has to look through.
  club().twist('GET *', { status: 200, body: { data: { results, next, count: 0 }, message: '' }, times: 1 });
  expect(await read(page)).toMatchObject({ nextPage, total: results.length });
});
