/*
 * Checks that digits and separators are exchanged for Arabic readers only, while signs and words
 * stay.
 */
import './testing';

import { localDigits } from './localDigits';
import { translator } from './translator';

// The translator is shared, and each row first expects its text unchanged in English.
afterEach(() => translator.changeLanguage('en'));

test.each([
  ['5 مارس 2026', '٥ مارس ٢٠٢٦'],
  ['1,234.5', '١٬٢٣٤٫٥'],
  ['−1,200', '−١٬٢٠٠'],
  ['850 / 2,000', '٨٥٠ / ٢٬٠٠٠'],
  ['3 مايو، 9:05 م.', '٣ مايو، ٩:٠٥ م.'],
  ['', ''],
])('%s in Arabic', async (text, written) => {
  expect(localDigits(text)).toBe(text);
  await translator.changeLanguage('ar');
  expect(localDigits(text)).toBe(written);
});
