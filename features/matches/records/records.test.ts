/*
 * Feeds odd server rows to the readers of matches, line-ups, scores and competitions, and typed
 * score rows to the writer, and pins what comes out. Many cases go through toMatchObject, so they
 * state just the fields they are about. The merging tests rest on ids and order: an id that begins
 * with "new-" is a row added here, and its place above or below a colleague's row decides what is
 * kept.
 */
import { ApiError } from '@/core/server/api';

import { asRemoveStatsError, toLineup, toLineupPool } from './lineup';
import { isUpcoming, toCompetitions, toMatch } from './match';
import { buildScoreBody, onceEach, toMatchScore } from './score';

// Text is treated differently by field: a score of "2" becomes null, so hasScore stays false,
// while a duration of "1.50" becomes 1.5. A numeric score of 0 does count as a score. A team given
// as a name leaves the id to team_id, and "25:00" is no time, so startTime is empty.
test.each([
  [{}, { id: '4', noId: true, title: '—', date: '', shownTime: '', startTime: '', hasScore: false }],
  [
    { pk: 7, sport: 1, sport_name: 'Football', team: '3', team_name: 'U18', date: '2026-03-06 00:00' },
    { id: '7', sportId: '1', sport: 'Football', teamId: '3', teamName: 'U18', date: '2026-03-06' },
  ],
  [
    { team: 'U14 Owls', team_id: 7, primary_players: [{ id: 101, player: { id: 2014 } }, 2015] },
    { teamId: '7', teamName: 'U14 Owls', primaryIds: ['2014', '2015'] },
  ],
  [
    { sport: { name: 'Judo' }, team_score: 0 },
    { sportId: '', sport: 'Judo', teamScore: 0, hasScore: true },
  ],
  [
    { team_score: '2', duration: '1.50' },
    { teamScore: null, hasScore: false, durationHours: 1.5 },
  ],
  [
    { formatted_time: '6:30 PM', time: '18:30:00' },
    { shownTime: '6:30 PM', startTime: '18:30' },
  ],
  [{ formatted_time: '6:30 PM' }, { shownTime: '6:30 PM', startTime: '18:30' }],
  [{ formatted_time: '12:15 a.m.' }, { startTime: '00:15' }],
  [{ start_time: '9:5' }, { shownTime: '09:05', startTime: '09:05' }],
  [{ time: '25:00' }, { startTime: '' }],
])('match %#', (row, expected) => {
  // The position 4 shows up as the id just where the row brings none, as in the first case.
  expect(toMatch(row, 4)).toMatchObject(expected);
});

// The comparison is strict, so a match that starts at this very minute is no longer to come. An
// empty time counts as 23:59, which keeps today's match and drops yesterday's; 30 February fails
// to parse and gives false.
test.each([
  ['2026-03-06', '18:00', true],
  ['2026-03-06', '17:30', false],
  ['2026-03-06', '', true],
  ['2026-03-05', '', false],
  ['2026-02-30', '', false],
  ['', '18:00', false],
])('at half past five, %s %s is still to come: %s', (date, startTime, expected) => {
  expect(isUpcoming({ date, startTime }, new Date('2026-03-06T17:30:00'))).toBe(expected);
});

test('a line-up is two lists, or one in which each row says who sits on the bench', () => {
  // The empty bench row is not dropped, and the unknown type "x" does not override the bench it
  // was found on.
  const both = { starters: [{ player: 1 }], bench: [{}, { id: 5, type: 'x' }] };
  const rolesOf = (players: ReturnType<typeof toLineup>) => players.map(({ id, role }) => [id, role]);
  expect(rolesOf(toLineup(both))).toEqual([
    ['1', 'primary'],
    ['1', 'substitute'],
    ['5', 'substitute'],
  ]);
  // The id inside player wins over the row's own: 2014, not 101.
  expect(rolesOf(toLineup({ bench: [{ id: 101, player: { id: 2014 } }] }))).toEqual([['2014', 'substitute']]);
  // In a single list a row that says nothing starts, and the role "sub" outweighs is_starter.
  const rows = [{ id: 1 }, { id: 2, status: 'Substitute' }, { id: 3, is_starter: true, role: 'sub' }];
  expect(rolesOf(toLineup({ lineup: rows }))).toEqual([
    ['1', 'primary'],
    ['2', 'substitute'],
    ['3', 'substitute'],
  ]);
  // In the pool, unlike in a line-up, a row without a mark has no role at all.
  expect(rolesOf(toLineupPool([{ id: 1 }, { id: 2, is_primary: true }]))).toEqual([
    ['1', null],
    ['2', 'primary'],
  ]);
});

