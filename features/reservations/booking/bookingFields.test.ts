import { toCourt } from '@/data/courts/records';

import { bookingsOf } from '../occupancy/bookings';
import { minutesToHhmm } from '../occupancy/clock';
import { courtHours } from '../occupancy/courtHours';
import { freeGaps } from '../occupancy/freeGaps';
import { toReservation } from '../records';
import { endTimes, fieldsOf, spanFrom, startTimes, toInput } from './bookingFields';
import { slotAround, slotOfGap, slotOfHour, takenIn } from './slot';

const offered = (times: number[]) => {
  const words = times.map(minutesToHhmm);
  return [...words.slice(0, 3), '…', words.at(-1)].join(' ');
};

test.each([
  ['10:05 to 12:00', 605, 720, 605, '10:05 10:15 10:30 … 11:45', '10:20 10:35 10:50 … 12:00', '11:05'],
  ['10:00 to 10:40', 600, 640, 615, '10:00 10:15 … 10:15', '10:30 10:40 … 10:40', '10:40'],
  ['ten minutes', 600, 610, 600, '10:00 … 10:00', '10:10 … 10:10', '10:10'],
  ['a night', 1320, 1560, 1410, '22:00 22:15 22:30 … 01:45', '23:45 00:00 00:15 … 02:00', '00:30'],
])('in %s a reservation finds its times', (_, startMin, endMin, start, starts, ends, end) => {
  const gap = { startMin, endMin };
  expect(offered(startTimes(gap, start))).toBe(starts);
  expect(offered(endTimes(gap, start))).toBe(ends);
  expect(minutesToHhmm(spanFrom(start, gap).endMin)).toBe(end);
});

const night = toCourt({ id: 7, available_from: '20:00', available_to: '02:00' }, 0);
const booked = (id: number, from_hour: string, more: object) =>
  toReservation({ id, court: 7, date: '2026-03-06', from_hour, ...more }, 0);

test('a stored reservation moves within the time that is free around it', () => {
  const stored = booked(1, '00:30', { duration_hours: 1.5, reservation_reason: ' Cup ' });
  const others = [booked(2, '22:00', { to_hour: '23:00' })];
  const slot = slotAround(night, [stored, ...others], stored);
  expect(slot).toMatchObject({ startMin: 1470, gap: { startMin: 1380, endMin: 1560 } });
  expect(slot && toInput(slot, fieldsOf(slot, stored))).toMatchObject({
    date: '2026-03-06',
    fromHour: '00:30',
    durationHours: 1.5,
    reservationReason: 'Cup',
  });
  expect(slotAround(night, [], booked(3, '12:00', {}))).toBeUndefined();
});

const always = toCourt({ id: 7, available_from: '00:00', available_to: '00:00' }, 0);

test('a reservation over midnight keeps its length where the court never closes', () => {
  const stored = booked(1, '23:00', { to_hour: '01:30' });
  const tomorrow = toReservation(
    { id: 2, court: 7, date: '2026-03-07', from_hour: '03:00', to_hour: '04:00' },
    0,
  );
  const slot = slotAround(always, [stored, tomorrow], stored);
  expect(slot?.gap).toMatchObject({ startMin: 0, endMin: 27 * 60 });
  expect(slot && toInput(slot, fieldsOf(slot, stored))).toMatchObject({
    fromHour: '23:00',
    durationHours: 2.5,
  });
  expect(slot?.gap && offered(startTimes(slot.gap, slot.startMin, 24 * 60))).toBe(
    '00:00 00:15 00:30 … 23:45',
  );
});

test('what is stored beyond the court’s hours isn’t cut either', () => {
  const stored = booked(1, '01:00', { to_hour: '03:00' });
  const slot = slotAround(night, [stored], stored);
  expect(slot && toInput(slot, fieldsOf(slot, stored))).toMatchObject({
    fromHour: '01:00',
    durationHours: 2,
  });
});

test('an open form tells the places that are taken by now', () => {
  const day = '2026-03-06';
  const hours = { available_from: '08:00', available_to: '22:00' };
  const shared = toCourt({ id: 7, ...hours, max_reservations_per_slot: 2 }, 0);
  const others = [1, 2].map((id) => booked(id, '10:00', { to_hour: '11:00' }));
  const gap = freeGaps(shared, new Map(), day).map((free) => slotOfGap(shared, day, free, 600));
  const hour = courtHours(shared, new Map(), day).map((free) => slotOfHour(shared, day, free));
  for (const slot of [gap[0], hour[2]]) {
    const taken = [0, 1, 2].map((count) => slot && takenIn(slot, bookingsOf(others.slice(0, count))));
    expect(taken).toEqual([0, 1, 2]);
  }
});
