/*
 * Checks how times are typed, rounded, converted between the 12-hour and 24-hour clocks, and
 * shown. Texts that are no time pass through the formatters unchanged, while parseTime answers
 * null and timeIn an empty text. Tests whose output depends on the language set it on the shared
 * translator first.
 */
import { plain } from '@/i18n/testing';

import { translator } from '@/i18n/translator';

import {
  formatSpan,
  formatTime,
  formatTime12,
  from12Hour,
  maskTime,
  parseTime,
  snapToQuarter,
  timeIn,
  to12Hour,
} from './timeValues';

test('a time is typed without its colon, and stays within the day', () => {
  // No hour starts with 9, so "9" becomes "09" at once and "9305" keeps only 09:30; hour 25 is
  // held at 23.
  const typed = ['ab', '2', '9', '25', '9305', '2575', '١٨٣٠'];
  expect(typed.map(maskTime)).toEqual(['', '2', '09', '23', '09:30', '23:55', '18:30']);
});

// 23:59 lies nearest to midnight, yet goes back to 23:45. "9:30" lacks its leading zero, is no
// time to parseTime, and stays as it is.
test.each([
  ['10:07', '10:00'],
  ['10:08', '10:15'],
  ['23:52', '23:45'],
  ['23:59', '23:45'],
  ['9:30', '9:30'],
])('%s snaps to %s, never into another day', (time, quarter) => {
  expect(snapToQuarter(time)).toBe(quarter);
});

test('noon and midnight keep their halves of the day', () => {
  expect(to12Hour('00:00')).toEqual({ hour: 12, minute: 0, period: 'AM' });
  expect(to12Hour('12:30')).toEqual({ hour: 12, minute: 30, period: 'PM' });
  expect(
    ['00:00', '00:45', '11:59', '12:00', '23:15'].map((time) =>
      from12Hour(to12Hour(time) ?? { hour: 0, minute: 0, period: 'AM' }),
    ),
  ).toEqual(['00:00', '00:45', '11:59', '12:00', '23:15']);
});

test('what is no time is left alone, and the rest is read out in the language in use', async () => {
  expect(['24:00', '12:60', '9:30', '09:30:00'].map(parseTime)).toEqual([null, null, null, null]);
  await translator.changeLanguage('en');
  expect(['13:05', '24:00', ''].map(formatTime12).map(plain)).toEqual(['1:05 PM', '24:00', '']);
  await translator.changeLanguage('ar');
  expect(plain(formatTime12('13:05'))).toBe('1:05 م');
});

test('a span of the 24-hour clock begins where its language does', async () => {
  expect(['18:30:00', 'soon', ''].map(formatTime)).toEqual(['18:30', 'soon', '']);
  await translator.changeLanguage('en');
  expect([formatSpan('18:30', '20:00'), formatSpan('', '20:00')]).toEqual(['18:30 – 20:00', '20:00']);
  await translator.changeLanguage('ar');
  // U+2067 opens a right-to-left isolate and U+2069 closes it, so the span keeps its direction
  // within other text.
  expect(formatSpan('18:30', '20:00')).toBe('\u2067\u202C18:30 – 20:00\u2069');
});

// More lenient than parseTime: "24:00:00" counts as midnight here, and a timestamp's hour is taken
// as written, without converting its zone.
test.each([
  ['9:5', '09:05'],
  ['9:00:00', '09:00'],
  ['18', '18:00'],
  ['6:30 PM', '18:30'],
  ['12:15 a.m.', '00:15'],
  ['2026-03-05T08:30:00Z', '08:30'],
  ['2026-03-05 18:45:10', '18:45'],
  ['2026-03-05', ''],
  ['24:00:00', '00:00'],
  ['25:00', ''],
  ['soon', ''],
])('%j holds the time %j', (text, time) => {
  expect(timeIn(text)).toBe(time);
});
