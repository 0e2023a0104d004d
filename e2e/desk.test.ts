import type { Locator } from '@playwright/test';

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
  // This comes with the answer.
  await page.getByText('In effect').waitFor();
  await focus();
  await setDate(new Date(club.now().getTime() + 60_000));
  expect(counts()).toBe(1);
  await focus();
  await expect.poll(counts).toBe(2);
});

/** Gives whether the browser leaves the file to the app. */
const dropOn = (place: Locator, name: string, type: string) =>
  place.evaluate(
    (element, [fileName, fileType]) => {
      const dataTransfer = new DataTransfer();
      dataTransfer.items.add(new File(['…'], fileName, { type: fileType }));
      return !element.dispatchEvent(new DragEvent('drop', { dataTransfer, bubbles: true, cancelable: true }));
    },
    [name, type] as const,
  );

test('a field takes the picture that is dropped on it, and no file takes the place of the app', async ({
  page,
}) => {
  await page.goto('/contracts');
  await page.getByRole('button', { name: 'Add contract' }).click();
  const words = page.getByText('Click to browse or drag and drop');
  for (const name of ['first.png', 'second.png']) {
    expect(await dropOn(words, name, 'image/png')).toBe(true);
    await expect(page.getByText(name)).toBeVisible();
  }
  expect(await dropOn(page.getByLabel('Contract Title'), 'third.png', 'image/png')).toBe(true);
  const refusal = page.getByRole('dialog', { name: 'Image format not supported' });
  for (const type of ['application/pdf', '']) {
    await dropOn(words, 'letter', type);
    await refusal.getByRole('button', { name: 'OK', exact: true }).click();
  }
  await expect(page.getByText('second.png')).toBeVisible();
});

test('the second of two quick Enters on a notice doesn’t send the form below it again', async ({
  page,
  club,
}) => {
  club.twist('PUT *', { lost: true, status: 504 });
  await page.goto('/contracts');
  await page
    .getByRole('button', { name: /^Actions for/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByLabel('Contract Title').fill('Season 2030');
  const save = page.getByRole('button', { name: 'Save Changes' });
  await save.click();
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toBeFocused();
  // On a busy machine two presses that wait for each other would be slow ones.
  const keys = await page.context().newCDPSession(page);
  const enter = { key: 'Enter', code: 'Enter', windowsVirtualKeyCode: 13, text: '\r' };
  await Promise.all(
    (['keyDown', 'keyUp', 'keyDown', 'keyUp'] as const).map((type) =>
      keys.send('Input.dispatchKeyEvent', { ...enter, type }),
    ),
  );
  await expect(save).toBeFocused();
  await page.waitForTimeout(500);
  expect(club.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});
