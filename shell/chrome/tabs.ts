/*
 * Holds the tabs, narrows them by a caller's test and finds the one to light up for a route.
 */
import type { TextKey } from '@/i18n/translator';
import type { IconName } from '@/ui/base/Icon';

export interface TabItem {
  route: string;
  label: TextKey;
  icon: IconName;
}

export const TAB_ITEMS: readonly TabItem[] = [
  { route: 'index', label: 'nav.dashboard', icon: 'space_dashboard' },
  { route: 'sports', label: 'nav.sports', icon: 'sports_soccer' },
  { route: 'schedule', label: 'nav.schedule', icon: 'calendar_month' },
  { route: 'more', label: 'nav.more', icon: 'apps' },
];

/** The tab that stands for a screen which has none of its own. */
const TAB_ROUTE_ALIASES: Readonly<Record<string, string>> = { 'team-detail': 'sports' };

/**
 * The index route is tested as '/', the others by name, so 'sports' is asked about as '/sports'.
 */
export const tabsFor = (isOffered: (path: string) => boolean): TabItem[] =>
  TAB_ITEMS.filter(({ route }) => isOffered(route === 'index' ? '/' : `/${route}`));

/**
 * A route in TAB_ITEMS is returned even when its tab isn't drawn; 'team-detail' gives 'sports' if
 * that is drawn, else 'more'.
 */
export function highlightedTab(current: string, drawn: readonly TabItem[]): string {
  if (TAB_ITEMS.some(({ route }) => route === current)) return current;
  const alias = TAB_ROUTE_ALIASES[current];
  return alias && drawn.some(({ route }) => route === alias) ? alias : 'more';
}
