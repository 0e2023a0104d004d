import type { Href } from 'expo-router';

type Forms = Record<string, RegExp>;

/**
 * The screens that can be opened by their address, each with the forms of its parameters, where a missing one
 * counts as an empty text. A screen gets its line with its route file: menus and notifications offer no others.
 */
export const ROUTES: Record<string, Forms> = {
  '/': {},
  '/more': {},
  '/sports': { tab: /^(overview|teams|kpis)?$/ },
  '/athletes': { tab: /^(players|athletes)?$/ },
  '/attendance': {
    tab: /^(report|calendar|sheet)?$/,
    date: /^(\d{4}-\d{2}-\d{2})?$/,
    team_id: /^\d*$/,
    session_id: /^\d*$/,
  },
  '/team-detail': {
    id: /^\d+$/,
    name: /^.*$/,
    tab: /^[a-z]*$/,
    date: /^(\d{4}-\d{2}-\d{2})?$/,
  },
};

export const hasRoute = (path: string): boolean => Object.hasOwn(ROUTES, path);

/** The address of a screen that somebody outside the app names, or null when it isn't one or doesn't fit. */
export function hrefOf(path: string, params: Record<string, unknown>): Href | null {
  const parts = path.split('/').filter((part) => part && part !== 'index' && !/^\(.*\)$/.test(part));
  const pathname = `/${parts.join('/')}`;
  if (!hasRoute(pathname)) return null;
  const fitting: Record<string, string> = {};
  for (const [name, form] of Object.entries(ROUTES[pathname] ?? {})) {
    const text = String(params[name] ?? '');
    if (!form.test(text)) return null;
    if (text) fitting[name] = text;
  }
  return { pathname, params: fitting } as Href;
}
