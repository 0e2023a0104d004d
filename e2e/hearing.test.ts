import { readdirSync } from 'node:fs';
import path from 'node:path';

import type { Page } from '@playwright/test';

import { expect, test } from './journey';

/** Every screen with the tab bar. Those that show a record show the first one. */
const addresses = readdirSync(path.join(__dirname, '..', 'app', '(tabs)'), { recursive: true })
  .map(String)
  .filter((file) => file.endsWith('.tsx') && !file.includes('_layout'))
  .map((file) => `/${file.replace(/(index)?\.tsx$/, '')}?id=1`);

test.use({ signedInAs: 'admin' });

test('whoever only hears a screen can find the way', async ({ page }) => {
  expect(addresses.length).toBeGreaterThan(4);
  for (const address of addresses) {
    await page.goto(address);
    await page.getByRole('main').waitFor();
    await page.waitForLoadState('networkidle');
    expect(await obstacles(page), address).toEqual([]);
  }
});

const obstacles = (page: Page) =>
  page.evaluate(() => {
    const all = (selector: string) =>
      [...document.querySelectorAll(selector)].filter((one) => !one.closest('[inert], [aria-hidden=true]'));
    const isNamed = (control: Element) => {
      const heard = control.cloneNode(true) as Element;
      heard.querySelectorAll('[aria-hidden=true]').forEach((one) => one.remove());
      return !!(control.ariaLabel || heard.textContent?.trim() || heard.querySelector('[aria-label]'));
    };
    const levels = all('h1, h2, h3, h4, h5, h6').map(({ tagName }) => Number(tagName[1]));
    return [
      all('main').length !== 1 && 'no main part, or several',
      levels.filter((level) => level === 1).length !== 1 && 'no title, or several',
      levels.some((level, index) => level > (levels[index - 1] ?? 0) + 1) && `headings: ${levels}`,
      ...all('img:not([alt])').map((picture) => `a picture without words: ${picture.outerHTML}`),
      ...all('button, [role=button], [role=tab], [role=checkbox], [role=switch], [role=radio]')
        .filter((control) => !isNamed(control))
        .map((control) => `a control without a name: ${control.outerHTML}`),
    ].filter(Boolean);
  });
