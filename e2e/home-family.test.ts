import { expect, held, test } from './journey';

test.describe('a parent with two children', () => {
  test.use({ signedInAs: 'parent' });

  test('follows one at a time: nothing of the other stays', async ({ page, club }) => {
    const child = (name: string) => page.getByRole('tab', { name: `View ${name}` });
    await page.goto('/');
    await expect(child('Karim Mansour')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('Football U16').first()).toBeVisible();

    // The answer for the other child takes its time.
    const answer = held();
    club.twist('GET /parent/parent-landing/', {
      after: answer.until,
      times: 1,
    });
    await child('Adam Mansour').click();
    await expect(page.getByRole('heading', { name: 'Adam Mansour' })).toBeVisible();
    await expect(page.getByText('Football U16')).toHaveCount(0);
    await expect(page.getByText('Attendance calendar')).toHaveCount(0);
    answer.release();
    await expect(page.getByText('Football U14').first()).toBeVisible();
    await expect(page.getByText('Football U16')).toHaveCount(0);

    await page.getByRole('button', { name: 'Previous month' }).click();
    await expect
      .poll(() => club.requests.findLast(({ path }) => path === '/parent/parent-landing/')?.query.player_id)
      .toBe('232');
  });

  test('hears of a failure, and of having no children only when it is so', async ({ page, club }) => {
    const none = page.getByText('No athletes are linked to your account yet.');
    const reconnect = club.twist('GET /parent/my-players/', { status: 500 });
    await page.goto('/');
    await expect(page.getByText('Could not load the dashboard.')).toBeVisible();
    await expect(none).toBeHidden();
    reconnect();
    club.twist('GET /parent/my-players/', { status: 200, body: { data: [], errors: false } });
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(none).toBeVisible();
  });
});

test.describe('a player', () => {
  test.use({ signedInAs: 'player' });

  test('sees today’s session, then another day’s with its details', async ({ page }) => {
    const entry = page.getByRole('button', { name: /:\d\d – \d\d:/ });
    await page.goto('/');
    await expect(entry).toContainText('upcoming');
    await page.getByRole('button', { name: /^8 Mar 2026/ }).click();
    await expect(entry).not.toContainText('upcoming');
    await entry.click();
    const details = page.getByRole('dialog');
    await expect(details.getByText('8 Mar 2026').first()).toBeVisible();
    await expect(details.getByText('Pitch 2')).toBeVisible();
  });
});
