import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getCrmRecord } from './desk/pages';
import { movedTo, saveEvent } from './events/hooks';
import { CRM_EVENTS, toCrmEvent } from './events/records';
import { saveFacility } from './facilities/hooks';
import { CRM_FACILITIES } from './facilities/records';

const { club, sentBy } = testInClub(startClub);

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
    const [[, body] = []] = await sentBy(() => saveEvent({ ...texts, ...times }));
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

test('what is emptied is sent, what the app doesn’t know stays as it is stored', async () => {
  const event = { ...(await getCrmRecord(CRM_EVENTS, '1')), fee: 75 };
  const [[, change] = []] = await sentBy(() => saveEvent({ ...event, capacity: '', fee: '', stored: event }));
  expect(change).toMatchObject({ capacity: 0, ticket_price: 0 });
  expect(change).not.toHaveProperty('event_type_id');
  expect(change).not.toHaveProperty('from_datetime');

  const odd = {
    id: 1,
    name: 'Arena',
    type: 'Ice Rink',
    sport: { id: 3, name: 'Hockey' },
    member_price: '100.50',
  };
  club().twist('GET /crm/facilities/1/', { status: 200, body: odd, times: 1 });
  const facility = await getCrmRecord(CRM_FACILITIES, '1');
  const entries = { ...facility, capacity: '', hourlyRate: String(facility.hourlyRate), stored: facility };
  expect((await sentBy(() => saveFacility(entries)))[0]?.[1]).toEqual({});
});
