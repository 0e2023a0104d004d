import { phoneOf } from './entries';

test.each([
  ['010 1234 5678', '+201012345678'],
  ['٠١٠١٢٣٤٥٦٧٨', '+201012345678'],
  ['20 10 1234 5678', '+201012345678'],
  ['+971 50 123 4567', '+971501234567'],
  ['02 2345 6789', null],
  ['02 2345-6780', '02 2345-6780'],
  ['call me', null],
])('%j, typed over a landline that was there, is sent as %j', (typed, sent) => {
  expect(phoneOf({ phone: typed, storedPhone: '02 2345-6780' })).toBe(sent);
});
