import { typedNumber, typedPhone, typedSigned, typedWhole } from './digits';

test.each([
  ['68,5', '68.5'],
  ['٦٨٫٥', '68.5'],
  ['۶۸', '68'],
  ['68.5 kg', '68.5'],
  ['68.', '68.'],
  ['1,234,567.50', '1234567.50'],
  ['١٬٢٣٤', '1234'],
  ['6.8.5', 'as before'],
])('a number typed as %j is held as %j', (typed, held) => expect(typedNumber(typed, 'as before')).toBe(held));

test.each([
  ['٢٩٩٠١٠١ ١٢٣٤٥٦٧', '29901011234567'],
  ['1,500', '1500'],
  ['68,5', '68'],
])('a whole number typed as %j is held as %j', (typed, held) => expect(typedWhole(typed)).toBe(held));

test.each([
  ['-', '-'],
  ['\u200f−٤,٥', '-4.5'],
  ['5-3', '53'],
  ['-6.8.5', '-1'],
])('a number below zero typed as %j is held as %j', (typed, held) =>
  expect(typedSigned(typed, '-1')).toBe(held),
);

test('a phone number keeps what its owner writes between the digits', () => {
  expect(typedPhone('\u202a+٢٠ ١٠٠-123\u202c')).toBe('+20 100-123');
});
