import { expect, held, test } from './journey';

test.use({ signedInAs: 'player' });

test('categories that come later move no post under the finger', async ({ page, club }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const answer = held();
  club.twist('GET /news/categories/', { after: answer.until });
  await page.goto('/news');
  await page
    .getByText(/^\d+ going$/)
    .first()
    .waitFor();
  const first = page.getByTestId('row').first();
  await first.waitFor();
  const before = await first.boundingBox();
  const category = page.getByRole('tab', { name: 'Announcements' });
  await expect(category).toHaveCount(0);
  answer.release();
  await category.waitFor();
  expect((await first.boundingBox())?.y).toBe(before?.y);
});

test('a post that was opened is still open after scrolling away and back', async ({ page }) => {
  await page.goto('/news');
  await page.getByText('Read more').first().click();
  const story = page.getByRole('button', { expanded: true });
  await expect(story).toHaveCount(1);
  const rows = page.getByTestId('row');
  const scroll = (by: number) => page.mouse.wheel(0, by);
  await page.mouse.move(195, 400);
  // Others near it are no longer drawn.
  await expect(async () => {
    await scroll(2000);
    expect(await rows.nth(1).getByRole('button').count()).toBe(0);
  }).toPass();
  await expect(async () => {
    await scroll(-2000);
    expect(await rows.nth(1).getByRole('button').count()).toBeGreaterThan(0);
  }).toPass();
  await expect(story).toHaveCount(1);
});
