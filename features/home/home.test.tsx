/*
 * Renders the home tab and the parent's dashboard against a test club server and checks what they
 * show. Each test signs in through the current session before it renders, because the screens take
 * their persona from there. Where a test needs an unusual answer, twist replaces one request's
 * answer for a set number of times, after which the club answers as usual.
 */
import '@/i18n/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { accountOf, startClub } from '@/club-server/testing';
import { currentSession } from '@/core/session/liveSession';
import { InApp, testInClub } from '@/data/shared/testing';

import { ParentDashboard } from './athlete/ParentDashboard';
import { DashboardScreen } from './DashboardScreen';

// The page's frame is left out, and only its children are drawn.
jest.mock('@/shell/chrome/Page', () => ({
  __esModule: true,
  default: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('./athlete/AthleteDashboardCards', () => ({ AthleteDashboardCards: () => null }));
// Scripts can't be loaded apart here.
jest.mock('./dashboards', () => {
  // The factory is hoisted above the imports, so it has to load the real shells itself.
  const shells = jest.requireActual('./PersonaDashboardShell');
  // Only these two personas get a dashboard from the mock; ParentDashboard is rendered directly
  // instead.
  const own = { moderator: shells.ModeratorDashboard, physiotherapist: shells.PhysiotherapistDashboard };
  return { useDashboard: (persona: keyof typeof own) => ({ data: own[persona] }) };
});
const { club } = testInClub(startClub);

test('the home tab follows the profile of whoever is signed in', () => {
  const { signIn, token } = currentSession();
  // The spaces and capitals are deliberate: the layout must still match "moderator", and the type
  // must appear trimmed as "PRESS OFFICE".
  const profile = { layout: ' MODERATOR ', type: ' Press office ', first_name: 'Salma' };
  signIn(token, profile);
  render(<DashboardScreen />, { wrapper: InApp });
  // The greeting changes with the time of day, so any word is accepted.
  expect(screen.getByText(/^Good \w+, Salma$/)).toBeOnTheScreen();
  expect(screen.getByText('PRESS OFFICE')).toBeOnTheScreen();
  expect(screen.getByText('No features assigned yet')).toBeOnTheScreen();

  const allowed_features = ['Dashboard Settings - Club', 'Branches - Edit', ' '];
  // Signs in again while the screen stays mounted, so the new profile has to reach it without
  // another render call. With no type given, the layout's name is shown.
  act(() => signIn(token, { layout: 'physiotherapist', allowed_features }));
  expect(screen.getByText('PHYSIOTHERAPIST')).toBeOnTheScreen();
  expect(screen.getByText('dashboard settings - club')).toBeOnTheScreen();
  expect(screen.getByText('branches - edit')).toBeOnTheScreen();
  expect(screen.queryByText('No features assigned yet')).toBeNull();
});

test('a parent whose child has left finds the others', async () => {
  currentSession().signIn(club().tokenFor('parent'), { layout: 'parent' });
  const players = [{ id: 1, name: 'Somebody else’s' }];
  // Only the first list is wrong; the one fetched after "Try again" holds the club's own children.
  club().twist('GET /parent/my-players/', { status: 200, body: { players }, times: 1 });
  render(<ParentDashboard />, { wrapper: InApp });
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: /^View /, selected: true })).toBeVisible();
});

test('a child whose month can’t be read stays chosen', async () => {
  currentSession().signIn(club().tokenFor('parent'), { layout: 'parent' });
  // The landing names both children, the list only one.
  const players = [{ id: accountOf('player').id, name: 'Karim' }];
  club().twist('GET /parent/my-players/', { status: 200, body: { players }, times: 1 });
  render(<ParentDashboard />, { wrapper: InApp });
  // The button that isn't selected belongs to the child whom only the landing names.
  const brother = await screen.findByRole('button', { name: /^View /, selected: false });
  // Set after the first landing has been drawn, so the failure hits the brother's month and not
  // the one shown at the start.
  club().twist('GET /parent/parent-landing/', { status: 400, times: 1 });
  fireEvent.press(brother);
  expect(await screen.findByText('Could not load the dashboard.')).toBeVisible();
});
