/*
 * Checks which tone a status text gets, and which tone and icon a certificate category gets.
 */
import { certificateCategoryIcon, certificateCategoryTone, statusTone } from './tones';

// "Inactive", "UNPAID" and "Incomplete" each hold a positive word, so they fail if the order of
// the patterns changes.
test.each([
  ['Inactive', 'negative'],
  ['Active', 'positive'],
  ['Completed', 'positive'],
  ['Paid', 'positive'],
  ['UNPAID', 'negative'],
  ['Incomplete', 'warning'],
  ['Cancelled', 'negative'],
  ['Pending review', 'warning'],
  ['Renewed', 'info'],
  ['Archived', 'neutral'],
])('%s reads as %s', (status, tone) => {
  expect(statusTone(status)).toBe(tone);
});

// The Arabic name carries its article and still matches.
test.each([
  ['Congratulations', 'negative', 'celebration'],
  ['Attendance', 'positive', 'calendar_month'],
  ['الحضور', 'positive', 'calendar_month'],
  ['Other', 'neutral', 'category'],
])('certificates of %s are %s with %s', (category, tone, icon) => {
  expect([certificateCategoryTone(category), certificateCategoryIcon(category)]).toEqual([tone, icon]);
});
