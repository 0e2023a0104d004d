import { queryString } from './queryString';

test('what is absent isn’t sent, no and none are', () => {
  expect(queryString({ a: null, b: undefined, c: '', d: [], e: ['', null] })).toBe('');
  expect(queryString({ page: 1, search: ' Ali & Mona ', active: false, count: 0 })).toBe(
    '?page=1&search=Ali%20%26%20Mona&active=false&count=0',
  );
});

test.each([
  ['repeated', '?ids=3&ids=x%26y&ids=7'],
  ['json', '?ids=%5B%223%22%2C%22x%26y%22%2C7%5D'],
  ['bracketed', '?ids=%5B3%2C%22x%26y%22%2C7%5D'],
  ['quoted', "?ids=%5B'3'%2C'x%26y'%2C7%5D"],
] as const)('a %s list', (form, expected) => {
  expect(queryString({ ids: ['3', '', 'x&y', null, 7] }, form)).toBe(expected);
});
