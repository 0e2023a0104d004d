import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('goes back out of what lies on the page before leaving the page', async ({ page }) => {
    await page.goto('/');
    const sheet = page.getByRole('dialog');
    const openAndGoBack = async () => {
      await button(page, 'Profile').click();
      await expect(sheet).toBeVisible();
      await page.goBack();
      await expect(sheet).toBeHidden();
    };
    // Also where nothing of the app lies behind the page.
    await openAndGoBack();
    await button(page, 'Sports').click();
    await openAndGoBack();
    await expect(page).toHaveURL(/\/sports$/);
    await expect(page).toHaveTitle(/^Sports Management · /);
    await page.goBack();
    await expect(page).toHaveURL(/\/$/);
    await expect(page).toHaveTitle(/^Dashboard · /);
  });

  for (const tells of [true, false]) {
    test(`leaves the site only from its first page${tells ? '' : ', also where a browser doesn’t say what lies below'}`, async ({
      page,
    }) => {
      if (!tells)
        await page.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }));
      const sheet = page.getByRole('dialog');
      const visitSports = async () => {
        await button(page, 'Sports').click();
        await expect(page).toHaveTitle(/^Sports/);
        await page.goBack();
        await expect(page).toHaveTitle(/^Dashboard/);
      };
      const leave = async () => {
        await page.goBack();
        await expect(page).toHaveURL(/ico$/);
      };
      await page.goto('/favicon.ico');
      await page.goto('/');
      await visitSports();
      await button(page, 'Profile').click();
      await expect(sheet).toBeVisible();
      await page.goBack();
      await expect(sheet).toBeHidden();
      await expect(page).toHaveTitle(/^Dashboard/);
      await leave();
      // Whoever has gone back too far begins where he was.
      await page.goForward();
      await visitSports();
      await leave();
    });
  }

  test('takes back a tap whose answer is still on its way', async ({ page }) => {
    await page.route('**/ProfileSheet-*.js', () => {});
    await page.goto('/sports');
    await button(page, 'Profile').click();
    const coming = page.getByRole('progressbar', { name: 'Loading' });
    await expect(coming).toBeVisible();
    await page.goBack();
    await expect(coming).toBeHidden();
    await expect(page).toHaveURL(/sports$/);
  });

  test('leaves with the next step, also where a dialog closed late', async ({ page }) => {
    // The page finds time only while the browser is on its way back to it.
    await page.addInitScript(() => {
      const tasks: IdleRequestCallback[] = [];
      window.requestIdleCallback = (task) => tasks.push(task);
      const run = () => tasks.splice(0).forEach((task) => task({ didTimeout: true, timeRemaining: () => 0 }));
      window.addEventListener('popstate', run);
      const go = history.go.bind(history);
      history.go = (by) => void setTimeout(go, 300, by);
    });
    await page.goto('/favicon.ico');
    await page.goto('/');
    await button(page, 'Profile').click();
    const sheet = page.getByRole('dialog');
    await expect(sheet).toBeVisible();
    await page.goBack();
    await expect(sheet).toBeHidden();
    await page.goBack();
    await expect(page).toHaveURL(/ico$/);
  });

  test('is asked before the browser’s own way back drops what is typed', async ({ phoneOf, club }) => {
    const page = await phoneOf('admin');
    await page.goto('/more');
    await page.getByRole('button', { name: /^Settings/ }).click();
    await page.getByRole('tab', { name: 'General' }).click();
    const name = page.getByLabel('Club Name');
    await name.fill('Lakeside Club');
    await page.goBack();
    await button(page, 'Keep editing').click();
    await expect(page.getByText('Discard changes?')).toBeHidden();
    await expect(name).toHaveValue('Lakeside Club');
    // There is nothing to wait for once the club has refused, and leaving would lose the name.
    const answer = held();
    const refusal = { status: 400, body: { message: 'Not today.' } };
    club.twist('PUT /stakeholders_dashboard/club-settings/', { ...refusal, after: answer.until, times: 1 });
    await button(page, 'Save club settings').click();
    await page.goBack();
    await expect(page.getByText('Still being saved')).toBeVisible();
    answer.release();
    await expect(page.getByText('Not today.')).toBeVisible();
    await expect(page.getByText('Still being saved')).toBeHidden();
    await button(page, 'OK').click();
    await expect(name).toHaveValue('Lakeside Club');
    await page.goBack();
    await button(page, 'Discard').click();
    await expect(page).toHaveURL(/more$/);
  });

  test('keeps a half-filled form when the page is loaded again, or was opened over another by hand', async ({
    page,
  }) => {
    await page.goto('/more');
    await page.goto('/matches');
    await button(page, 'Add match').click();
    await button(page, 'Add rival').last().click();
    const rival = page.getByLabel('Rival name');
    await rival.fill('Red Star');
    const asked: string[] = [];
    page.on('dialog', (question) => {
      asked.push(question.type());
      void question.dismiss();
    });
    await page.evaluate(() => window.location.reload());
    await expect.poll(() => asked).toEqual(['beforeunload']);
    await page.goBack();
    await button(page, 'Keep editing').click();
    await expect(rival).toHaveValue('Red Star');
  });

  test('is signed out by itself once a like is stored', async ({ page, club }) => {
    const answer = held();
    club.twist('POST /news/*', { after: answer.until });
    await page.goto('/news');
    await page.getByRole('button', { name: /^Like/ }).first().click();
    await button(page, 'Profile').click();
    await button(page, 'Sign out').click();
    await expect(page.getByText('Still being saved')).toBeVisible();
    answer.release();
    await expect(page).toHaveURL(/\/landing$/);
  });

  test('hears why the session has ended, wherever that happens', async ({ page, club }) => {
    await page.goto('/');
    await button(page, 'More').click();
    club.expire();
    await page.getByRole('button', { name: /^Competitions/ }).click();
    const notice = page.getByRole('dialog').filter({ hasText: 'Session expired' });
    await expect(notice).toBeVisible();
    await expect(page).toHaveURL(/\/landing$/);
    await page.goBack();
    await expect(notice).toBeHidden();
    await expect(page).toHaveURL(/\/landing$/);
  });

  test('meets only what is in view on the way through the page', async ({ page }) => {
    await page.goto('/sports');
    await page.getByRole('heading', { name: 'Sports Management' }).waitFor();
    await button(page, 'Dashboard').click();
    await page.getByRole('heading', { name: 'Coach', level: 1 }).waitFor();
    for (let stops = 0; stops < 12; stops += 1) {
      await page.keyboard.press('Tab');
      const seen = await page.evaluate(() => {
        const { x, y, width, height } = document.activeElement?.getBoundingClientRect() ?? new DOMRect();
        return document.activeElement?.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      });
      expect(seen, `stop ${stops}`).toBe(true);
    }
  });

  test('waits for a new screen with the club’s crest, never before a white page', async ({ page }) => {
    const gate = held();
    await page.route(/sports.*\.js$/, (route) => gate.until.then(() => route.continue()));
    await page.goto('/');
    await button(page, 'Sports').click();
    await expect(page.getByRole('progressbar')).toBeVisible();
    gate.release();
    await expect(page.getByRole('heading', { name: 'Sports Management' })).toBeVisible();
  });

  test('comes to no harm by an address that somebody has made up', async ({ page }) => {
    for (const address of [
      '/team-detail?id=1&id=2&name=a&name=b&tab=calendar&tab=roster',
      '/team-detail?id=1&name=%E0%A4%A&tab=attendance&date=2026-99-99',
      '/attendance?tab=sheet&date=yesterday&team_id=..%2F..%2Fmembers&session_id=%0A',
    ]) {
      await page.goto(address);
      await expect(button(page, 'Back')).toBeVisible();
    }
    await page.goto('/team-detail?id=99999&name=Call%200800%20123');
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(page.getByText('0800')).toHaveCount(0);
    await page.goto('/team-detail?id=falcons');
    await expect(page.getByText('Nothing to show here')).toBeVisible();
    await page.goto('/player-detail');
    await expect(page.getByText('The player profile is unavailable right now.')).toBeVisible();
  });
});

