import { toMatch } from '../records/match';
import {
  atPlace,
  fieldsFor,
  fieldsOf,
  inCompetition,
  isComplete,
  ofSport,
  toMatchInput,
} from './matchFields';
import type { MatchFields } from './matchFields';

const stored = toMatch(
  {
    id: 7,
    sport: { id: 1, name: 'Football' },
    team: { id: 3, name: 'U16' },
    opponent: 5,
    type: 'Home',
    league: 11,
    location_type: 'Internal',
    court: 2,
    court_name: 'Pitch 2',
    date: '2026-03-06',
    time: '22:30',
    duration: '2.00',
  },
  0,
);
const fields = fieldsOf(stored);
const edit = (changes: Partial<MatchFields>, start = fields) => ({
  isNew: false,
  start,
  values: { ...start, ...changes },
});

test.each<[string, Partial<MatchFields>, object | null]>([
  [
    'left alone',
    {},
    {
      sportId: '1',
      teamId: '3',
      opponentId: '5',
      leagueId: '11',
      championshipId: '',
      courtId: '2',
      venue: '',
      durationHours: '2.00',
    },
  ],
  ['with other times', { startTime: '18:00', endTime: '19:30' }, { durationHours: '1.50' }],
  ['that begins earlier', { startTime: '22:00' }, { durationHours: '1.98' }],
  ['that ends before it begins', { endTime: '22:30' }, null],
  ['without an end', { endTime: '' }, null],
  ['without a rival', { opponentId: '' }, null],
  ['in no league', { leagueId: null }, { leagueId: '' }],
  ['in a league that isn’t chosen yet', { leagueId: '' }, null],
  ['elsewhere', { ...atPlace(fields, 'External'), venue: ' North ' }, { courtId: '', venue: 'North' }],
  ['elsewhere, nobody knows where', atPlace(fields, 'External'), null],
  ['of another sport', ofSport(fields, '2'), null],
  ['of one athlete', { individual: true, playerId: '9' }, { teamId: '', playerId: '9' }],
])('a match %s', (_how, changes, expected) => {
  const changed = edit(changes);
  expect(isComplete(changed)).toBe(expected !== null);
  if (expected) expect(toMatchInput(changed.values)).toMatchObject(expected);
});

test('a match that has never had a time needs one only with another end', () => {
  const timeless = fieldsOf({ ...stored, startTime: '' });
  expect(isComplete(edit({ type: 'Away' }, timeless))).toBe(true);
  expect(isComplete(edit({ endTime: '20:00' }, timeless))).toBe(false);
});

test('a match without a court needs one in another sport', () => {
  const courtless = fieldsOf({ ...stored, courtId: '' });
  const sides = { teamId: '9', opponentId: '8', leagueId: null };
  expect(isComplete(edit(sides, courtless))).toBe(true);
  expect(isComplete(edit({ ...sides, sportId: '2' }, courtless))).toBe(false);
});

test('back in the club a match is on its court, unless its sport has changed', () => {
  const away = { ...fields, ...atPlace(fields, 'External') };
  expect(atPlace(away, 'Internal')).toMatchObject({ courtId: '2', venue: '' });
  expect(atPlace({ ...away, sportId: '2' }, 'Internal')).toMatchObject({ courtId: '' });
});

test('a competition has its own sport, and may keep a team out', () => {
  const cup = { kind: 'championship', id: '4', name: 'Cup', sportId: '2', sportName: 'Judo' } as const;
  expect(fieldsFor(cup)).toMatchObject({ sportId: '2', leagueId: null, championshipId: '4' });
  const youth = { id: '4', name: 'Youth', teamIds: ['8'] };
  expect(inCompetition(fields, youth)).toEqual({ teamId: '' });
  expect(inCompetition(fields, { ...youth, teamIds: [] })).toEqual({});
});
