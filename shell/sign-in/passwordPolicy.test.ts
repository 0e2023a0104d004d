import '@/i18n/testing';

import { translator } from '@/i18n/translator';

import { passwordMeetsPolicy, policyRules } from './passwordPolicy';

const symbols = {
  minLength: 1,
  requireUppercase: false,
  requireLowercase: false,
  requireDigit: false,
  requireSpecial: true,
};

test.each([
  ['Abcdefg1', null, true],
  ['Abcdef1', null, false],
  // The server counts only the basic letters and digits.
  ['Ébcdefg1', null, false],
  ['Abcdefg١', null, false],
  ['é', symbols, true],
  [' ', symbols, true],
  ['a1', symbols, false],
])('%j under %j', (password, policy, expected) => {
  expect(passwordMeetsPolicy(password, policy)).toBe(expected);
});

test('the list shows what the policy asks for, and what is still missing', () => {
  const missing = (policy?: typeof symbols) =>
    policyRules('abc', policy, translator.t).flatMap(({ label, met }) => (met ? [] : label));
  expect(missing()).toEqual(['At least 8 characters', 'An uppercase letter', 'A number']);
  expect(missing(symbols)).toEqual(['A symbol']);
});
