import { groupedNumber, parsePercent } from './numbers';

test('figures are rounded and grouped', () => {
  expect([1234.5, -2.5, -0.4].map(groupedNumber)).toEqual(['1,235', '-2', '0']);
});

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
