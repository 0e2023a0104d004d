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
