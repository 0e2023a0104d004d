import { plain } from '@/i18n/testing';

import { dateAndTime, money, multiplier, shortDate, signedNumber } from './format';

test('factors lose the noughts of their fraction, and no others', () => {
  expect(['10', '100', '1.50', '2.00', '1.25', '10.0', '0.50'].map(multiplier)).toEqual([
    '10×',
    '100×',
    '1.5×',
    '2×',
    '1.25×',
    '10×',
    '0.5×',
  ]);
});

test('points carry their sign and their thousands', () => {
  expect([0, 5, -1200].map(signedNumber)).toEqual(['0', '+5', '−1,200']);
  expect([money('45.00', 'EGP'), money('45.00', null), money(null, 'EGP')]).toEqual([
    '45.00 EGP',
    '45.00',
    null,
  ]);
});

test('a day stays that day, and what is no date is nothing', () => {
  expect(plain(shortDate('2025-05-03'))).toBe('3 May 2025');
  expect(plain(dateAndTime('2025-05-03T21:05:00'))).toBe('3 May, 9:05 PM');
  expect([shortDate(null), shortDate('soon'), dateAndTime('')]).toEqual(['', '', '']);
});
