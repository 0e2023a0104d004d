import type { Locator, Page } from '@playwright/test';

import { expect, test } from './journey';

/** The gallery of the interface kit, a build of its own. */
const visit = async (page: Page, piece = '', look = 'lang=en&theme=light') => {
  await page.goto(`${process.env.GALLERY_ADDRESS}/${encodeURIComponent(piece)}?${look}`);
  await page
    .getByRole(piece ? 'heading' : 'link')
    .first()
    .waitFor();
};

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

interface Frame {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The room that several controls take together, as far as they can be seen. */
const frameOf = (controls: Locator): Promise<Frame> =>
  controls.evaluateAll((all) => {
    const seen = all
      .map((control) => ({ control, box: control.getBoundingClientRect() }))
      .filter(({ control, box }) =>
        control.contains(document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2)),
      )
      .map(({ box }) => box);
    return {
      left: Math.min(...seen.map((box) => box.left)),
      right: Math.max(...seen.map((box) => box.right)),
      top: Math.min(...seen.map((box) => box.top)),
      bottom: Math.max(...seen.map((box) => box.bottom)),
    };
  });

/** Walks on with the Tab key, as somebody without a pointer does. */
async function walkTo(page: Page, name: string) {
  const reached = () =>
    page.evaluate(() => {
      const here = document.activeElement;
      return here?.getAttribute('aria-label') ?? here?.textContent;
    });
  for (let steps = 0; steps < 70 && (await reached()) !== name; steps += 1) await page.keyboard.press('Tab');
  expect(await reached()).toBe(name);
}

test.describe('on a small phone, in an Arabic form', () => {
  test.use({ language: 'ar' });

  test('a list lies at its field and on the screen', async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await visit(page, 'FormModal', 'lang=ar&theme=dark');
    await button(page, 'إضافة فريق').click();

    for (const name of ['الجنس', 'الفرع']) {
      const field = button(page, name);
      await field.scrollIntoViewIfNeeded();
      const at = await frameOf(field);
      await field.click();
      const rows = page.getByRole('dialog', { name: 'اختيار' }).getByRole('button');
      await rows.first().waitFor();
      const list = await frameOf(rows);

      expect(Math.abs(list.left - at.left)).toBeLessThan(3);
      expect(Math.abs(list.right - at.right)).toBeLessThan(3);
      const gap = Math.max(list.top - at.bottom, at.top - list.bottom);
      expect(gap).toBeGreaterThan(0);
      // The last row in view may be cut in half.
      expect(gap).toBeLessThan(40);
      expect(list.top).toBeGreaterThan(0);
      expect(list.bottom).toBeLessThan(568);
      await rows.first().click();
      await expect(rows).toHaveCount(0);
    }
  });
});

test('figures fit their place, also when their face comes late', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.route('**/*.woff2', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await visit(page, 'ModuleHero', 'lang=ar&theme=light');
  const cutOff = () =>
    page
      .getByText(/^[\d.,]+%?$/)
      .evaluateAll(
        (figures) => figures.filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth).length,
      );
  await page.evaluate(() => document.fonts.ready);
  await expect.poll(cutOff).toBe(0);
});

