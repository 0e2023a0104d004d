import { plain } from './testing';
import { longDate } from './writtenDate';

test('days are written in words; a text that merely begins with one stays whole', () => {
  const texts = [
    '2026-03-05',
    '2026-03-05T23:30:00Z',
    '2026-03-05 14:30',
    '2026-3-5',
    '2026-03-05 or later',
    'soon',
    '',
  ];
  expect(texts.map((text) => plain(longDate(text)))).toEqual([
    '5 Mar 2026',
    '5 Mar 2026',
    '5 Mar 2026',
    '5 Mar 2026',
    '2026-03-05 or later',
    'soon',
    '',
  ]);
});
