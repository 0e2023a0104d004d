import { phoneOf } from './entries';

test.each([
  ['010 1234 5678', '+201012345678'],
  ['٠١٠١٢٣٤٥٦٧٨', '+201012345678'],
  ['20 10 1234 5678', '+201012345678'],
  ['+971 50 123 4567', '+971501234567'],
  ['02 2345 6789', null],
  ['call me', null],
])('%j is sent as %j', (typed, sent) => {
  expect(phoneOf(typed)).toBe(sent);
});