test('a list is walked through with the arrow keys; Escape closes it and nothing else', async ({ page }) => {
  await visit(page, 'FormModal');
  await button(page, 'Add Team').click();
  const gender = button(page, 'Gender');
  await gender.press('Enter');
  await expect(button(page, 'Boys')).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('Enter');
  await expect(gender).toContainText('Girls');

  // Right away it would be the second of two quick ones.
  await page.waitForTimeout(500);
  await gender.press('Enter');
  await expect(button(page, 'Girls')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Boys')).toBeHidden();
  await expect(gender).toBeFocused();
});

test('a touch beside an open list closes it, and presses nothing below', async ({ page }) => {
  await visit(page, 'FormModal');
  await button(page, 'Add Team').click();
  const gender = button(page, 'Gender');
  await button(page, 'Cancel').click({ trial: true });
  const { left, top } = await frameOf(button(page, 'Cancel'));
  await gender.click();
  await button(page, 'Boys').click({ trial: true });
  await page.touchscreen.tap(left + 20, top + 20);
  await expect(button(page, 'Boys')).toBeHidden();
  // The form is still there.
  await gender.click();
  await expect(button(page, 'Boys')).toBeVisible();
});

test('a sheet can be closed as soon as it stands, and takes no taps while it fades', async ({ page }) => {
  await visit(page, 'Sheets');
  // At the very moment, which no key press from outside would meet.
  const pressed = page.evaluate(
    () =>
      new Promise<void>((done) => {
        new MutationObserver((_, observer) => {
          if (!document.querySelector('dialog[open]')) return;
          observer.disconnect();
          document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
          done();
        }).observe(document.body, { subtree: true, childList: true, attributes: true });
      }),
  );
  await button(page, 'ActionMenu').click();
  await pressed;
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, 'ActionMenu').click();
  await button(page, 'Suspend').click({ trial: true });
  const reached = await button(page, 'Suspend').evaluate(async (control) => {
    const { x, y } = control.getBoundingClientRect();
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    await new Promise(requestAnimationFrame);
    return control.contains(document.elementFromPoint(x + 20, y + 20));
  });
  expect(reached).toBe(false);
  await expect(page.locator('dialog')).toHaveCount(0);

  // Opened again while it fades, it waits until it has gone, and can be closed by then.
  await button(page, 'ActionMenu').evaluate(async (opener: HTMLElement) => {
    const press = async (act: () => void) => {
      act();
      await new Promise(requestAnimationFrame);
    };
    const close = () =>
      document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    await press(() => opener.click());
    await press(close);
    await press(() => opener.click());
    await press(close);
    await new Promise((done) => setTimeout(done, 500));
  });
  await expect(page.locator('dialog')).toHaveCount(0);
});

test('the keyboard stays in the dialog that has taken the place of another', async ({ page }) => {
  await visit(page, 'Sheets');
  await button(page, 'One sheet after another').press('Enter');
  await button(page, 'Add a comment').press('Enter');
  const comment = page.getByLabel('Your comment', { exact: true });
  await comment.focus();
  // Until the first one has gone.
  await page.keyboard.type('Runs well, and passes.', { delay: 40 });
  await expect(comment).toHaveValue('Runs well, and passes.');
  await page.keyboard.press('Escape');
  await expect(comment).toBeHidden();
  await expect(button(page, 'One sheet after another')).toBeFocused();
});

test('among 5,000 names one is found by typing, and only those in view are drawn', async ({ page }) => {
  await visit(page, 'Choosing people');
  await button(page, 'Coach').first().click();
  const rows = page.getByRole('dialog').getByRole('button');
  await expect(rows.nth(4)).toBeVisible();
  expect(await rows.count()).toBeLessThan(40);

  await page.keyboard.type('salma gamal zaki');
  await expect(rows.first()).toHaveText(/^Salma Gamal Zaki/);
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(button(page, 'Coach').first()).toHaveText(/^Salma Gamal Zaki/);
});

test('a list of thousands goes on by itself, and only what is near is drawn', async ({ page }) => {
  await visit(page, 'PagedList');
  const rows = button(page, /^\d+ /);
  await expect(rows.first()).toBeVisible();
  await rows.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    // That one or a later one: a long way may be scrolled at once.
    await expect(button(page, /^([3-9]\d\d|\d{4}) /).first()).toBeVisible({ timeout: 100 });
  }).toPass();
  expect(await rows.count()).toBeLessThan(200);

  await page.getByLabel('Search people').fill('layla nabil');
  await expect(page.getByText('2 Layla Nabil', { exact: true })).toBeVisible();
});

