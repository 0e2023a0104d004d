/*
 * Checks that lists stay steady for the person using them: a late answer, a long scroll, a page
 * turn or a save must not move, close or bring back the wrong rows. Where timing matters,
 * club.twist ties an answer of the server to held(), and the test looks at the page before it
 * calls release. The twist is set before the step that sends the request. The tests run as a
 * player, except those of the describe block, which run as an admin.
 */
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
  // Measured only once the "going" text and a row are drawn, so that their own arrival can't pass
  // for a shift caused by the categories.
  const before = await first.boundingBox();
  const category = page.getByRole('tab', { name: 'Announcements' });
  // Proves that the answer is still held, so the position above was taken without the categories.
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
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(195, 400);
  // Others near it are no longer drawn.
  await expect(async () => {
    // toPass runs the whole block again, scroll included, until the row has lost its buttons.
    await scroll(2000);
    expect(await rows.nth(1).getByRole('button').count()).toBe(0);
  }).toPass();
  await expect(async () => {
    await scroll(-2000);
    expect(await rows.nth(1).getByRole('button').count()).toBeGreaterThan(0);
  }).toPass();
  await expect(story).toHaveCount(1);
});

test.describe('a manager', () => {
  test.use({ signedInAs: 'admin' });

  test('who has turned the page never meets the rows before again', async ({ page }) => {
    await page.goto('/crm-members');
    const first = 'M-20860';
    const row = page.getByTestId('row').first();
    await expect(row).toContainText(first);
    // A handle keeps the array alive in the page, where the observer goes on filling it; a plain
    // evaluate would copy it while still empty.
    const drawn = await page.evaluateHandle(() => {
      const texts: string[] = [];
      new MutationObserver(() =>
        texts.push(document.querySelector<HTMLElement>('[data-testid=row]')?.innerText ?? ''),
      ).observe(document.body, { childList: true, subtree: true });
      return texts;
    });
    await page.getByRole('button', { name: 'Next page' }).click();
    await expect(row).toContainText('M-20840');
    // Copied once the new page shows. Of ['M-20860…', '', 'M-20840…'] the check below takes the
    // part from the '' on, where the old row may not turn up again.
    const texts = await drawn.jsonValue();
    // They have gone for the cover, and those of the next page come from under it.
    expect(texts.slice(texts.indexOf('')).join()).not.toContain(first);
  });

  test('sees in a row what was changed before its list is read again', async ({ page, club }) => {
    const press = async (...names: (string | RegExp)[]) => {
      for (const name of names) await page.getByRole('button', { name }).last().click();
    };
    const row = page.getByTestId('row').first();
    const form = page.getByRole('dialog');
    // Closes the form while the list's next answer is held, and hands back the release, so the
    // caller can look at the row in between.
    const saved = async (list: string, looksFirst = false) => {
      const answer = held();
      club.twist(`GET ${list}`, { after: answer.until });
      // This twist has no delay and counts for one GET, so that a look at the list ahead of the
      // reread isn't held as well.
      if (looksFirst) club.twist(`GET ${list}`, { times: 1 });
      await press(/^Save/);
      await expect(form).toHaveCount(0);
      return answer.release;
    };

    await page.goto('/matches');
    await row.getByRole('button', { name: /^Edit match, / }).click();
    await press(/^Rival/, 'Harbour City');
    let release = await saved('*/matches/');
    // Checked before release(), so the new rival can't have come from the reread.
    await expect(row.getByRole('heading')).toHaveText(/ vs Harbour City$/);
    release();

    await page.goto('/contracts');
    await row.getByRole('button', { name: /^Actions for / }).click();
    await press('Edit', 'Select Member');
    await page.getByPlaceholder('Search members…').fill('mona sab');
    await press(/^Mona Sabry/);
    release = await saved('*/contracts/', true);
    await expect(row).toContainText('Mona Sabry');
    release();
  });
});
