import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

test('a row is drawn along with the mouse, and only a click presses what stands in it', async ({ page }) => {
  await page.goto('/reservations');
  const hour = page.getByRole('button', { name: /^Reserve Pitch 2 at/ }).nth(1);
  await hour.scrollIntoViewIfNeeded();
  const { x, y } = (await hour.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  await page.mouse.move(x - 40, y + 20, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => (await hour.boundingBox())?.x).toBeCloseTo(x - 60, 0);
  await expect(hour).toHaveAttribute('aria-pressed', 'false');
  await page.mouse.click(x - 40, y + 20);
  await expect(hour).toHaveAttribute('aria-pressed', 'true');
});

test('who clicks into a window that was in sight all the time sees what is true now', async ({
  page,
  club,
  setDate,
}) => {
  await page.goto('/contracts');
  const counts = () => club.requests.filter(({ path }) => path.endsWith('/contracts-count/')).length;
  const focus = () => page.evaluate(() => window.dispatchEvent(new Event('focus')));
  await page.waitForLoadState('networkidle');
  await focus();
  await setDate(new Date(club.now().getTime() + 60_000));
  expect(counts()).toBe(1);
  await focus();
  await expect.poll(counts).toBe(2);
});
