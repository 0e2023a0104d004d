import { readdirSync } from 'node:fs';

import { isOffered, isOpen, configOf, mayOpen, sectionsOf } from './access';
import { hasTabs, ROUTES } from './routes';
import type { Path } from './routes';
import { addressOf } from './wayTo';

const member = (...allowed_features: string[]) => ({ isAuthenticated: true, user: { allowed_features } });
const visitor = { isAuthenticated: false, user: null };

test('every screen of the app has its config, and every config its screen', () => {
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
  const screens = files.filter((file) => file.endsWith('.tsx') && !/_layout|^\+/.test(file));
  const pathOf = (file: string) =>
    `/${file.replace(/\.tsx$/, '').replace(/\(\w+\)\//g, '')}`.replace(/\/index$/, '') || '/';
  expect(Object.keys(ROUTES).sort()).toEqual(screens.map(pathOf).sort());
  const withTabs = screens.filter((file) => file.startsWith('(tabs)/')).map(pathOf);
  expect(withTabs.filter((path) => !hasTabs(path as Path))).toEqual([]);
});

test.each([
  ['/more', {}, { pathname: '/more', params: {} }],
  ['(tabs)/index', {}, { pathname: '/', params: {} }],
  ['team-detail', { id: 7, from: 'push' }, { pathname: '/team-detail', params: { id: '7' } }],
  [
    '/team-detail',
    { id: '7', name: 'U12\n  Falcons', tab: ['calendar'], date: '2026-13-01' },
    { pathname: '/team-detail', params: { id: '7', name: 'U12 Falcons' } },
  ],
  ['/sports', { tab: 'kpis' }, { pathname: '/sports', params: { tab: 'kpis' } }],
  ['/sports', { tab: 'KPIs' }, { pathname: '/sports', params: {} }],
  ['team-detail', {}, null],
  ['team-detail', { id: '../../members' }, null],
  ['team-detail', { id: '0', noId: true }, null],
  ['/athletes', {}, null],
  ['/(auth)/activate', { mobile: '1' }, null],
  ['//club.example/more', {}, null],
  ['toString', {}, null],
])('for somebody in charge of sports, %s with %j leads to %j', (path, params, address) => {
  expect(addressOf(member('Sports'), path, params)).toEqual(address);
});

test.each([
  [member(), '/athletes', true],
  [member(), '/team-detail', true],
  [member(), '/login', false],
  [visitor, '/athletes', false],
])('%j is sent to %s by a notification, whatever is closed there: %s', (session, path, leads) => {
  expect(addressOf(session, path, {}, true) !== null).toBe(leads);
});

test.each([
  ['the feature and a section', member('Attendance', 'Attendance Sheet'), true, true],
  ['the feature alone', member('Attendance'), true, false],
  ['one section', member('Attendance Sheet'), true, false],
  ['neither', member('Sports'), false, false],
  ['no session', visitor, false, false],
])('with %s the attendance opens: %s, and is offered: %s', (_what, session, opens, offered) => {
  expect([mayOpen(session, '/attendance'), isOffered(session, '/attendance')]).toEqual([opens, offered]);
});

test('a screen with more than its sections opens without them too, and menus lead past it', () => {
  const nobody = member('Sports');
  expect([isOpen(nobody, '/training-planner'), isOffered(nobody, '/training-planner')]).toEqual([
    true,
    false,
  ]);
  expect([isOpen(nobody, '/attendance'), isOpen(visitor, '/training-planner')]).toEqual([false, false]);
});

test.each([
  ['Workflows', ['overview', 'request', 'review', 'builder']],
  ['Workflows Report', ['overview']],
  ['Workflows - Review Requests', ['review']],
])('with "%s" the workflows open with %j', (right, sections) => {
  expect(mayOpen(member(right), '/workflows')).toBe(true);
  expect(sectionsOf(member(right), configOf('/workflows'))).toEqual(sections);
});

test.each([
  ['Users', 3, true],
  ['Users', 4, false],
  ['Users Profile', 4, true],
])('with "%s", user 3 may open the profile of user %s: %s', (right, id, opens) => {
  const session = { isAuthenticated: true, user: { id: 3, allowed_features: [right] } };
  expect(mayOpen(session, '/system-user-detail', { id: String(id) })).toBe(opens);
  expect(addressOf(session, '/system-user-detail', { id }) !== null).toBe(opens);
});
