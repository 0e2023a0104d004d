import { plainNumber, typedPhone } from './digits';

test.each<[string, string | undefined]>([
  ['', ''],
  ['68,5', '68.5'],
  ['٦٨٫٥', '68.5'],
  ['٦٨،٥', '68.5'],
  ['۶۸', '68'],
  ['68.', '68'],
  ['.5', '0.5'],
  ['0,125', '0.125'],
  ['1,500', '1500'],
  ['1 500', '1500'],
  ['1,234,567.50', '1234567.50'],
  ['١٬٢٣٤', '1234'],
  ['1/2', undefined],
  ['1½', undefined],
  ['1:30', undefined],
  ['50-75', undefined],
  ['-5', undefined],
  ['.', undefined],
  ['kg', undefined],
  ['1.75 m', undefined],
  ['٢٠٠ ج.م', undefined],
  ['9o', undefined],
  ['5 hundred', undefined],
  ['10 الف', undefined],
  ['5k', undefined],
  ['٥ آلاف', undefined],
  ['1.234,50', undefined],
  ['1e5', undefined],
  ['5 and a half', undefined],
])('the number %j means %j', (text, number) => expect(plainNumber(text, 'decimal')).toBe(number));

test.each([
  ['٢٩٩٠١٠١ ١٢٣٤٥٦٧', '29901011234567'],
  ['007', '007'],
  ['1,500', '1500'],
  ['20.0', '20'],
  ['12.5', undefined],
])('the whole number %j means %j', (text, number) => expect(plainNumber(text, 'whole')).toBe(number));

test.each([
  ['\u200f−٤,٥', '-4.5'],
  ['-1,500', '-1500'],
  ['-', undefined],
  ['5-3', undefined],
])('the number %j, which may lie below zero, means %j', (text, number) =>
  expect(plainNumber(text, 'signed')).toBe(number),
);

test('a phone number keeps what its owner writes between the digits', () => {
  expect(typedPhone('\u202a+٢٠ ١٠٠-123\u202c')).toBe('+20 100-123');
});
