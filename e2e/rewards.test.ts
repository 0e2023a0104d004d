/*
 * Plays the rewards page through as an admin: leaderboards and their filters, point rules that
 * change the board, and certificates that are awarded, shared, deleted and exported. `stepsOn`
 * gives the presses, and the results are read both from the screen and from `club.requests`, which
 * tells what the page really asked of the server. The award test uses `club.twist` to stop a
 * series halfway, then follows which athletes are tried again.
 */
import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

test.use({ signedInAs: 'admin' });

const stepsOn = (page: Page) => ({
  // Presses the names one after another, so a single call can open a form and fill several fields.
  // Strings must match in full, patterns where they match; of several buttons the last is taken.
  press: async (...names: (string | RegExp)[]) => {
    for (const name of names) {
      await page
        .getByRole('button', { name, exact: typeof name === 'string' })
        .last()
        .click();
    }
  },
  tick: (name: string) => page.getByRole('checkbox', { name, exact: true }).click(),
  tab: (name: string) => page.getByRole('tab', { name, exact: true }).click(),
  sheet: page.getByRole('dialog').last(),
});

test('a board leads to a player’s journey, and on to the profile', async ({ page, club }) => {
  const { press, tick, tab, sheet } = stepsOn(page);
  // The query of the latest leaderboard request, or undefined before there is one. Requests follow
  // the clicks with some delay, which is why it is polled below.
  const asked = () => club.requests.findLast(({ path }) => path.endsWith('/players-leaderboard/'))?.query;
  await page.goto('/rewards');
  for (const card of ['TOTAL PLAYERS', 'TOTAL SPORTS', 'TOP PLAYER', 'TOP SPORT', 'TOP COACH']) {
    await expect(page.getByText(card, { exact: true })).toBeVisible();
  }
  await tab('Teams');
  await press(/^#1 /);
  await expect(sheet).toContainText('Achievement History');
  await page.keyboard.press('Escape');
  await tab('Players');
  await press('Load more');
  // Asks for the row to be in the document, not in sight, as the 21st place may lie further down.
  await expect(page.getByRole('button', { name: /^#21 / })).toBeAttached();

  await press(/^Filters/);
  // The tab bar has another one.
  await page
    .getByRole('button', { name: /^Sports/ })
    .first()
    .click();
  await tick('Football');
  await page.keyboard.press('Escape');
  await press(/^Teams/);
  await tick('Football U16');
  await page.keyboard.press('Escape');
  // The filters travel as JSON lists of ids inside strings. `toMatchObject` lets the query hold
  // other parameters as well.
  await expect.poll(asked).toMatchObject({ sports: '["1"]', teams: '["4"]' });
  await press(/^#1 Karim Mansour/);
  await expect(sheet).toContainText('Participation Journey');
  await expect(sheet).toContainText('Achievement History');
  await press('View Profile');
  await expect(page).toHaveURL(/player-detail\?id=5/);
});

test('another rule makes another board', async ({ page }) => {
  const { press, tab, sheet } = stepsOn(page);
  const leader = page.getByRole('button', { name: /^#1 Karim Mansour/ });
  await page.goto('/rewards');
  // The whole label under the rules as they stand, kept to compare with. It must differ once the
  // new rule counts, and be the same to the letter when the rule is gone.
  const before = await leader.getAttribute('aria-label');
  await tab('Configuration');
  await press('Add configuration', /^Option Type/, 'Participation', /^Championship Category/, 'Local');
  // Typed in Arabic digits, it has to be understood as the number 100, as the next check shows.
  await page.getByLabel('Points', { exact: true }).fill('١٠٠');
  await press('Save configuration');
  await expect(page.getByText('100 pts', { exact: true })).toBeVisible();
  await tab('Players');
  await expect(leader).not.toHaveAttribute('aria-label', before ?? '');

  await tab('Configuration');
  await press('Edit Local');
  await page.getByLabel('Points', { exact: true }).fill('7');
  await press('Save configuration');
  await expect(sheet).toBeHidden();
  await expect(page.getByText('7 pts', { exact: true })).toBeVisible();
  await press('Delete Local', 'Delete');
  await expect(page.getByText('7 pts', { exact: true })).toBeHidden();
  await tab('Players');
  await expect(leader).toHaveAttribute('aria-label', before ?? '');
});

test('an award that stops goes on with those who are still without one', async ({ page, club }) => {
  const { press, tab, sheet } = stepsOn(page);
  const create = 'POST /stakeholders_dashboard/certificate/create/';
  // Athlete ids in the order they were sent. Refused attempts count too, which the trace at the
  // end relies on.
  const created = () =>
    club.requests
      .filter(({ method, path }) => create === `${method} ${path}`)
      .map(({ body }) => body.athlete_id);
  // Stands in for the browser's share sheet: the shared text becomes the page title, where the
  // test can read it. It must be set before the page is opened.
  await page.addInitScript(() => {
    Object.assign(navigator, { share: async ({ text = '' }) => void (document.title = text) });
  });
  await page.goto('/rewards');
  await tab('Certificates');
  await press('Create Certificate', /^Sport/, 'Football', /^Team/, 'Football U16', /^Athletes/);
  // `nth` counts from zero, so the first checkbox is passed over and the three after it are
  // ticked.
  for (const place of [1, 2, 3]) await page.getByRole('checkbox').nth(place).click();
  await page.keyboard.press('Escape');
  await expect(sheet).toContainText('3 athletes');
  await press(/^Certificate Type/, 'Achievement', 'Open calendar for Date Awarded', 'Today');
  await press(/^Category/, 'Performance');
  await page.getByLabel('Achievement Description', { exact: true }).fill('Three goals in one match');

  // The first goes through, the second doesn't.
  const stopAfterOne = (after?: Promise<void>) => {
    const body = { message: 'The printer is out of paper.' };
    // The order of the two twists matters: the one added last is met first. So `after: 0` lets one
    // certificate through and is used up, and the refusal meets the one after it.
    club.twist(create, { status: 400, body, after, times: 1 });
    club.twist(create, { after: 0, times: 1 });
  };
  // `count` is how many were to be awarded in that run, 3 at first and 2 in the second; the open
  // part of the pattern takes whatever name the series stopped at.
  const stopped = (count: number) =>
    page.getByText(
      new RegExp(`Created 1 of ${count} certificates, then stopped at \\S.*: The printer is out of paper.`),
    );
  const answer = held();
  stopAfterOne(answer.until);
  await press('Create Certificate');
  // The second request must have arrived, and be waiting for its held answer, before the form is
  // closed over it.
  await expect.poll(created).toHaveLength(2);
  await press('Close', 'Leave');
  await expect(sheet).toBeHidden();
  // While the series runs on behind the closed form, no other can be started.
  await expect(page.getByRole('button', { name: 'Create Certificate' })).toBeDisabled();
  answer.release();
  // The outcome is told although the form that began it has been left.
  await expect(stopped(3)).toBeVisible();
  await press('OK');
  await expect(page.getByText('Certificates & Awards (261)')).toBeAttached();

  await press('Create Certificate');
  // The form comes back with the two athletes who are still without a certificate.
  await expect(sheet).toContainText('2 athletes');
  stopAfterOne();
  await press('Create Certificate');
  await expect(stopped(2)).toBeVisible();
  await press('OK');
  await expect(sheet).toContainText('1 selected');
  await press('Create Certificate');
  await expect(page.getByText('Certificates & Awards (263)')).toBeVisible();
  // With athletes A, B and C, the runs send A and B, then B and C, then C. B and C were refused
  // once each, so `rest` is B, C, C, and A never appears again. That makes three certificates in
  // all, hence 261 after the first run and 263 after the last.
  const [first, second, ...rest] = created();
  expect(rest).toEqual([second, expect.any(Number), expect.any(Number)]);
  expect(rest).not.toContain(first);
  expect(rest[1]).toBe(rest[2]);

  await press(/Achievement.* · .*Performance/);
  await expect(sheet).toContainText('Three goals in one match');
  await press('Share certificate');
  await expect(page).toHaveTitle(/^Certificate of Achievement\s+Awarded to .*Three goals in one match$/s);
});

test('the last certificate of a page takes the page with it', async ({ page, club }) => {
  const { press, tab } = stepsOn(page);
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}`, 'Content-Type': 'application/json' };
  const award = { athlete_id: 5, sport_id: 1, team_id: 4, type_id: 1, category_id: 1 };
  const body = JSON.stringify({
    ...award,
    date_certified: '2026-03-01',
    achievement_description: 'Night run',
  });
  // Eleven is one more than a page holds, so the second page has a single row. They are sent
  // straight to the server, which is quicker than filling the form.
  for (let count = 0; count < 11; count += 1) {
    await fetch(`${club.url}/stakeholders_dashboard/certificate/create/`, { method: 'POST', headers, body });
  }
  await page.goto('/rewards');
  await tab('Certificates');
  // Narrows the list to the eleven made above, found by their description in lower case.
  await page.getByPlaceholder(/^Search athletes/).fill('night run');
  await expect(page.getByText('Page 1 of 2')).toBeVisible();
  await press('Next page');
  const rows = page.getByRole('button', { name: /^Karim Mansour/ });
  await expect(rows).toHaveCount(1);
  await press('Delete Karim Mansour’s certificate', 'Delete');
  // Ten certificates fit on one page. The list must step back from the emptied second page by
  // itself, and the page counter goes.
  await expect(rows).toHaveCount(10);
  await expect(page.getByText(/^Page \d/)).toBeHidden();

  // Begins to listen before the press and is awaited after it; otherwise the download could start
  // unnoticed.
  const file = page.waitForEvent('download');
  await press('Export Report');
  expect((await file).suggestedFilename()).toBe('certificates.xlsx');
  // The export carries the search but no page number, so it isn't cut down to the page on screen.
  expect(club.requests.findLast(({ query }) => query.is_export)?.query).toEqual({
    search: 'night run',
    is_export: 'true',
  });
});