// Both the status and the code must match; either one alone leaves the plain ApiError.
test.each([
  [400, 'LINEUP_REMOVE_HAS_STATS', 'LineupRemoveHasStatsError'],
  [409, 'LINEUP_REMOVE_HAS_STATS', 'ApiError'],
  [400, 'OTHER', 'ApiError'],
])('a refusal with %s and %s is a %s', (status, code, name) => {
  const body = { data: { code, players: [{ player: 4 }] } };
  expect(asRemoveStatsError(new ApiError('', status, body))).toMatchObject({ name });
});

test('a minute that is no number goes back as it came', () => {
  // Number("45+2") is NaN, so toCard leaves minute empty and keeps the text in written.
  const { yellowCards } = toMatchScore({ yellow_cards: [{ id: 1, player: 4, minute: '45+2' }] });
  const minutes = (changes: object) =>
    buildScoreBody({ yellowCards: yellowCards.map((card) => ({ ...card, ...changes })) }).yellow_cards;
  expect(minutes({})).toMatchObject([{ minute: '45+2' }]);
  expect(minutes({ minute: '47' })).toMatchObject([{ minute: 47 }]);
});

// Each row is id, player and, for cards, minute. Just a server row below a matching new one is
// dropped, so new rows survive even beside each other. An empty minute and "0" both become 0 and
// therefore match.
test.each([
  [
    'whom a colleague has entered, too',
    [
      ['new-1', '5'],
      ['7', '5'],
      ['8', '6'],
    ],
    ['new-1', '8'],
  ],
  [
    'the second goal of somebody who was there already',
    [
      ['7', '5'],
      ['new-1', '5'],
    ],
    ['7', 'new-1'],
  ],
  [
    'two of one’s own',
    [
      ['new-1', '5'],
      ['new-2', '5'],
      ['7', '5'],
    ],
    ['new-1', 'new-2'],
  ],
  [
    'a card of another minute',
    [
      ['new-1', '5', '75'],
      ['7', '5', '30'],
    ],
    ['new-1', '7'],
  ],
  [
    'a card whose minute nobody has entered',
    [
      ['new-1', '5', ''],
      ['7', '5', '0'],
    ],
    ['new-1'],
  ],
])('a row that was added here: %s', (_what, rows, shown) => {
  const entered = rows.map(([id = '', playerId = '', minute]) => ({ id, playerId, minute }));
  expect(onceEach(entered).map(({ id }) => id)).toEqual(shown);
});

// In the first case all rows make 4, those kept 1 and one's own 1, so 2 were missed and 1 + 2 = 3
// is sent. In the second, 5 - 3 - 3 is below zero and adds nothing.
test.each([
  ['has seen more', { 'new-1': 1, theirs: 3 }, [3]],
  ['has missed one', { 'new-1': 3, theirs: 2 }, [3]],
  ['has added them up', { 'new-1': 1, 'new-2': 1, theirs: 2 }, [1, 1]],
  ['has entered others before', { theirs: 2, 'new-1': 1 }, [2, 1]],
])('a player’s goals, of which a colleague %s', (_what, rows, sent) => {
  // Object.entries keeps insertion order for these keys; a key such as "7" would be moved to the
  // front and change the case.
  const scorers = Object.entries(rows).map(([id, goals]) => ({
    id,
    playerId: '5',
    goals: `${goals}`,
    assists: '',
  }));
  expect(buildScoreBody({ scorers }).scorers).toMatchObject(sent.map((goals) => ({ goals, assists: 0 })));
});

test('odd scores and competitions', () => {
  // The substitute lacks participated: true and is left out, and the scorer without an id is named
  // after its position.
  const score = { team_score: null, scorers: [{ player_id: 4 }], participated_substitutes: [{ player: 1 }] };
  expect(toMatchScore({ data: score, message: '' })).toEqual({
    teamScore: '',
    opponentScore: '',
    scorers: [{ id: 'unnumbered-0', playerId: '4', goals: '0', assists: '0' }],
    yellowCards: [],
    redCards: [],
    participatedIds: [],
  });
  expect(toCompetitions([{ id: 1, name: 'Cup', team_ids: [3, '', '4'] }, { name: 'x' }])).toEqual([
    { id: '1', name: 'Cup', teamIds: ['3', '4'] },
  ]);
});
