import { openingSession } from './openingSession';

const at = (date: string, start = '', end = '') => ({ key: `${date} ${start}`, label: '', date, start, end });
const sessions = [
  at('2026-03-02', '16:00', '17:00'),
  at('2026-03-05', '16:00', '17:00'),
  at('2026-03-05', '18:00', '19:30'),
  at('2026-03-05', '22:00', '23:30'),
  at('2026-03-06', '02:00', '03:00'),
  at('2026-03-06', '16:00', '17:00'),
  at('2026-03-09'),
];

beforeAll(() => jest.useFakeTimers());

test.each([
  ['before the first of two', '2026-03-05', '2026-03-05T09:00', '2026-03-05 16:00'],
  ['at the one that is asked for', '2026-03-05', '2026-03-05T09:00', '2026-03-05 18:00', '18:00'],
  ['soon after the first', '2026-03-05', '2026-03-05T17:20', '2026-03-05 16:00'],
  ['shortly before the second', '2026-03-05', '2026-03-05T17:40', '2026-03-05 18:00'],
  ['after midnight at the late training', '2026-03-05', '2026-03-06T00:10', '2026-03-05 22:00'],
  ['after midnight at one that begins then', '2026-03-05', '2026-03-06T01:50', '2026-03-06 02:00'],
  ['on a day off', '2026-03-07', '2026-03-07T18:00', '2026-03-06 16:00'],
  ['before the month begins to train', '2026-03-01', '2026-03-01T18:00', '2026-03-02 16:00'],
  ['at another day than today', '2026-03-05', '2026-03-20T18:00', '2026-03-05 16:00'],
  ['in a month that is over', '2026-04-01', '2026-04-01T18:00', '2026-03-02 16:00'],
])('marking begins %s', (_name, day, now, key, asked = '') => {
  jest.setSystemTime(new Date(now));
  expect(openingSession(sessions, day, asked)?.key).toBe(key);
});
