import { toCourt } from '@/data/courts/records';

import { areHours, courtChanges, fieldsOf, isComplete } from './courtFields';
import type { CourtFields } from './courtFields';

const court = toCourt(
  {
    id: 7,
    name: 'Track',
    branch: { id: 2, name: 'Sea' },
    sport: [{ id: 13, name: 'Athletics' }],
    available_from: '00:00:00',
    available_to: '00:00:00',
    max_reservations_per_slot: 0,
    opening_hours: [{ day_of_week: 4, available_from: '08:30:00', available_to: '12:00:00' }],
  },
  0,
);

const edit = (changes: Partial<CourtFields>, stored = court) => {
  const start = fieldsOf(stored);
  return { isNew: false, start, values: { ...start, ...changes } };
};

test.each([
  [{}, {}],
  [{ name: ' Old track ' }, { name: 'Old track' }],
  [
    { maxPerSlot: '4', capacity: '30' },
    { maxReservationsPerSlot: 4, capacity: 30 },
  ],
  [{ dayOverrides: [] }, { dayOverrides: [] }],
  [
    { dayOverrides: [], nextDay: { day: '6', from: '20:00', to: '02:00' } },
    { dayOverrides: [{ dayOfWeek: 6, from: '20:00:00', to: '02:00:00' }] },
  ],
  // A colleague has entered the same weekday meanwhile.
  [
    { dayOverrides: [{ dayOfWeek: 4, from: '10:00', to: '12:00' }, ...court.dayOverrides] },
    { dayOverrides: [{ dayOfWeek: 4, from: '10:00:00', to: '12:00:00' }] },
  ],
  // A weekday that is stored already, though the answer got lost.
  [{ nextDay: { day: '4', from: '08:30', to: '12:00' } }, {}],
])('a court that never closes can be saved; of %j it sends %j', (entries, sent) => {
  expect(isComplete(edit(entries))).toBe(true);
  expect(courtChanges(edit(entries))).toEqual(sent);
});

test('a court that has never had hours gets both or none', () => {
  const hourless = { ...court, openingTime: '', closingTime: '' };
  expect(isComplete(edit({}, hourless))).toBe(true);
  expect(isComplete(edit({ opens: '08:00' }, hourless))).toBe(false);
  const both = edit({ opens: '08:00', closes: '22:00' }, hourless);
  expect(courtChanges(both)).toEqual({ availableFrom: '08:00:00', availableTo: '22:00:00' });
});

test.each([
  { day: '6', from: '20:00', to: '' },
  { day: '', from: '20:00', to: '22:00' },
])('a weekday that is half entered is asked for: %j', (nextDay) => {
  expect(isComplete(edit({ nextDay }))).toBe(false);
});

test.each([
  ['22:00', '06:00', true],
  ['08:00', '08:00', false],
  ['00:00', '00:00', true],
  ['08:00', '', false],
])('open from %s to %s: %s', (opens, closes, possible) => {
  expect(areHours(opens, closes)).toBe(possible);
});
