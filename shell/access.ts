import { canAccessFeature } from '@/core/access/featureAccess';
import type { AuthStore } from '@/core/session/authStore';

import { ROUTES } from './routes';
import type { Given, RouteConfig, Path, Right } from './routes';

export type Session = Pick<AuthStore, 'isAuthenticated' | 'user'>;

export const isPath = (path: string): path is Path => Object.hasOwn(ROUTES, path);

export const configOf = (path: Path): RouteConfig => ROUTES[path];

/** Whether somebody who isn't signed in may stay there. */
export const isPublic = (path: string): boolean => isPath(path) && configOf(path).right === 'public';

function has({ isAuthenticated, user }: Session, right: Right, params: Given = {}): boolean {
  if (right === 'public') return true;
  if (right === 'visitors') return !isAuthenticated;
  if (!isAuthenticated) return false;
  if (right === 'everybody signed in') return true;
  if (typeof right === 'function') return right(user, params);
  return [right].flat().some((feature) => canAccessFeature(user, feature));
}

/** The sections of a screen that the user may see, in their order. */
export const sectionsOf = (session: Session, { sections = {} }: RouteConfig): string[] =>
  Object.entries(sections).flatMap(([section, right]) => (has(session, right) ? section : []));

/** Whether a screen may be opened. Until it is known who has signed in, the screen itself waits. */
export const mayOpen = (session: Session, path: Path, params?: Given): boolean =>
  has(session, configOf(path).right, params) ||
  sectionsOf(session, configOf(path)).length > 0 ||
  (session.isAuthenticated && !session.user);

/** Whether the screen says why it stays closed. Visitors are led to the sign-in, and it is for them alone. */
export const hasDoor = ({ isAuthenticated }: Session, path: Path): boolean =>
  isAuthenticated && configOf(path).right !== 'visitors';

/** Whether the screen has a section for the user, or needs none. */
export function hasSomethingFor(session: Session, path: Path): boolean {
  const config = configOf(path);
  const sectionsMatter = config.sections && config.opensWithoutSections !== true && session.user;
  return !sectionsMatter || sectionsOf(session, config).length > 0;
}

/** Whether the screen shows itself to whoever stands before it. */
export const isOpen = (session: Session, path: Path, params?: Given): boolean =>
  (session.isAuthenticated && configOf(path).opensWithoutSections === 'by address') ||
  (mayOpen(session, path, params) && hasSomethingFor(session, path));

/** Whether the right that menus ask for is there. */
const isInMenu = (session: Session, { right, menu = right }: RouteConfig) => has(session, menu);

/** Whether menus show a way there. */
export const isOffered = (session: Session, path: string): boolean =>
  isPath(path) && isInMenu(session, configOf(path)) && hasSomethingFor(session, path);
