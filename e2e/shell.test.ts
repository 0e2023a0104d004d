/*
 * Checks what surrounds the screens: theme, language and direction, the tabs and their history,
 * what a role is offered, and how the app behaves without a profile or under its lock. Position
 * and reach are measured in the page itself, since an element can count as visible while something
 * else covers it. Settings that must be there from the start are written to the browser's storage
 * before the page opens.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './journey';

/**
 * Takes no last match: if two buttons fit, a click fails instead of choosing one.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const names = (buttons: Locator) =>
  buttons.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label') ?? one.textContent));

/** Whether a touch at its middle would reach it. */
const canBeTouched = (place: Locator) =>
  place.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

/**
 * Compares the left edge with 195 pixels. An element without a box counts as 0, so a false answer
 * means something only once the element is known to be visible.
 */
const onTheRight = async (place: Locator) => ((await place.boundingBox())?.x ?? 0) > 195;

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('turns the light off, and it stays off', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('switch', { name: 'Switch to dark mode' }).click();
    // The switch is named after what it would do next, so in the dark it offers the light.
    const dark = page.getByRole('switch', { name: 'Switch to light mode' });
    await expect(dark).toBeChecked();
    // Nothing keeps touches off once the change is over.
    await expect.poll(() => canBeTouched(dark)).toBe(true);
    await page.reload();
    await expect(dark).toBeChecked();
  });

  test('changes the language, and after one restart everything is mirrored', async ({ page }) => {
    // Counts loaded documents and must listen before the first one. Opening the page is one, the
    // restart the second; 'Cancel' must not add a third.
    let starts = 0;
    page.on('domcontentloaded', () => starts++);
    await page.goto('/');
    expect(await onTheRight(button(page, 'More'))).toBe(true);
    await button(page, 'Profile').click();
    await button(page, /^Language/).click();
    await button(page, 'العربية').click();
    await button(page, 'Cancel').click();
    // After 'Cancel' the choice has to be open again, still in the old language.
    await button(page, 'العربية').click();
    await button(page, 'Restart').click();

    const more = button(page, 'المزيد');
    await expect(more).toBeVisible();
    expect(await onTheRight(more)).toBe(false);
    expect(await onTheRight(button(page, 'الملف الشخصي'))).toBe(true);
    expect(starts).toBe(2);

    await page.goto('/team-detail?id=1');
    const back = button(page, 'رجوع');
    expect(await onTheRight(back)).toBe(true);
    // There is no way that led here, so the way back leads to the tools.
    await back.click();
    await expect(page).toHaveURL(/\/more$/);
  });

  test('goes back through the tabs as they were visited', async ({ page }) => {
    await page.goto('/');
    // Visits Sports, More and Dashboard in turn. Going back from Dashboard therefore leads to
    // More, then to Sports.
    for (const tab of ['Sports', 'More', 'Dashboard']) await button(page, tab).click();
    await page.goBack();
    await expect(button(page, 'More')).toHaveAttribute('aria-pressed', 'true');
    await page.goBack();
    await expect(button(page, 'Sports')).toHaveAttribute('aria-pressed', 'true');
  });
});

test.describe('who keeps the attendance sheet', () => {
  test.use({ signedInAs: 'attendanceCoach' });

  test('is offered that and the own settings, and nothing else', async ({ page, club }) => {
    await page.goto('/more');
    // Waits for the page, because `names` reads whatever is there at that moment.
    await expect(button(page, /^Attendance/)).toBeVisible();
    const tabs = await names(page.getByRole('navigation').getByRole('button'));
    expect(tabs).toContain('Dashboard');
    expect(tabs).not.toContain('Sports');
    const offered = await names(page.getByRole('button'));
    // Leaves out the tab bar's buttons and compares the rest in order, so any additional button on
    // the page fails the test.
    expect(offered.filter((name) => !tabs.includes(name))).toEqual([
      'Profile',
      'Announcements',
      expect.stringContaining('Attendance'),
      expect.stringContaining('Settings'),
    ]);
    // There is no bell, and so no request for what it would show.
    expect(club.requests.filter(({ path }) => path.includes('notifications'))).toEqual([]);
  });
});

test.describe('a supervisor', () => {
  test.use({ signedInAs: 'supervisor' });

  test('is nobody else while the profile can’t be read', async ({ page, club }) => {
    // Without `times` the profile fails until `recover()` is called, however often the page asks.
    const recover = club.twist('GET /user-generals/profile/', { status: 500 });
    // Starts the app with no remembered user, so it has nothing to fall back on.
    await page.addInitScript(() => sessionStorage.setItem('app-auth', '{"user":null}'));
    // Nor does a screen say that their role may see nothing.
    for (const address of ['/sports', '/']) {
      await page.goto(address);
      await expect(button(page, 'Try again')).toBeVisible();
    }
    await button(page, 'Profile').click();
    await expect(page.getByRole('dialog')).toBeVisible();
    // An unread profile must not be passed off as a more powerful role.
    await expect(page.getByRole('dialog').getByText(/admin|president/i)).toHaveCount(0);
    await page.keyboard.press('Escape');
    recover();
    await button(page, 'Try again').click();
    await expect(page.getByRole('heading', { name: 'Supervisor' }).first()).toBeVisible();
  });

  test('finds a locked app closed, whatever lies under the lock', async ({ page }) => {
    // Puts the lock in place before any script of the page runs, so the app starts locked.
    await page.addInitScript(() => localStorage.setItem('app-lock', '1'));
    await page.goto('/');
    // The greeting counts as visible although the lock lies over it; that check sees no covering.
    await expect(page.getByText('Welcome back, Claire')).toBeVisible();
    // A browser has no biometrics: the lock must not take that for a reason to open.
    await expect(page.getByText('Sign in with your password')).toBeVisible();
    await page.keyboard.press('Escape');
    // Escape must not lift the lock. 'More' is in the document, but a touch at its place meets
    // something else.
    expect(await canBeTouched(button(page, 'More'))).toBe(false);
    await button(page, 'Sign in').click();
    await expect(page).toHaveURL(/landing$/);
  });
});
