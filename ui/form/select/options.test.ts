/*
 * Checks that a chosen record missing from the offered list, here 2, stays chosen and keeps its
 * place before 3.
 */
import { withUnlisted } from './options';

const records = (...ids: string[]) => ids.map((id) => ({ id }));

test.each([
  ['another is added', ['1', '3', '4'], ['1', '2', '3', '4']],
  ['one is taken away', ['3'], ['2', '3']],
])('who is missing from the list keeps the place in the order when %s', (_what, chosen, expected) => {
  expect(withUnlisted(records(...chosen), records('1', '3', '4'), ['1', '2', '3'])).toEqual(expected);
});
