/*
 * Runs one answer through toAvailability and offeredAt for two days, to show that the clock closes
 * only the hours of the day in question.
 */
import { offeredAt, toAvailability } from './availability';

test('of today’s hours those that have ended can’t be had any more', () => {
  const hours = [
    { from: '09:00:00', to: '10:00:00' },
    { from: '10:00:00', to: '11:00:00' },
    { from: '23:00:00', to: '00:00:00' },
  ];
  const offer = toAvailability({
    courts: [{ id: 1, slots: hours }],
    slots: hours.map((hour) => ({ ...hour, remaining: 2 })),
  });
  // At ten sharp the first hour is over already, because its end may equal the moment.
  const now = new Date('2026-03-05T10:00');
  const statesOn = (day: string) => {
    const { courts, slots } = offeredAt(now, day, offer);
    return [courts[0]?.slots.map(({ state }) => state), slots.map(({ isOver }) => isOver)];
  };
  expect(statesOn('2026-03-05')).toEqual([
    ['closed', 'free', 'free'],
    [true, false, false],
  ]);
  expect(statesOn('2026-03-06')[1]).toEqual([false, false, false]);
});
