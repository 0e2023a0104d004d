import { parsePercent } from './numbers';

test.each([
  [42, 42],
  ['12.5%', 12.5],
  [' % ', 0],
  ['', 0],
  ['abc', null],
  [null, null],
  [true, null],
])('the percentage %j reads as %j', (value, read) => {
  expect(parsePercent(value)).toBe(read);
});
