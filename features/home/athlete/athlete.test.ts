import { toneOf } from './attendance';
import { toNutritionOf } from './nutrition';
import { toAthleteLanding, toParentLanding } from './records';

test('an answer without anything is a month without anything', () => {
  expect(toAthleteLanding(null)).toMatchObject({
    profile: { id: '' },
    aiInsight: null,
    attendance: { percentage: null, total: 0, calendar: [] },
    aiPlans: { nutrition: { hasPlan: false, kcalTarget: null } },
    comingUp: [],
    teams: [],
  });
});

test.each([
  [{ start_time: '17:30:00', from_datetime: '2026-03-05T09:00:00' }, '17:30'],
  [{ from_datetime: '2026-03-05T00:00:00', to_datetime: '2026-03-05T23:59:00' }, ''],
  [{ from_datetime: '2026-03-05T00:00:00', to_datetime: '2026-03-05T18:00:00' }, '00:00'],
  [{ to_datetime: '2026-03-05T18:00:00' }, ''],
])('what comes up with %j begins at "%s"', (item, time) => {
  expect(toAthleteLanding({ coming_up: [item] }).comingUp[0]?.time).toBe(time);
});

test('a child or team without an id leads nowhere', () => {
  const { children, teams } = toParentLanding({ players: [{ name: 'Adam' }], teams: [{ id: 12 }, {}] });
  expect(children).toEqual([{ id: '0', noId: true, name: 'Adam', iconUrl: null }]);
  expect(teams.map(({ id, noId }) => [id, noId])).toEqual([
    ['12', undefined],
    ['1', true],
  ]);
});

test.each([
  ['none', ['Present', 'Absent'], 'danger'],
  ['absent', ['attended', 'scheduled'], 'good'],
  ['absent', [], 'danger'],
  ['not_attended', ['Not attended'], 'danger'],
  ['none', ['scheduled'], 'upcoming'],
  ['none', [], 'neutral'],
])('a day marked "%s" with sessions marked %j is %s', (status, marks, tone) => {
  const sessions = marks.map((mark) => ({ status: mark }));
  expect(toneOf(status, sessions, sessions.length > 0)).toBe(tone);
});

test('only scanned meals of the day count, each by its first figure', () => {
  const meals = [
    { scan_meal: { calories_intake: '400', kcal: 1 } },
    { scan_meal: { calories_intake: 'much', calories: 300 } },
    { scan_meal: { calories_intake: null, kcal: 250 } },
    { scan_meal: {} },
    { calories: 900 },
  ];
  const plan = { daily_caloric_target: '2400', days: [{ date: '2026-03-05', meals }] };
  expect(toNutritionOf('2026-03-05', { plan })).toEqual({ goal: 2400, ingested: 650, unit: 'kcal' });
  expect(toNutritionOf('2026-03-06', { plan })).toMatchObject({ goal: 2400, ingested: 0 });
  expect(toNutritionOf('2026-03-05', null)).toMatchObject({ goal: null, ingested: 0 });
});
