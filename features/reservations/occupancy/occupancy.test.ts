import { toCourt } from '@/data/courts/records';

import { toReservation } from '../records';
import { bookingsOf } from './bookings';
import { minutesToHhmm, passedMinutes } from './clock';
import { courtHours, dayLoad } from './courtHours';
import { freeGaps } from './freeGaps';

const FRIDAY = '2026-03-06';
const THURSDAY = '2026-03-05';
const SATURDAY = '2026-03-07';

const court = (hours: string, places = 1, friday = '') => {
  const [from, to] = hours.split('-');
  const [opens, closes] = friday.split('-');
  return toCourt(
    {
      id: 7,
      available_from: from,
      available_to: to,
      max_reservations_per_slot: places,
      opening_hours: friday ? [{ day_of_week: 4, available_from: opens, available_to: closes }] : [],
    },
    0,
  );
};

/** "10:00-11:30", or "21:00+1.5" for one without an end. */
const booked = (time: string, date = FRIDAY, more = {}) => {
  const [from_hour, to_hour] = time.split(/[-+]/);
  const end = time.includes('+') ? { duration_hours: Number(to_hour) } : { to_hour };
  return toReservation({ court: 7, date, from_hour, ...end, ...more }, 0);
};

const gapsOf = (...day: Parameters<typeof freeGaps>) =>
  freeGaps(...day)
    .map(({ startMin, endMin, minLeft }) => `${minutesToHhmm(startMin)}-${minutesToHhmm(endMin)} ${minLeft}`)
    .join(', ');
const fullHours = (...day: Parameters<typeof courtHours>) =>
  courtHours(...day)
    .filter(({ left }) => left === 0)
    .map(({ hourMin }) => (hourMin / 60) % 24)
    .join(' ');

const usual = court('08:00-22:00');
const night = court('20:00-02:00');
const always = court('00:00-00:00');

test.each([
  ['a free day', usual, [], '08:00-22:00 1', ''],
  [
    'hours without their zero',
    court('8:00:00-22:00:00'),
    [booked('9:00:00-10:00:00')],
    '08:00-09:00 1, 10:00-22:00 1',
    '9',
  ],
  ['an hour that is partly taken', usual, [booked('10:00-11:30')], '08:00-10:00 1, 11:30-22:00 1', '10 11'],
  [
    'neighbours',
    usual,
    [booked('10:00-11:00'), booked('11:00-12:00')],
    '08:00-10:00 1, 12:00-22:00 1',
    '10 11',
  ],
  ['what begins before the court opens', usual, [booked('07:00-09:00')], '09:00-22:00 1', '8'],
  ['what ends after it closes', usual, [booked('21:00-23:00')], '08:00-21:00 1', '21'],
  ['one without an end', usual, [booked('09:00+1.5')], '08:00-09:00 1, 10:30-22:00 1', '9 10'],
  ['one without an end or a length', usual, [booked('09:00+0')], '08:00-09:00 1, 10:00-22:00 1', '9'],
  ['one without a start', usual, [booked('-10:00')], '08:00-22:00 1', ''],
  ['a cancelled one', usual, [booked('10:00-11:00', FRIDAY, { status: 'Cancelled' })], '08:00-22:00 1', ''],
  ['another court', usual, [booked('10:00-11:00', FRIDAY, { court: 8 })], '08:00-22:00 1', ''],
  ['a night', night, [booked('01:00-02:00'), booked('21:00+0')], '20:00-21:00 1, 22:00-01:00 1', '21 1'],
  ['a night, from the evening on', night, [booked('23:30-00:30')], '20:00-23:30 1, 00:30-02:00 1', '23 0'],
  ['a night that was begun too early', night, [booked('19:00-21:00')], '21:00-02:00 1', '20'],
  ['the night before', night, [booked('01:00-02:00', THURSDAY)], '20:00-02:00 1', ''],
  ['all day, from the day before', always, [booked('23:00-01:30', THURSDAY)], '01:30-00:00 1', '0 1'],
  ['all day, into the next one', always, [booked('23:00-01:30')], '00:00-23:00 1', '23'],
  ['all day, taken all day', always, [booked('00:00-00:00')], '', [...Array(24).keys()].join(' ')],
  [
    'late hours that the next day has too',
    court('00:00-00:00', 1, '20:00-02:00'),
    [booked('00:30-01:00', SATURDAY)],
    '20:00-00:30 1, 01:00-02:00 1',
    '0',
  ],
  ['a weekday of its own', court('08:00-22:00', 1, '10:00-12:00'), [], '10:00-12:00 1', ''],
  ['a closed weekday', court('08:00-22:00', 1, '10:00-10:00'), [booked('10:00-11:00')], '', ''],
  ['a court without hours', court('-'), [], '08:00-22:00 1', ''],
  [
    'two places',
    court('08:00-22:00', 2),
    [booked('10:00-11:00'), booked('10:30-12:00')],
    '08:00-10:30 1, 11:00-22:00 1',
    '10',
  ],
  ['any number of places', court('08:00-22:00', 0), [booked('10:00-11:00')], '08:00-22:00 Infinity', ''],
])('%s', (_, place, reservations, gaps, full) => {
  const bookings = bookingsOf(reservations);
  expect(gapsOf(place, bookings, FRIDAY)).toBe(gaps);
  expect(fullHours(place, bookings, FRIDAY)).toBe(full);
});

test('an hour that the court shares with its closed time begins with the court', () => {
  const hours = courtHours(court('08:30-22:15'), bookingsOf([]), FRIDAY);
  expect(hours).toHaveLength(15);
  expect(hours.slice(0, 2).map(({ hourMin, startMin }) => [hourMin, startMin])).toEqual([
    [480, 510],
    [540, 540],
  ]);
});

test('a day is as full as the places that can be counted', () => {
  const bookings = bookingsOf([booked('10:00-11:00'), booked('10:30-12:00')]);
  const courts = [court('08:00-22:00', 2), court('08:00-22:00', 0)];
  expect(dayLoad(courts, bookings, FRIDAY)).toEqual({ booked: 3, capacity: 28, free: 25, pct: 11 });
  expect(dayLoad(courts.slice(1), bookings, FRIDAY)).toEqual({ booked: 0, capacity: 0, free: 0, pct: 0 });
});

test.each([
  [-1, '08:00-10:00 1, 11:00-22:00 1', '08:00-22:00 1'],
  [12, '12:00-22:00 1', '12:00-22:00 2'],
  [22, '', ''],
])('free times begin where the day has come to, with the places of then: %d', (hour, alone, shared) => {
  const bookings = bookingsOf([booked('10:00-11:00')]);
  expect(gapsOf(usual, bookings, FRIDAY, hour * 60)).toBe(alone);
  expect(gapsOf(court('08:00-22:00', 2), bookings, FRIDAY, hour * 60)).toBe(shared);
});

test.each([
  ['the hour that is running is not over', FRIDAY, 15 * 60],
  ['nor is the night of the day before', THURSDAY, (24 + 15) * 60],
  ['of a day to come nothing is', SATURDAY, (15 - 24) * 60],
])('%s', (_what, day, passed) => {
  expect(passedMinutes(day, new Date(`${FRIDAY}T15:20`))).toBe(passed);
});
