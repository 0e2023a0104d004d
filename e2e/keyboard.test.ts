import type { Locator } from '@playwright/test';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

/** An iPhone's: the page keeps its height under it, and moves up until the field is seen. */
function addKeyboard() {
  const view = window.visualViewport;
  if (!view) return;
  let covered = 0;
  let moved = 0;
  Object.defineProperties(view, {
    height: { get: () => document.documentElement.clientHeight - covered },
    offsetTop: { get: () => moved },
  });
  const move = (to: number) => {
    moved = to;
    for (const event of ['resize', 'scroll']) view.dispatchEvent(new Event(event));
  };
  addEventListener('focusin', ({ target }) => {
    if (!(target instanceof Element) || !target.matches('input, textarea')) return;
    covered = 440;
    if (target.getBoundingClientRect().bottom > moved + view.height) move(covered);
    else move(moved);
  });
  window.scrollTo = () => {
    if (moved) move(0);
  };
}

/** By a tap, or as the keyboard's own "Next" does. */
async function writeIn(field: Locator, way: 'click' | 'focus' = 'click') {
  await field[way]();
  // The page moves at once, and what makes room for the keyboard a little later.
  await field.page().waitForTimeout(600);
  const isSeen = () =>
    field.evaluate((input) => {
      const { left, top, bottom } = input.getBoundingClientRect();
      const { offsetTop = 0, height = 0 } = window.visualViewport ?? {};
      const isFree = [top + 2, bottom - 2].every((y) =>
        input.contains(document.elementFromPoint(left + 20, y)),
      );
      return isFree && top >= offsetTop && bottom <= offsetTop + height;
    });
  await expect.poll(isSeen, `${field} is seen`).toBe(true);
}

test('on a phone one sees the field that one writes in', async ({ page }) => {
  await page.addInitScript(addKeyboard);
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();

  await page.goto('/members');
  await press(/^Add/);
  await writeIn(page.getByLabel('First Name'));
  await writeIn(page.getByLabel('Phone Number'));
  await page.getByRole('button', { name: 'Nationality' }).click();
  await writeIn(page.getByLabel('Search Nationality'));

  await page.goto('/members?tab=board');
  await press(/^Add/);
  await writeIn(page.getByLabel('Key Achievements'));

  await page.goto('/news');
  await press(/comment/i);
  await writeIn(page.getByLabel('Comment text'));

  await page.goto('/news');
  await press('New post');
  await writeIn(page.getByLabel('Title'));
  await writeIn(page.getByLabel('Content'), 'focus');

  await page.goto('/chat');
  await press(/Salma Aziz/);
  await writeIn(page.getByLabel('Message', { exact: true }));
});
