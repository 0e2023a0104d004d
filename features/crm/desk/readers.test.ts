import { toCampaign } from '../campaigns/records';
import { toSupportOptions, toSupportTicket } from '../support/records';
import { readStatistics, stat } from './pages';
import { readDate, readFlag, readRelatedId, readStatus, readTime } from './readers';

test('figures count in whatever groups they come', () => {
  const statistics = {
    total: '12',
    by_status: { active: 3, draft: 'few' },
    a: { n: 1 },
    b: { n: 2 },
    late: null,
  };
  expect(readStatistics({ data: { statistics }, message: '' })).toEqual({
    total: 12,
    'by_status.active': 3,
    active: 3,
    'a.n': 1,
    'b.n': 2,
    n: 1,
  });
  expect([stat({ active: 0, all: 7 }, ['active', 'all']), stat({}, ['all'])]).toEqual([0, 0]);
});

test.each([
  ['2026-03-05T08:30:00Z', '2026-03-05', '08:30'],
  ['2026-03-05 18:45:10', '2026-03-05', '18:45'],
  ['2026-03-05', '2026-03-05', ''],
  ['9:15:30', '', '09:15'],
  ['soon', '', ''],
])('%j names a day and a time where it does', (at, date, time) => {
  expect([readDate({ at }, ['at']), readTime({ at }, ['at'])]).toEqual([date, time]);
});

test('what is written one way is read in all', () => {
  const codes = ['In Progress', 'in-progress', ' IN - PROGRESS '].map((status) =>
    readStatus({ status }, ['status']),
  );
  expect(new Set(codes)).toEqual(new Set(['in_progress']));
  expect([readFlag({ a: 1, b: 'Yes' }, ['a', 'b']), readFlag({ a: 1 }, ['a'], true)]).toEqual([true, true]);
  expect([{ id: null, pk: 7 }, 12, 'x', {}].map((at) => readRelatedId({ at }, ['at']))).toEqual([
    '7',
    '12',
    'x',
    '',
  ]);
  const written = {
    name_en: 'Push',
    scheduled_on: '2026-06-01',
    scheduled_at: '09:30',
    audience: 'Renewal Due',
  };
  expect(toCampaign(written, 0)).toMatchObject({
    name: 'Push',
    scheduledDate: '2026-06-01',
    scheduledTime: '09:30',
    audience: 'renewal_due',
  });
});

test('priorities are the same by code and by name', () => {
  const read = ['P1', 'critical', 'High', 'normal', 'P4', 'P5'].map((priority) =>
    toSupportTicket({ priority }, 0),
  );
  expect(read.map(({ priority }) => priority)).toEqual(['urgent', 'urgent', 'high', 'medium', 'low', 'p5']);
  const own = [{ id: 1, name: 'High' }, { id: 'P4', name: 'Can wait' }, 'Someday'];
  expect(toSupportOptions({ priorities: own }).priorities).toEqual([
    { id: 'high', name: 'High' },
    { id: 'low', name: 'Can wait' },
    { id: 'Someday', name: 'Someday' },
  ]);
});
