import { isEmptyData } from './readers';

test.each([
  [null, true],
  ['', true],
  [0, false],
  [false, false],
  [[], true],
  [{}, true],
  [{ count: 0, results: [] }, true],
  [{ count: 0, results: [], summary: {} }, false],
  [{ note: null }, false],
])('%j is empty: %s', (value, empty) => expect(isEmptyData(value)).toBe(empty));
