import type { Page } from '@playwright/test';

import { expect, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test.describe('an administrator', () => {
  test.use({ signedInAs: 'admin' });

  test('sees what could be read, asks again for the rest, and goes on to a list', async ({ page, club }) => {
    club.twist('GET /stakeholders_dashboard/teams-count/', { status: 404, times: 1 });
    await page.goto('/');
    await expect(button(page, '— TEAMS')).toBeVisible();
    await expect(page.getByText('Couldn’t load your dashboard')).toBeVisible();
    await button(page, 'Try again').click();
    await expect(button(page, '40 TEAMS')).toBeVisible();
    await expect(page.getByText('Couldn’t load your dashboard')).toBeHidden();
    await button(page, /PLAYERS/).click();
    await expect(page).toHaveURL(/\/athletes\?tab=players$/);
  });

  test('finds the coaches behind their number each time, whatever was chosen there since', async ({
    page,
  }) => {
    const top = page.getByRole('tab', { name: 'Club Members' });
    await page.goto('/');
    for (const visit of ['first', 'second']) {
      await button(page, /COACHES/).click();
      await expect(top, visit).toBeInViewport();
      await expect(button(page, 'Filter by Coach'), visit).toHaveAttribute('aria-pressed', 'true');
      await button(page, /^All Users/).click();
      await top.click();
      await expect(page.getByText('M-20860')).toBeVisible();
      // Whoever comes back by himself finds his place.
      await page.mouse.move(195, 500);
      await expect(async () => {
        await page.mouse.wheel(0, 500);
        await expect(top).not.toBeInViewport({ timeout: 500 });
      }).toPass();
      await button(page, 'Dashboard').click();
      await page.goBack();
      await expect(top).not.toBeInViewport();
      await button(page, 'Dashboard').click();
    }
    // So he does where an earlier link had led there.
    for (const place of [/members/, /\/$/, /members/]) {
      await page.goBack();
      await expect(page).toHaveURL(place);
    }
    await expect(page).toHaveTitle(/^Members/);
    await expect(top).not.toBeInViewport();
  });
});

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('takes attendance two taps after the start', async ({ page, club }) => {
    const calendars = { status: 404, times: 2 };
    club.twist('GET /stakeholders_dashboard/teams/team-attendance-calendar/*', calendars);
    await page.goto('/');
    await button(page, 'Try again').click();
    const sessions = button(page, /^\d\d:\d\d – /);
    await expect(sessions).toHaveCount(5);
    await expect(sessions.first()).toContainText(/\s0[1-5]\sMAR/);

    await button(page, / 13 Mar 2026/).click();
    await expect(sessions).toHaveCount(1);
    await button(page, 'Show all').click();
    await expect(sessions).toHaveCount(5);
    await button(page, / 11 Mar 2026/).click();
    await sessions.click();
    await expect(page).toHaveURL(/\/team-detail\?.*tab=attendance&date=2026-03-11/);
    // Four players at least are there to be marked.
    const fourth = await page.getByRole('checkbox').nth(3).boundingBox();
    const bar = await page.getByRole('navigation').filter({ visible: true }).boundingBox();
    expect(fourth && fourth.y + fourth.height).toBeLessThan(bar?.y ?? 0);

    const session = button(page, /11 Mar 2026.* choose/);
    await button(page, 'Previous session').click();
    await expect(session).toBeHidden();
    await button(page, 'Dashboard').click();
    await sessions.click();
    await expect(session).toBeVisible();
  });
});

test.describe('a supervisor', () => {
  test.use({ signedInAs: 'supervisor' });

  test('chooses a team, and opens the sheet of one of its days', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('34COACHES')).toBeVisible();
    await button(page, 'Football U18').first().click();
    await expect(page.getByText('4COACHES', { exact: true })).toBeVisible();
    await button(page, 'Previous month').click();
    for (const visit of ['first', 'second']) {
      await button(page, /\b12 \w+ \d{4}/).click();
      await expect(page).toHaveURL(/\/attendance\?tab=sheet&date=\d{4}-\d\d-12&team_id=3$/);
      const team = button(page, 'Team').filter({ visible: true });
      await expect(team, visit).toHaveText(/Football U18/);
      await team.click();
      await button(page, 'Football U16').click();
      await expect(team).toHaveText(/Football U16/);
      await button(page, 'Dashboard').click();
    }
  });
});
