import { inOneLine, said } from '@/i18n/inOneLine';
import { isFromRight } from '@/i18n/isolate';

import { directionOf, inOrderOf } from './textDirection';

const [toTheLeft, toTheRight] = ['\u200F', '\u200E'];

it.each([
  ['Omar Adel', undefined],
  ['عمر عادل', undefined],
  ['Omar · تحت 14', toTheRight],
  ['أضف تمارين HIIT.', toTheLeft],
  [['محمد', ' trains at 5'], toTheLeft],
  ['Ali Zaki ضد وليد فاروق', toTheRight],
  ['وليد ضد Ali', toTheRight],
  ['النسور ضد Old Town S.C.', toTheRight],
  ['النسور × Old Town', toTheRight],
  ['تمرين Squat 4 × 10', toTheLeft],
  ['نلعب مع U14 vs Red Star. احضروا', toTheLeft],
  ['٣ HIIT sessions، ٥ minutes', undefined],
  ['تذكير: مباراة U14 vs Old Town SC يوم الجمعة الساعة 10:00 ص. برجاء الحضور', toTheLeft],
  ['سلمى is injured', toTheLeft],
  [said('سلمى is injured'), toTheRight],
  [inOneLine(['Omar Adel', 'Active']), toTheRight],
  // A phone would begin it at the left.
  [inOneLine(['عمر عادل', 'نشط']), toTheLeft],
])('a phone is told how to read %s', (words, mark) => {
  expect(directionOf(words).mark).toBe(mark);
});

it.each([
  [inOneLine(['18:30', 'Football U16']), true],
  ['U18 vs Red Star', false],
])('among Arabic “%s” runs from the right: %s', (words, fromRight) => {
  expect(isFromRight(words, true)).toBe(fromRight);
});

it('each paragraph begins on the same side, and keeps its own direction', () => {
  const { text } = directionOf('أضف HIIT.\n\nWorks with محمد.');
  expect(text).toBe('\u200E\u2068أضف HIIT.\u2069\n\n\u200E\u2068Works with محمد.\u2069');
});

it.each([
  ['U18 vs Red Star', '\u20662–1\u2069'],
  ['النسور ضد الصقور', '\u2067\u202C2–1\u2069'],
])('the result of “%s” follows its sides', (title, result) => {
  expect(inOrderOf(title, '2–1')).toBe(result);
});

it('a line within a line keeps the direction of the whole', () => {
  expect(inOneLine(['Hall 3', inOneLine(['24 ديسمبر', '9:00 ص'])])).toBe(
    inOneLine(['Hall 3', '24 ديسمبر', '9:00 ص']),
  );
});
