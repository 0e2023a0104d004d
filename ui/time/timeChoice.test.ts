/*
 * Checks where the picker opens, which times it offers and what a tap selects. The helpers turn
 * results back into 24-hour text, so that the cases read as plain times.
 */
import { from12Hour, to12Hour } from '@/core/dates/timeValues';
import type { Time12 } from '@/core/dates/timeValues';

import { nearestAllowed, startTime, timeChoice, timesUntil } from './timeChoice';

const at = (time: string): Time12 => to12Hour(time) ?? { hour: 0, minute: 0, period: 'AM' };
const opensAt = (value: string, allowed?: string[]) => from12Hour(startTime(value, allowed));
const tapGives = (time: string, allowed?: string[]) =>
  from12Hour(nearestAllowed(at(time), timeChoice(allowed)));

describe('opening', () => {
  afterEach(() => jest.useRealTimers());

  // 14:52 is nearer to 14:45 and 14:53 to 15:00, but 23:55 stays at 23:45 instead of rolling over
  // to midnight.
  test.each([
    [14, 52, '14:45'],
    [14, 53, '15:00'],
    [23, 55, '23:45'],
  ])('without a value at %i:%i it stands at %s', (hours, minutes, quarter) => {
    jest.useFakeTimers({ now: new Date(2026, 2, 5, hours, minutes) });
    expect(opensAt('')).toBe(quarter);
  });

  test('it keeps a stored time that is allowed, and else takes the earliest one', () => {
    expect(opensAt('09:10')).toBe('09:15');
    expect(opensAt('09:10', ['09:15', '09:10'])).toBe('09:10');
    expect(opensAt('09:10', ['19:00', '18:00'])).toBe('18:00');
    // An empty list has no earliest time to fall back on, so the snapped value stands.
    expect(opensAt('09:10', [])).toBe('09:15');
  });
});

test('what has happened by now has happened until now', () => {
  const byNow = timesUntil('10:08');
  expect(opensAt('10:08', byNow)).toBe('10:08');
  expect(byNow.slice(-2)).toEqual(['10:00', '10:08']);
  expect(timeChoice(byNow).periods).toEqual(['AM']);
});

test('only allowed times are offered, off the quarter hour too', () => {
  // 18:10 adds minute 10 to the quarters, yet it is offered only in hours where that exact time is
  // allowed.
  const choice = timeChoice(['18:00', '18:10', '19:30']);
  expect(choice.periods).toEqual(['PM']);
  expect(choice.hours('PM')).toEqual([6, 7]);
  expect(choice.minutes(6, 'PM')).toEqual([0, 10]);
  expect(timeChoice([]).periods).toEqual([]);
});

// Nothing is allowed at 9 PM, so 21:00 moves to 20:00 and not to 09:00 in the other half. If the
// tapped half has no allowed time, the tap comes back unchanged, as 02:00 does.
test.each([
  ['19:00', ['18:00', '18:30', '19:30'], '19:30'],
  ['21:00', ['09:00', '20:00'], '20:00'],
  ['02:00', ['00:30', '01:00', '14:00'], '01:00'],
  ['02:00', ['14:00'], '02:00'],
])('tapping towards %s with %j selects %s', (tapped, allowed, selected) => {
  expect(tapGives(tapped, allowed)).toBe(selected);
});
