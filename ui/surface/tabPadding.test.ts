import { tabPadding } from './tabPadding';

test.each([
  ['all fit', [70, 70, 70], 15],
  ['the last one would fade', [85, 90, 95], 10],
  ['the next one shows anyway', [70, 70, 70, 70], 15],
  ['three would fill the row', [75, 90, 80, 85], 10],
  ['the third would end at the edge', [80, 95, 85, 85], 19],
])('%s', (_name, widths, padding) => {
  expect(tabPadding(widths, 390)).toBe(padding);
});
