import { toCourt } from '@/data/courts/records';
import '@/i18n/testing';
import { translator } from '@/i18n/translator';

import { toReservation } from '../records';
import { factsOf } from './facts';

test.each([
  ['20:00:00', '02:00:00', '01:00:00', 'Sat'],
  ['20:00:00', '02:00:00', '21:00:00', 'Fri'],
  ['00:00:00', '00:00:00', '01:00:00', 'Fri'],
])('open from %s to %s, what begins at %s is on %s', (available_from, available_to, from_hour, day) => {
  const court = toCourt({ id: 1, available_from, available_to }, 0);
  const reservation = toReservation({ id: 1, date: '2026-03-06', from_hour }, 0);
  expect(factsOf(reservation, court, translator.t)).toContainEqual(
    expect.objectContaining({ value: expect.stringMatching(`^${day}`) }),
  );
});
