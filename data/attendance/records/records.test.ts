import { inOneLine } from '@/i18n/inOneLine';
import { plain } from '@/i18n/testing';

import { toInsights, toQuickInsights } from './insights';
import { labelFor } from './labelFor';
import { withMarks } from './marks';
import { toAvailableSession, toTeamCalendar, withoutSessions } from './sessions';
import { toAttendanceSheet } from './sheet';
import { toTeamPlayersAttendance } from './teamMarks';

const MARCH = { year: 2025, month: 3 };

test('figures are read under any of their names', () => {
  expect(toQuickInsights({ rate: '82.5', top_sport: { title: 'Judo', pct: 90 }, best_team: {} })).toEqual({
    overallRate: 82.5,
    overallLabel: '',
    bestSport: { name: 'Judo', rate: 90 },
    bestTeam: null,
  });
  const { bySport, teamRankings } = toInsights({ by_sport: [{ present_pct: 130 }, {}], teams: [{}, {}] });
  expect(bySport.map(({ sport, absentPct }) => [sport, absentPct])).toEqual([
    ['—', 0],
    ['—', 100],
  ]);
  expect(teamRankings.map(({ rank }) => rank)).toEqual([1, 2]);
});

test('a calendar of days dates its sessions and lists each day once', () => {
  const calendar = toTeamCalendar({
    dates: ['2025-03-01T00:00', '2025-03-05', 7],
    days: [
      { day: '2025-03-05 17:00', sessions: [{ id: 4, from_hour: '17:00:00' }, { id: 4 }] },
      { date: '2025-03-06', trainings: [{ date: '2025-03-07T08:00:00Z', type: 'Recovery' }] },
    ],
  });
  expect(calendar.dates).toEqual(['2025-03-01', '2025-03-05', '2025-03-07']);
  expect(calendar.sessions.map(({ key, startTime, type }) => [key, startTime, type])).toEqual([
    ['4#2025-03-05#0', '17:00', 'Training'],
    ['4#2025-03-05#1', '', 'Training'],
    ['noid#2025-03-07#2', '', 'Recovery'],
  ]);
});

test.each([
  [{ start: '16:00:00', end: '17:30:00' }, '16:00 – 17:30'],
  [{ start: '16:00' }, '16:00'],
  [{}, 'Session 3'],
])('the session %j is called %s', (row, label) => {
  const session = toAvailableSession(row, 2);
  expect([session.id, session.label]).toEqual(['2', label]);
});

test('the sessions of a day share its column, and the first mark counts', () => {
  const sheet = toAttendanceSheet(
    {
      columns: [
        { key: 'a', date: '2025-03-05', label: 'Morning', session_start: '08:00' },
        { key: 'b', date: '2025-03-05', label: 'Wednesday' },
        '2025-03-06',
        {},
      ],
      rows: [
        { player: { name: 'Mona' }, cells: { a: { status: '', id: 1 }, b: { status: 'absent', id: 2 } } },
      ],
    },
    MARCH,
  );
  expect(sheet.days).toEqual([
    { iso: '2025-03-05', label: 'Wednesday' },
    { iso: '2025-03-06', label: '06 Mar · Thu' },
  ]);
  expect(sheet.players).toEqual([
    { id: '0', name: 'Mona', marks: { '2025-03-05': { status: 'A', recordId: '2', sessionId: '' } } },
  ]);
});

test('without columns every day of the month has one', () => {
  const { days } = toAttendanceSheet(null, MARCH);
  expect(days).toHaveLength(31);
  expect([days[0]?.label, days[30]?.label]).toEqual(['01 Mar · Sat', '31 Mar · Mon']);
});

test('all the words for a mark', () => {
  const words = [true, 'Present', '1', 'absent', 0, false, 'late', '—', 'None', null];
  const attendance = words.map((status, day) => ({ date: `2025-03-0${day}`, status }));
  const [player] = toAttendanceSheet({ rows: [{ attendance }] }, MARCH).players;
  expect(Object.values(player?.marks ?? {}).map(({ status }) => status)).toEqual([...'PPPAAAL', '', '', '']);
});

test('a changed mark leaves the other rows as they are', () => {
  const cells = { '2025-03-05': { status: 'present', id: 1 } };
  const sheet = toAttendanceSheet({ dates: ['2025-03-05'], rows: [{ cells }, { cells: {} }] }, MARCH);
  const changed = withMarks(sheet, new Map([['1', '']]));
  expect(changed.players[0]?.marks['2025-03-05']?.status).toBe('');
  expect(changed.players[1]).toBe(sheet.players[1]);
});

test('a team’s marks are sorted by player, session by session', () => {
  const present = { player_id: 7, player_name: 'Mona', attendance_id: 1, status: 'Attended' };
  const { sessions, players } = toTeamPlayersAttendance({
    dates: [
      { date: '2025-03-05', sessions: [{ from_hour: '17:00:00', to_hour: '18:30:00', players: [present] }] },
      {
        date: '2025-03-06',
        sessions: [{ key: 'x', players: [{ ...present, attendance_id: 2, status: '' }, {}] }],
      },
    ],
  });
  expect(sessions.map(({ key, label }) => [key, plain(label)])).toEqual([
    ['2025-03-05_17:00_18:30', plain(inOneLine(['5 Mar 2025', '17:00–\u206018:30']))],
    ['x', plain(inOneLine(['6 Mar 2025']))],
  ]);
  expect(players.map(({ id, records }) => [id, records.map(({ status }) => status).join('')])).toEqual([
    ['7', 'PA'],
    ['1', 'A'],
  ]);
});

test('a deleted session takes its day along, unless something else is on it', () => {
  const dates_with_sessions = ['2025-03-01', '2025-03-05', '2025-03-06'];
  const sessions = ['05', '05', '06'].map((day, id) => ({ id: id + 1, date: `2025-03-${day}` }));
  const calendar = toTeamCalendar({ dates_with_sessions, sessions });
  expect(withoutSessions(calendar, ['1', '3']).dates).toEqual(['2025-03-01', '2025-03-05']);
});

test('a heading that is no date stays as it is', () => {
  expect(labelFor('Week 1')).toBe('Week 1');
});
