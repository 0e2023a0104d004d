/*
 * Changes a team's players and staff on its detail page, with the club answering late, refusing,
 * or being changed by somebody else meanwhile. The player and staff counts in the headings serve
 * as running totals that show whether a change has arrived. `act` and `choose` cover the two
 * gestures that recur: a player's menu and a list of names inside a form. Held answers let the
 * tests look at the page before the club has replied.
 */
import type { Page } from '@playwright/test';

import { accountOf, expect, held, test } from './journey';

test.use({ signedInAs: 'admin' });

const team = 1;
/**
 * Method and path in one string, used both to twist this request and to pick it out of
 * `club.requests` later.
 */
const statusWrite = 'PATCH /stakeholders_dashboard/teams/update-player-status/';

/**
 * Has no `last()`, so a name that matches two buttons fails the step; where that happens the
 * caller searches within the dialog.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Opens a player's menu and taps one of its actions. */
async function act(page: Page, player: string, action: string) {
  await button(page, `${player} options`).click();
  await button(page, action).click();
}

/** Chooses in a form's list of names and leaves the list. */
async function choose(page: Page, list: RegExp, ...names: string[]) {
  await page.getByRole('dialog').getByRole('button', { name: list }).click();
  for (const name of names) await page.getByRole('checkbox', { name, exact: true }).click();
  // Closes the list and leaves the form open, whose own button still has to be pressed.
  await page.keyboard.press('Escape');
}

test('players join, change and leave; who joins the staff joins those who are there', async ({
  page,
  club,
}) => {
  await page.goto(`/team-detail?id=${team}&tab=roster`);
  await expect(page.getByText('Players (28)')).toBeVisible();
  await button(page, 'Assign player').click();
  await choose(page, /^Players/, 'Mahmoud Awad', 'Seif Badawi');
  await button(page, 'Assign players').click();
  await expect(page.getByText('Players (30)')).toBeVisible();

  await page.getByLabel('Search players').fill('awad');
  await act(page, 'Mahmoud Awad', 'Edit Status');
  await choose(page, /^Player Status/, 'Available', 'Injured');
  await button(page, 'Save status').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The form is still fading away.
  await expect(page.locator('#root').getByText('Injured')).toBeVisible();
  await act(page, 'Mahmoud Awad', 'Make Captain');
  // Allows for further characters right after the word, before the space and the dot that separate
  // it from the next detail.
  await expect(page.getByText(/Captain\S*\s· /)).toBeVisible();

  await page.getByLabel('Search players').fill('badawi');
  await act(page, 'Seif Badawi', 'Unassign from team');
  await button(page, 'Remove').click();
  // The search for this player is still filled in, so the list is empty although the team has 28 +
  // 2 - 1 = 29 players.
  await expect(page.getByText('No players match your search.')).toBeVisible();
  await expect(page.getByText('29 players')).toBeVisible();

  // Somebody else assigns a coach while this phone shows the staff of before.
  const coach = accountOf('coach');
  // Makes sure the old staff has been loaded before it is changed behind the page's back.
  await expect(page.getByText('Staff (4)')).toBeVisible();
  const address = `${club.url}/stakeholders_dashboard/teams`;
  // No content type is set: `fetch` has to write it itself for a `FormData` body, together with
  // the boundary between the parts.
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}` };
  const { coaches } = await (await fetch(`${address}/detail/${team}/`, { headers })).json();
  const body = new FormData();
  // The present coaches are sent along with the new one, as a repeated field, so that the list is
  // extended rather than cut down to one.
  for (const { id } of [...coaches, coach]) body.append('coach', String(id));
  await fetch(`${address}/update-delete-team/${team}/`, { method: 'PATCH', headers, body });

  await button(page, 'Assign staff to this team').click();
  await page.getByRole('radio', { name: 'Moderator' }).click();
  await choose(page, /^Moderators/, 'Salma Aziz');
  await page.getByRole('dialog').getByRole('button', { name: 'Assign staff to this team' }).click();
  // 4 on screen, 1 added elsewhere and 1 added here make 6. Writing back the staff the page knew
  // would have lost the coach in between.
  await expect(page.getByText('Staff (6)')).toBeVisible();
  await expect(page.getByText(coach.name.join(' '))).toBeVisible();
});

test('a captain keeps statuses that are known by name only; a refused change goes back', async ({
  page,
  club,
}) => {
  // The statuses arrive without ids, while the write needs ids; these come from the status list,
  // which is held back below.
  const players = [{ id: 5, name: 'Karim Mansour', statuses: ['On loan', 'Injured'] }];
  club.twist('GET /stakeholders_dashboard/teams/players-list/*', { status: 200, body: { players } });
  const list = held();
  club.twist('GET /stakeholders_dashboard/teams/player-status-list/', { after: list.until });
  const refusal = 'The captain is chosen by the players.';
  const answer = held();
  club.twist(statusWrite, { after: answer.until, status: 400, body: { message: refusal } });

  await page.goto(`/team-detail?id=${team}&tab=roster`);
  await act(page, 'Karim Mansour', 'Make Captain');
  // The tap came before the list, so the change has to wait for it instead of being sent with the
  // statuses missing.
  list.release();
  const captain = page.getByText(/^\S?Captain\S?$/);
  // Shown while the club's answer is still held: the page changes first and goes back when the
  // refusal comes.
  await expect(captain).toBeVisible();
  answer.release();
  await expect(page.getByText(refusal)).toBeVisible();
  await expect(captain).toBeHidden();
  const written = club.requests.filter(({ method, path }) => `${method} ${path}` === statusWrite);
  // A single write, in which the two names have become two ids. An empty or shorter list would
  // have wiped a status.
  expect(written.map(({ body }) => body.status_ids)).toEqual([[4, 2]]);
});

test('what can’t be read says so, and is there after another try', async ({ page, club }) => {
  const refusal = held();
  const reconnect = club.twist('GET /stakeholders_dashboard/teams/*', { after: refusal.until, status: 403 });
  // The address carries a name of its own, and the page must not show it even while the real one
  // can't be read.
  await page.goto(`/team-detail?id=${team}&name=Call%200800&tab=roster`);
  await expect(page.getByText('— players')).toBeVisible();
  await expect(page.getByText('0800')).toHaveCount(0);
  refusal.release();
  const retry = button(page, 'Try again');
  // One for the players and one for the staff, which fail and recover separately.
  await expect(retry).toHaveCount(2);
  await expect(button(page, 'Assign staff to this team')).toBeDisabled();
  // A list that couldn't be read must not be passed off as an empty one.
  await expect(page.getByText('No players on this team.')).toBeHidden();
  reconnect();
  await retry.first().click();
  // By now a single button may be left, since Playwright refuses to click a locator that matches
  // two.
  await retry.click();
  await expect(page.getByText('Players (28)')).toBeVisible();
  await expect(page.getByText('Staff (4)')).toBeVisible();
});
