import { readdirSync } from 'node:fs';

import { hrefOf, ROUTES } from './routes';

test('every screen of the app has its line, and every line its screen', () => {
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
  const screens = files
    .filter((file) => file.endsWith('.tsx') && !/_layout|^\(auth\)|^\+/.test(file))
    .map((file) => `/${file.replace(/\.tsx$/, '').replace(/\(\w+\)\//g, '')}`.replace(/\/index$/, '/'));
  expect(Object.keys(ROUTES).sort()).toEqual(screens.sort());
});

test.each([
  ['/more', {}, { pathname: '/more', params: {} }],
  ['/', {}, { pathname: '/', params: {} }],
  ['(tabs)/index', {}, { pathname: '/', params: {} }],
  ['team-detail', { id: 7, from: 'push' }, { pathname: '/team-detail', params: { id: '7' } }],
  ['team-detail', {}, null],
  ['team-detail', { id: '../../members' }, null],
  ['/(auth)/activate', { mobile: '1' }, null],
  ['//club.example/more', {}, null],
  ['toString', {}, null],
])('%s with %j leads to %j', (path, params, href) => {
  expect(hrefOf(path, params)).toEqual(href);
});
