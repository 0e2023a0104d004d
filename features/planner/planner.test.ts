import { plannerEvent } from '@/data/calendar/events';
import { colors } from '@/theme';

import { daysInView, joined, listed, withCompetitions } from './calendar/choice';
import { paletteColor } from './eventColor';

test.each([
  ['abc', 'brandInk'],
  ['Camp', 'blueDeep'],
  // Its sum is below zero.
  ['League', 'gold'],
  ['x', 'gold'],
] as const)('%s is always %s', (text, color) => {
  expect(paletteColor(text)).toBe(colors[color]);
});

test('competitions within a week of the month are carried in, but not for one coach', () => {
  const ending = (endDate: string) => ({
    id: endDate,
    type: 'Championship',
    name: endDate,
    startDate: '2026-02-01',
    endDate,
    fromHour: '',
    toHour: '',
    location: '',
    category: '',
    status: 'SCHEDULED',
    sportName: 'Judo',
  });
  const rows = [ending('2026-02-22'), ending('2026-02-21')];
  const march = { month: 3, year: 2026 };
  const titles = (coachId: string | null) =>
    withCompetitions([], rows, { ...march, coachId }).map(({ title }) => title);
  expect(titles(null)).toEqual(['2026-02-22']);
  expect(titles('7')).toEqual([]);
});

test('a day lists what reaches it: first what has no hour, then by the clock', () => {
  const events = [
    plannerEvent({ id: 'late', date: '2026-03-04', startTime: '18:00' }),
    plannerEvent({ id: 'early', date: '2026-03-04', startTime: '09:00' }),
    plannerEvent({ id: 'all day', date: '2026-03-04' }),
    plannerEvent({ id: 'camp', date: '2026-03-02', endDate: '2026-03-05' }),
    plannerEvent({ id: 'over', date: '2026-03-03' }),
  ];
  expect(listed(events, ['2026-03-04']).map(({ id }) => id)).toEqual(['camp', 'all day', 'early', 'late']);
});

test.each([
  ['month', null, ['cup', 'match']],
  ['week', null, ['match', 'tour']],
  ['week', '2026-03-31', ['match']],
] as const)('a %s with the chosen day %s lists what it shows', (view, day, expected) => {
  const events = [
    plannerEvent({ id: 'league', date: '2026-02-10', endDate: '2026-02-25' }),
    plannerEvent({ id: 'cup', date: '2026-02-27', endDate: '2026-03-01' }),
    plannerEvent({ id: 'match', date: '2026-03-31', endDate: '2026-04-01' }),
    plannerEvent({ id: 'tour', date: '2026-04-03' }),
  ];
  const days = daysInView({ month: 3, year: 2026, day }, view, '2026-03-30');
  expect(listed(events, days).map(({ id }) => id)).toEqual(expected);
});

test('two months that meet in a week have each event once, with an id of its own', () => {
  const camp = plannerEvent({ id: '7', title: 'Camp', date: '2026-03-31', endDate: '2026-04-02' });
  const match = plannerEvent({ id: '0', title: 'Match', date: '2026-03-03' });
  const training = plannerEvent({ id: '0', title: 'Training', date: '2026-04-02' });
  const both = joined([match, camp], [training, camp]);
  expect(both.map(({ title }) => title)).toEqual(['Match', 'Camp', 'Training']);
  expect(new Set(both.map(({ id }) => id)).size).toBe(3);
});
