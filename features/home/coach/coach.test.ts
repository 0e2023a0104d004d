import { toneOf } from './dayTone';
import { mergeSessions } from './sessions';
import { toCoachLanding } from './records';

test('an answer without anything is a month without anything', () => {
  expect(toCoachLanding(null)).toMatchObject({
    periodLabel: '',
    profile: { id: '', name: '—', iconUrl: null },
    calendar: { days: [], today: [] },
    trainingReview: { overallAttendancePercentage: null },
    aiPlans: { nutrition: { label: 'Nutrition', playersCount: 0, overallPercentage: null } },
    injuryRecordsCount: 0,
    teams: [],
  });
});

test('figures may be texts, truth values may not', () => {
  const landing = toCoachLanding({
    calendar: { calendar_days: [{ date: '2026-03-05', has_session: 'true', attended_count: '12' }] },
    priority_alerts: [{ message: 'Late', coach_name: 'Omar' }],
    team_performance: [{ id: 4, avg_score: ' 85 % ', weaknesses: [{ name: 'Passing' }] }],
  });
  expect(landing.calendar.days[0]).toMatchObject({ hasSession: false, attendedCount: 12, status: 'none' });
  expect(landing.priorityAlerts[0]).toEqual({ message: 'Late', severity: 'info', teamName: 'Omar' });
  expect(landing.teamPerformance[0]).toMatchObject({
    id: '4',
    avgScore: 85,
    attendancePercentage: null,
    weaknesses: [{ name: 'Passing', percentage: null }],
  });
});

test('the sessions of all teams stand in the order of the day', () => {
  const session = (startTime: string) => ({
    id: '1',
    date: '2026-03-05',
    startTime,
    endTime: '',
    type: 'Training',
    key: 'a',
  });
  const teams = ['4', '5', '6'].map((id) => ({ id, name: `Team ${id}` }));
  const calendars = [
    { dates: [], sessions: [session('17:30')] },
    undefined,
    { dates: [], sessions: [session('09:00'), session('')] },
  ];
  expect(mergeSessions(teams, calendars).map(({ key, startTime }) => [key, startTime])).toEqual([
    ['6#a', ''],
    ['6#a', '09:00'],
    ['4#a', '17:30'],
  ]);
});

test.each([
  ['a session with an absentee', { hasSession: true, attendedCount: 9, absentCount: 1 }, 'danger'],
  ['a full one', { hasSession: true, attendedCount: 10 }, 'good'],
  ['one to come', { hasSession: true, status: 'upcoming' }, 'upcoming'],
  ['a free day to come', { status: 'upcoming' }, 'upcoming'],
  ['a free one', {}, 'neutral'],
])('the colour of a day tells %s', (_, day, tone) => {
  const free = { date: '', day: 1, status: 'none', isToday: false, hasSession: false, totalPlayers: 0 };
  expect(toneOf({ ...free, attendedCount: 0, absentCount: 0, ...day })).toBe(tone);
});