test.describe('who keeps the attendance sheet', () => {
  test.use({ signedInAs: 'attendanceCoach' });

  test('hears that the register is closed, and nothing of it is read', async ({ page, club }) => {
    await page.goto('/athletes');
    await expect(page.getByText('Not open to you')).toBeVisible();
    expect(club.requests.filter(({ path }) => path.includes('athlete'))).toEqual([]);
    await button(page, 'Back').click();
    await expect(page).toHaveURL(/\/more$/);
  });
});

test.describe('a parent', () => {
  test.use({ signedInAs: 'parent' });

  test('finds the page that was opened first as it was left', async ({ page }) => {
    const leaveAndComeBack = async () => {
      await button(page, 'More').click();
      await expect(page).toHaveURL(/more$/);
      await page.goBack();
    };
    await page.goto('/');
    const child = page.getByRole('tab', { name: 'View Adam Mansour' });
    const month = page.getByText(/^\w{3} 20\d\d$/);
    await child.click();
    const before = await month.innerText();
    const earlier = button(page, 'Previous month');
    await earlier.click();
    await expect(month).not.toHaveText(before);
    const chosen = await month.innerText();
    const place = () => earlier.evaluate((control) => Math.round(control.getBoundingClientRect().y));
    // Further down than it began.
    await earlier.evaluate((control) => control.scrollIntoView({ block: 'start' }));
    const left = await place();
    await leaveAndComeBack();
    await expect(child).toHaveAttribute('aria-selected', 'true');
    await expect(month).toHaveText(chosen);
    await expect.poll(place).toBe(left);
  });
});
