import { canAccessFeature } from '@/core/access/featureAccess';
import type { AuthStore } from '@/core/session/authStore';

import { ROUTES } from './routes';
import type { Given, Line, Path, Right } from './routes';

export type Session = Pick<AuthStore, 'isAuthenticated' | 'user'>;

export const isPath = (path: string): path is Path => Object.hasOwn(ROUTES, path);

export const lineOf = (path: Path): Line => ROUTES[path];

/** Whether somebody who isn't signed in may stay there. */
export const isPublic = (path: string): boolean => isPath(path) && lineOf(path).right === 'public';

function has({ isAuthenticated, user }: Session, right: Right, params: Given = {}): boolean {
  if (right === 'public') return true;
  if (right === 'visitors') return !isAuthenticated;
  if (!isAuthenticated) return false;
  if (right === 'everybody signed in') return true;
  if (typeof right === 'function') return right(user, params);
  return [right].flat().some((feature) => canAccessFeature(user, feature));
}

/** The sections of a screen that the user may see, in their order. */
export const sectionsOf = (session: Session, { sections = {} }: Line): string[] =>
  Object.entries(sections).flatMap(([section, right]) => (has(session, right) ? section : []));

/** Whether a screen may be opened. Until it is known who has signed in, the screen itself waits. */
export const mayOpen = (session: Session, path: Path, params?: Given): boolean =>
  has(session, lineOf(path).right, params) ||
  sectionsOf(session, lineOf(path)).length > 0 ||
  (session.isAuthenticated && !session.user);

/** Whether the screen says why it stays closed. Visitors are led to the sign-in, and it is for them alone. */
export const hasDoor = ({ isAuthenticated }: Session, path: Path): boolean =>
  isAuthenticated && lineOf(path).right !== 'visitors';

/** Whether the screen has a section for the user, or needs none. */
export function hasSomethingFor(session: Session, path: Path): boolean {
  const line = lineOf(path);
  const sectionsMatter = line.sections && line.opensWithoutSections !== true && session.user;
  return !sectionsMatter || sectionsOf(session, line).length > 0;
}

/** Whether the screen shows itself to whoever stands before it. */
export const isOpen = (session: Session, path: Path, params?: Given): boolean =>
  (session.isAuthenticated && lineOf(path).opensWithoutSections === 'by address') ||
  (mayOpen(session, path, params) && hasSomethingFor(session, path));

/** Whether the right that menus ask for is there. */
const isInMenu = (session: Session, { right, menu = right }: Line) => has(session, menu);

/** Whether menus show a way there. */
export const isOffered = (session: Session, path: string): boolean =>
  isPath(path) && isInMenu(session, lineOf(path)) && hasSomethingFor(session, path);
