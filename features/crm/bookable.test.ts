import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getCrmRecord } from './desk/pages';
import { sentOf } from './desk/sent';
import { eventFields, movedTo, saveEvent } from './events/hooks';
import { CRM_EVENTS, toCrmEvent } from './events/records';

const { sentBy } = testInClub(startClub);

test.each([
  ['2026-12-24', '18:30', '', '', '2026-12-24T18:30:00Z', ''],
  ['2026-12-24', '18:30', '', '21:00', '2026-12-24T21:00:00Z', '21:00'],
  ['2026-12-24', '18:30', '2026-12-26', '', '2026-12-26T23:59:00Z', ''],
  ['2026-12-24', '', '2026-12-26', '', '2026-12-26T23:59:00Z', ''],
  ['2026-12-24', '', '', '', '2026-12-24T00:00:00Z', ''],
])(
  'an event from %s %s to "%s %s" ends at %s',
  async (startDate, startTime, endDate, endTime, end, known) => {
    const times = { startDate, startTime, endDate, endTime };
    const texts = { title: 'Gala', description: '', typeId: '', location: '', capacity: '', fee: '' };
    const [[, body] = []] = await sentBy(() => saveEvent({ fields: eventFields({ ...texts, ...times }) }));
    expect(body).toMatchObject({ to_datetime: end, ticket_price: 0 });
    expect(body).not.toHaveProperty('capacity');
    expect(toCrmEvent(body, 0)).toMatchObject({ title: 'Gala', startDate, startTime, endTime: known });
  },
);

test.each([
  ['2026-12-24', '2026-12-20', '2026-12-20'],
  ['2026-12-26', '2026-12-20', '2026-12-22'],
  ['2026-12-26', '2026-12-31', '2027-01-02'],
])('an event of 24 to %s that begins on %s ends on "%s"', (endDate, startDate, end) => {
  const before = { startDate: '2026-12-24', endDate };
  for (const days of [before, movedTo('', before)]) {
    expect(movedTo(startDate, days)).toEqual({ startDate, endDate: end });
  }
});

test('numbers that are emptied are sent as none', async () => {
  const stored = await getCrmRecord(CRM_EVENTS, '1');
  const start = { ...stored, stored, capacity: '30', fee: '75' };
  const values = { ...start, capacity: '', fee: '' };
  expect(sentOf({ isNew: false, start, values }, eventFields, [])).toEqual({
    id: '1',
    fields: { capacity: 0, ticket_price: 0 },
  });
});
