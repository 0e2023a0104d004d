import { plain } from './testing';
import { translator } from './translator';
import { longDate } from './writtenDate';
import { longMoment } from './writtenMoment';

test('timestamps show in local time, other texts as they are', () => {
  expect(plain(longMoment('2026-03-05T14:30:00'))).toBe('05 Mar 2026 · 14:30');
  expect(plain(longMoment(' 2026-03-05 00:05:12.123456', ', '))).toBe('05 Mar 2026, 00:05');
  expect(longMoment('2026-03-05T14:30:00+0300')).toBe(longMoment('2026-03-05T11:30:00Z'));
  const others = [undefined, ' soon ', 'Court 5', '2026-02-30'];
  expect(others.map((text) => longMoment(text))).toEqual(['', 'soon', 'Court 5', '2026-02-30']);
});

test('dates have the digits of all other figures in Arabic too', async () => {
  await translator.changeLanguage('ar');
  expect([longDate('2026-03-05'), longMoment('2026-03-05T14:30')].map(plain)).toEqual([
    '5 مارس 2026',
    '05 مارس 2026 · 14:30',
  ]);
  await translator.changeLanguage('en');
});
