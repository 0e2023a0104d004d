/*
 * Checks that `readPage` finds the count and the next page in each of three answer shapes, and
 * takes the total from `count`, not from the two rows.
 */
import { readPage } from './pages';

test.each([
  ['beside the rows', { count: 354, next: 'page 2', results: [1, 2] }],
  ['in an envelope, with them', { message: '', data: { count: 354, next: 'page 2', results: [1, 2] } }],
  ['on an envelope around them', { message: '', count: 354, next: 'page 2', data: [1, 2] }],
])('the length of the whole list stands %s', (_, answer) => {
  const page = readPage(answer, 1, { keys: [], toRow: (row) => row });
  expect(page).toEqual({ items: [1, 2], nextPage: 2, total: 354 });
});
