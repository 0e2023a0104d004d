/*
 * Follows a player through restoring a streak, spending points and being kept out of the loyalty
 * programme. Failures are staged in two places: `club.twist` makes the club answer with an error,
 * while `page.route` loses an answer on its way back. Either must be set up before the tap that
 * sends the request. The checks read the screen, and in one case the last request's query.
 */
import type { Page, Route } from '@playwright/test';

import { expect, test } from './journey';

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  // Names match by part here, as `exact` isn't set, so the last match must be the one that is
  // meant.
  for (const name of names) await page.getByRole('button', { name }).last().click();
};

test.describe('a player', () => {
  test.use({ signedInAs: 'player' });

  test('restores a streak that has ended, and looks at what it has brought', async ({
    page,
    club,
    setDate,
  }) => {
    await setDate('2026-03-16T10:00:00');
    await page.goto('/more');
    await press(page, /^Attendance Streaks/);
    await expect(page.getByText('Your streak has expired')).toBeVisible();
    await press(page, 'Restore Streak');
    club.twist('POST /loyalty/me/streak/restore/', { status: 503, times: 1 });
    await press(page, 'Restore My Streak');
    await expect(page.getByRole('dialog')).toContainText('The server ran into a problem');
    // Lost on the page: a browser would send again by itself what the club has dropped.
    const restore = '/loyalty/me/streak/restore/';
    // The request does reach the club and is carried out there; just the answer is dropped, so the
    // page sees a network failure for a restore that has happened.
    const loseAnswer = (call: Route) => call.fetch({ url: club.url + restore }).then(() => call.abort());
    await page.route(`**${restore}`, loseAnswer, { times: 1 });
    await press(page, 'Restore My Streak');
    // Success has to show even though the first answer was lost; the route steps aside after one
    // call, so a further attempt reaches the club.
    await expect(page.getByText('Streak Restored!')).toBeVisible();
    await press(page, 'Continue');
    await expect(page.getByText('Not checked in yet today')).toBeVisible();

    await press(page, 'Trophy Cabinet', /^Bronze/);
    await expect(page.getByRole('dialog')).toContainText('Bronze medallion on your profile');
    await press(page, 'Back to Trophy Cabinet');
    await page.goBack();
    await press(page, 'See all');
    await expect(page.getByText(/^Page 1 of/)).toBeVisible();
    // `twist` returns a function that takes it back, which is called below once the failed page
    // has been seen.
    const refuse = club.twist('GET /loyalty/me/activity/', { status: 400 });
    await press(page, 'Next page');
    await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
    // A page that can't be read still leads back.
    refuse();
    await press(page, 'Previous page', 'Next page');
    await expect(page.getByText(/^Page 2 of/)).toBeVisible();
    await page.goBack();
    await page.getByRole('button', { name: /^Club Ranking/ }).click();
    await page.getByRole('tab', { name: 'Points' }).click();
    await expect(page.getByText('You', { exact: true })).toBeVisible();
    // Choosing the tab must ask for a new ranking by points, so the latest request is the one
    // looked at.
    expect(club.requests.at(-1)?.query).toMatchObject({ metric: 'total_points' });
  });

  test('buys a coffee with points, and takes them back', async ({ page }) => {
    await page.goto('/streak-rewards');
    const points = page.getByText(/ pts available$/);
    const before = await points.textContent();
    await press(page, 'Redeem');
    await press(page, 'Redeem', 'OK');
    await expect(page.getByText('PENDING', { exact: true })).toBeVisible();
    // Proves that the balance moved; without this the final comparison would also pass if
    // redeeming had cost nothing.
    await expect(points).not.toHaveText(String(before));
    // The first 'Cancel' belongs to the order, the second confirms it, and 'OK' closes the result.
    await press(page, 'Cancel', 'Cancel', 'OK');
    await expect(page.getByText('CANCELLED', { exact: true })).toBeVisible();
    await expect(points).toHaveText(String(before));
  });

  test('hears why the club keeps the programme from them', async ({ page, club }) => {
    // The reason in the body, not the status alone, decides which explanation is shown.
    club.twist('GET /loyalty/*', { status: 403, body: { data: { reason: 'MEMBERSHIP_LAPSED' } } });
    await page.goto('/streaks');
    await expect(page.getByText(/^Your membership has expired/)).toBeVisible();
    await page.goto('/more');
    // Awaited first so that the menu is known to be drawn; a missing button counts as hidden on a
    // blank page too.
    await expect(page.getByRole('button', { name: /^Medical/ })).toBeVisible();
    await expect(page.getByRole('button', { name: /^Attendance Streaks/ })).toBeHidden();
  });
});
