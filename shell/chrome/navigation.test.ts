import previousRouteHref from './previousRoute';
import type { AroundScreen } from './previousRoute';
import { highlightedTab, tabsFor } from './tabs';

const ROUTES = ['more', 'athletes', 'schedule', 'index', 'sports', 'team-detail'];

test.each([
  ['all', 'index sports schedule more', { 'team-detail': 'sports', athletes: 'more', schedule: 'schedule' }],
  ['no sports', 'index schedule more', { 'team-detail': 'more', athletes: 'more', sports: 'sports' }],
])('with %s the tabs are %s', (rights, drawn, highlights) => {
  const tabs = tabsFor((path) => rights === 'all' || path !== '/sports');
  expect(tabs.map(({ route }) => route).join(' ')).toBe(drawn);
  for (const [route, tab] of Object.entries(highlights)) expect(highlightedTab(route, tabs)).toBe(tab);
});

type Place = NonNullable<ReturnType<AroundScreen['getState']>>;

const inside = (...places: Place[]): AroundScreen => ({
  getState: () => places[0],
  getParent: () => (places.length > 1 ? inside(...places.slice(1)) : undefined),
});
const route = (name: string) => ({ key: `${name}-1`, name });
const stack = (...names: string[]): Place => ({
  type: 'stack',
  index: names.length - 1,
  routes: names.map(route),
});
const tabs = (...visited: string[]): Place => ({
  type: 'tab',
  index: 0,
  routes: ROUTES.map(route),
  history: visited.map(route),
});

test.each([
  ['the tab visited before', [tabs('sports', 'index', 'more'), stack('(tabs)')], '/'],
  ['the screen below', [stack('crm', 'crm-members')], '/crm'],
  ['what lies around it', [tabs('more'), stack('trophy-trail', '(tabs)')], '/trophy-trail'],
  ['nothing', [tabs('more'), stack('(tabs)')], null],
])('without a history the way back leads to %s', (_what, places, href) => {
  expect(previousRouteHref(inside(...places))).toBe(href);
});
