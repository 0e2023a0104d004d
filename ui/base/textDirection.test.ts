import { inOneLine } from '@/i18n/inOneLine';

import { directionOf } from './textDirection';

const [toTheLeft, toTheRight] = ['\u200F', '\u200E'];

it.each([
  ['Omar Adel', undefined],
  ['عمر عادل', undefined],
  ['Omar · تحت 14', toTheRight],
  [inOneLine(['Omar Adel', 'Active']), toTheRight],
  // A phone would begin it at the left.
  [inOneLine(['عمر عادل', 'نشط']), toTheLeft],
])('a phone is told how to read %s', (words, mark) => {
  expect(directionOf(words).mark).toBe(mark);
});