test('a page that fails is asked for again only by the user', async ({ page }) => {
  await visit(page, 'PagedList that fails');
  await expect(page.getByText('The register is closed.')).toHaveCount(2);
  await expect(page.getByText('1 Omar Hassan', { exact: true })).toBeVisible();
});

test('a failed save keeps the form and what was typed, under the notice that says so', async ({ page }) => {
  await visit(page, 'FormModal');
  await button(page, 'Add Team').click();
  const form = page.getByRole('dialog', { name: 'Add New Team' });
  const name = page.getByLabel('Team Name', { exact: true });
  await expect(form.getByRole('button', { name: 'Add Team' })).toBeDisabled();
  await name.fill('Lions');
  await button(page, 'Gender').click();
  await button(page, 'Girls').click();
  await form.getByRole('button', { name: 'Add Team' }).press('Enter');

  const ok = button(page, 'OK');
  await expect(ok).toBeFocused();
  const onTop = await ok.evaluate((answer) => {
    const { x, y } = answer.getBoundingClientRect();
    return answer.contains(document.elementFromPoint(x + 30, y + 20));
  });
  expect(onTop).toBe(true);

  // Whoever presses Enter once more saves again, and doesn't lose the form.
  await page.keyboard.press('Enter');
  await expect(form.getByRole('button', { name: 'Add Team' })).toBeFocused();
  await expect(name).toHaveValue('Lions');
  await page.waitForTimeout(500);
  await page.keyboard.press('Enter');
  await expect(name).toBeHidden();
});

test('a date and a time are chosen without a pointer', async ({ page }) => {
  await visit(page, 'DateField');
  const birth = button(page, 'Open calendar for Date of birth');
  await birth.press('Enter');
  await expect(button(page, '2012-08-05')).toBeFocused();
  await walkTo(page, 'Next month');
  await page.keyboard.press('Enter');
  await walkTo(page, '2012-09-12');
  await page.keyboard.press('Enter');
  await expect(birth).toContainText('2012-09-12');
  await expect(birth).toBeFocused();

  await visit(page, 'Time picker');
  const begin = button(page, 'Begins at');
  await begin.press('Enter');
  await expect(button(page, '6, Hour')).toBeFocused();
  for (const choice of ['8, Hour', '45, Min', 'Done']) {
    await walkTo(page, choice);
    await page.keyboard.press('Enter');
  }
  await expect(begin).toContainText('8:45 PM');
});

for (const look of ['lang=en&theme=light', 'lang=ar&theme=dark']) {
  test(`every piece is drawn within the screen: ${look}`, async ({ page }) => {
    await visit(page, '', look);
    const links = page.getByRole('link');
    const names = await links.evaluateAll((all) => all.map((link) => link.getAttribute('aria-label') ?? ''));
    expect(names.length).toBeGreaterThan(30);
    for (const name of names) {
      // This one fails on purpose, and says so.
      if (name === 'ErrorBoundary') continue;
      await page.getByRole('link', { name, exact: true }).click();
      await page.getByRole('heading', { name, exact: true }).waitFor();
      expect(await textsBesideTheScreen(page), name).toEqual([]);
      await page.goBack();
    }
  });
}

/** Texts that are cut by the edge of the screen and can't be scrolled to. */
const textsBesideTheScreen = (page: Page) =>
  page.evaluate(() => {
    const scrolls = (element: Element | null): boolean =>
      !!element &&
      (['auto', 'scroll'].includes(getComputedStyle(element).overflowX) || scrolls(element.parentElement));
    const lost = (element: Element) => {
      const { left, right, width } = element.getBoundingClientRect();
      return width > 0 && (left < -1 || right > innerWidth + 1) && !scrolls(element);
    };
    return Array.from(document.querySelectorAll('[dir]:not([aria-hidden])'))
      .filter((element) => element.childElementCount === 0 && lost(element))
      .map((element) => element.textContent);
  });
