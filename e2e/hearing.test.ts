import { readdirSync } from 'node:fs';
import path from 'node:path';

import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

/** Every screen for those who are signed in. One that shows a record shows the first. */
const addresses = readdirSync(path.join(__dirname, '..', 'app'), { recursive: true })
  .map(String)
  .filter((file) => /^[^+_]*\.tsx$/.test(path.basename(file)) && !file.startsWith('(auth)'))
  .map((file) => `/${file.replace(/^\(tabs\)\/|(index)?\.tsx$/g, '')}?id=1`);

test.use({ signedInAs: 'admin' });

const PARTS = 4;
for (let part = 0; part < PARTS; part += 1) {
  // The real day, on which the app is developed: every screen opens on each.
  test(`whoever only hears a screen, or has large fingers, can find the way: ${part + 1}`, async ({
    page,
    setDate,
  }) => {
    await setDate(new Date());
    const mine = addresses.filter((_address, place) => place % PARTS === part);
    expect(mine.length).toBeGreaterThan(5);
    for (const address of mine) {
      await page.goto(address);
      const main = page.getByRole('main');
      await main.waitFor();
      await page.waitForLoadState('networkidle');
      const sections = main.getByRole('tab');
      for (let section = 0; section < Math.max(1, await sections.count()); section += 1) {
        if (section > 0) await sections.nth(section).click();
        await expect(main.getByRole('progressbar')).toHaveCount(0);
        expect(await obstacles(page), `${address}, section ${section + 1}`).toEqual([]);
      }
    }
  });
}

test('when a row has gone, the keyboard goes on with the next one', async ({ page, club }) => {
  const dialog = page.getByRole('dialog');
  const deletions = page.getByRole('button', { name: /^Delete match, / });
  await page.goto('/matches');
  await deletions.first().waitFor();
  // The club may answer before the question has faded, or long after.
  for (const answer of [undefined, held()]) {
    if (answer) club.twist('DELETE *', { after: answer.until });
    const [, deletion, next] = await deletions.all();
    const match = ((await next?.getAttribute('aria-label')) ?? '').replace('Delete match, ', '');
    await deletion?.press('Enter');
    await dialog.getByRole('button', { name: 'Delete', exact: true }).press('Enter');
    await expect(dialog).toHaveCount(0);
    answer?.release();
    await expect(page.locator(':focus')).toHaveAccessibleName(`View lineup, ${match}`);
  }
});

test('whoever goes on from a field by keyboard sees where he is', async ({ page }) => {
  await page.goto('/matches');
  await page.getByLabel('Search rival or location').click();
  await page.keyboard.type('a');
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toHaveAccessibleName('Filters');
  await expect(page.locator(':focus')).not.toHaveCSS('outline-style', 'none');
});

test('the next row also comes before the tabs that stand beside the rows', async ({ page }) => {
  await page.goto('/sports?tab=kpis');
  const menus = page.getByRole('button', { name: /^Actions for KPI / });
  await menus.first().waitFor();
  const next = ((await menus.nth(1).getAttribute('aria-label')) ?? '').replace('Actions for KPI ', '');
  await menus.first().press('Enter');
  for (const name of ['Delete KPI', 'Delete'])
    await page.getByRole('button', { name, exact: true }).last().press('Enter');
  await expect(page.locator(':focus')).toHaveAccessibleName(new RegExp(`^${next}`));
});

test.describe('in Arabic', () => {
  test.use({ language: 'ar' });
  const press = (page: Page, role: 'button' | 'tab', name: string | RegExp) =>
    page.getByRole(role, { name }).last().press('Enter');
  const here = (page: Page) => page.locator(':focus');

  test('the keyboard goes on with what a press has brought', async ({ page }) => {
    await page.goto('/matches');
    await press(page, 'button', 'إضافة مباراة');
    await press(page, 'button', /^وقت البداية/);
    // They stand before the hours.
    await expect(here(page)).toHaveAccessibleName(/، الدقيقة$/);

    await page.goto('/attendance');
    await press(page, 'tab', 'كشف الحضور');
    await expect(here(page)).toHaveAccessibleName('كشف الحضور');
    await expect(page.getByText('اختر الرياضة والفريق والشهر والسنة لتحميل الكشف.')).toBeVisible();
    await expect(here(page)).toHaveAccessibleName('كشف الحضور');

    await page.goto('/workflows');
    await press(page, 'tab', 'طلب');
    await press(page, 'button', /^Extra shift/);
    await press(page, 'button', 'إرسال الطلب');
    await expect(here(page)).toHaveAccessibleName('مراجعة');
  });

  test('a comment is deleted without a pointer', async ({ page }) => {
    await page.goto('/news');
    await press(page, 'button', /^التعليقات.*26/);
    const sheet = page.getByRole('dialog').last();
    const comments = sheet.getByTestId('row');
    await sheet.getByRole('button', { name: 'عرض المزيد من التعليقات' }).press('Enter');
    await expect(comments.nth(10)).toBeFocused();

    const deletions = sheet.getByRole('button', { name: /^حذف التعليق، / });
    const next = await comments.nth(2).innerText();
    await deletions.nth(1).press('Enter');
    await expect(here(page)).toHaveAccessibleName(/^إلغاء، /);
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expect(comments.filter({ has: here(page) })).toHaveText(next, { useInnerText: true });
  });
});

const obstacles = (page: Page) =>
  page.evaluate(() => {
    const all = (selector: string) =>
      [...document.querySelectorAll(selector)].filter((one) => !one.closest('[inert], [aria-hidden=true]'));
    const nameOf = (control: Element) => {
      const heard = control.cloneNode(true) as Element;
      heard.querySelectorAll('[aria-hidden=true]').forEach((one) => one.remove());
      heard.querySelectorAll('[aria-label]').forEach((one) => one.replaceChildren(one.ariaLabel ?? ''));
      return control.ariaLabel || heard.textContent?.trim() || '';
    };
    const controls = all(
      'button, [role=button], [role=link], [role=tab], [role=checkbox], [role=switch], [role=radio]',
    );
    const names = controls.map(nameOf);
    const isSmall = (control: Element) => {
      const { width, height } = control.getBoundingClientRect();
      // Of a card that opens as a whole, the title alone is announced.
      const isTitle = control.parentElement?.closest('[tabindex="-1"]')?.querySelector('button') === control;
      return width > 0 && Math.min(width, height) < 43.5 && !isTitle;
    };
    const levels = all('h1, h2, h3, h4, h5, h6').map(({ tagName }) => Number(tagName[1]));
    return [
      all('main').length !== 1 && 'no main part, or several',
      levels.filter((level) => level === 1).length !== 1 && 'no title, or several',
      levels.some((level, index) => level > (levels[index - 1] ?? 0) + 1) && `headings: ${levels}`,
      ...all('img:not([alt])').map((picture) => `a picture without words: ${picture.outerHTML}`),
      ...all('div[aria-label]:not([role])').map((mark) => `a name that no browser tells: ${mark.ariaLabel}`),
      ...controls
        .filter((_control, place) => !names[place])
        .map((control) => `no name: ${control.outerHTML}`),
      // Two pagers lead through one list, and two records may have one name.
      ...new Set(names.filter((name) => names.filter((other) => other === name).length > 3)),
      ...controls.filter(isSmall).map((control) => `too small for a thumb: ${nameOf(control)}`),
    ].filter(Boolean);
  });
