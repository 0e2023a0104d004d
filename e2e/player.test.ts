/*
 * Follows a player's record through the eyes of staff, the player and a parent, each signed in for
 * their own group of journeys. The pages are worked like a user would, while the club's list of
 * received requests shows what was read or written behind them. Where a journey needs data that
 * the pages don't make, it posts it to the club before the first page is opened.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';

/**
 * The helpers are bound to one page. The sheet is a locator, looked up anew at each use, so one
 * constant serves whichever dialog is last in the document at that moment.
 */
const stepsOn = (page: Page) => ({
  press: async (...names: (string | RegExp)[]) => {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  },
  tab: (name: string) => page.getByRole('tab', { name, exact: true }),
  sheet: page.getByRole('dialog').last(),
});
/**
 * The content is plain text, not an image: these journeys rely on the name and the type alone.
 */
const photo = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from('photo') });

test.describe('the staff', () => {
  test.use({ signedInAs: 'admin' });

  test('opens a player on the injuries and corrects the weight alone', async ({ page, club }) => {
    const { press, tab } = stepsOn(page);
    // Counts requests by the end of their path, whatever stands before the report's name.
    const asked = (report: string) => club.requests.filter(({ path }) => path.endsWith(`/${report}/`)).length;
    await page.goto('/player-detail?id=255&tab=injuries');
    await expect(page.getByText('Fell in training')).toBeVisible();
    await expect(tab('Injuries')).toHaveAttribute('aria-selected', 'true');
    await tab('Profile').click();
    await expect(page.getByText('38 kg')).toBeVisible();
    // What has been read shows again at once.
    await tab('Injuries').click();
    await expect(page.getByText('Fell in training')).toBeVisible();
    // The tab was opened twice, but the club may have been asked once. A second reading would make
    // this 2.
    expect(asked('player-injuries')).toBe(1);
    await tab('Profile').click();

    await press('Edit player profile');
    await page.getByLabel('Weight (kg)', { exact: true }).fill('39.5');
    await press('Save player changes');
    await expect(page.getByText('39.5 kg')).toBeVisible();
    const saved = club.requests.find(({ method }) => method === 'PATCH')?.body;
    // The comparison is exact, so sending unchanged fields along with the weight would fail here.
    // The weight travels as text.
    expect(saved).toEqual({ weight: '39.5' });
  });

  test('reads why a player is rated so: the notes about him, each once', async ({ page, club }) => {
    const headers = {
      Authorization: `Bearer ${club.tokenFor('admin')}`,
      'Content-Type': 'application/json',
    };
    // Metric 3 of Karim, of Karim again, and of a team mate.
    for (const [id, note] of [
      [300_005, 'Shoots with both feet'],
      [300_005, 'shoots with both feet'],
      [300_323, 'Avoids the left foot'],
    ] as const) {
      // Two of the three notes differ only in the case of one letter, and the third belongs to
      // somebody else. The sheet must therefore show one note out of three.
      const body = JSON.stringify({ id, note, score: 4 });
      await fetch(`${club.url}/core/player/score/notes/`, { method: 'POST', headers, body });
    }
    const { press, sheet } = stepsOn(page);
    await page.goto('/player-detail?id=5&tab=kpis');
    await press(/^Ball control/);
    await expect(sheet.getByText(/shoots with both feet/i)).toHaveCount(1);
    await expect(sheet.getByText('WEAK FOOT', { exact: true })).toBeVisible();
    // Absence is checked last, once the sheet is filled; on an empty sheet it would prove nothing.
    await expect(sheet.getByText('Avoids the left foot')).toHaveCount(0);
  });

  test('keeps a player’s papers: a document comes and goes, two photos await review', async ({ page }) => {
    const { press, tab, sheet } = stepsOn(page);
    await page.goto('/player-detail?id=5&tab=documents');
    const name = page.getByLabel('Document name', { exact: true });
    const choose = async () => {
      await press('Upload a document');
      // Waiting starts before the press, since a chooser that opened earlier than the wait would
      // be missed.
      const document = page.waitForEvent('filechooser');
      await press('Choose a file to upload');
      await (await document).setFiles([photo('passport.png')]);
      await expect(name).toHaveValue('passport.png');
    };
    await choose();
    await press('Remove the selected file');
    // The name came from the file, so with both gone the form is as empty as when it was opened.
    await name.fill('');
    // Nothing is left that could be lost.
    await press('Close');
    await expect(name).toBeHidden();
    await choose();
    await press('Upload');
    await expect(page.getByRole('link', { name: 'Open: passport.png' })).toBeVisible();
    // The first press opens the question and the second answers it. Exact names keep "Delete" from
    // matching "Delete passport.png".
    await press('Delete passport.png', 'Delete');
    await expect(page.getByText('passport.png')).toHaveCount(0);

    await tab('Health Monitoring').click();
    // Only the start of the name is matched, so the same locator still finds the exam when its
    // status changes.
    const exam = page.getByRole('button', { name: /^Resting ECG/ });
    await expect(exam).toContainText('Not uploaded');
    await exam.click();
    const photos = page.waitForEvent('filechooser');
    await press('Photos');
    await (await photos).setFiles([photo('first.png'), photo('second.png')]);
    // The second photo has to be listed before the upload, or it could start with only part of the
    // choice.
    await expect(sheet.getByText('second.png')).toBeVisible();
    await press('Upload');
    await expect(exam).toContainText('Awaiting review');
  });

  test('finds what happened to an athlete, and who was locked out', async ({ page, club }) => {
    const { press, tab } = stepsOn(page);
    await page.goto('/logs');
    await press('Athlete');
    await page.getByPlaceholder('Search by name').fill('jana rashad');
    await press(/^Jana Rashad/);
    // Any number will do here: it shows that the athlete's entries have come before the log type
    // narrows them to 2.
    await expect(page.getByText(/^\d+ entries$/)).toBeVisible();
    await press(/^Log type/, 'Injury');
    await expect(page.getByText('2 entries')).toBeVisible();
    await expect(page.getByText('Fell in training')).toBeVisible();

    await tab('Security Alerts').click();
    await press('Lockout');
    // The request may leave a little after the press, hence the polling. The latest one counts, as
    // opening the tab can have asked without this filter.
    await expect
      .poll(() => club.requests.findLast(({ path }) => path.endsWith('/security_alerts/'))?.query.alert_type)
      .toBe('otp_lockout');
  });
});

test.describe('a player', () => {
  test.use({ signedInAs: 'player' });

  test('marks a dose as taken', async ({ page }) => {
    const { press } = stepsOn(page);
    await page.goto('/player-detail?id=5&tab=medications');
    await press('Mark the 08:00 dose of Vitamin D as taken', 'Confirm');
    // The message speaks of the whole day, so the 08:00 dose has to be the last one open.
    await expect(page.getByText('Every dose taken today.')).toBeVisible();
  });
});

test.describe('a parent', () => {
  test.use({ signedInAs: 'parent', language: 'ar' });

  test('comes from home to the child’s injuries, and only looks at the medicine', async ({ page }) => {
    const { tab } = stepsOn(page);
    await page.goto('/');
    // The button's name begins with the Arabic for "injuries". It must lead straight to the tab of
    // the same name, not to the first tab of the player's page.
    await page.getByRole('button', { name: /^الإصابات/ }).click();
    await expect(tab('الإصابات')).toHaveAttribute('aria-selected', 'true');
    await tab('الأدوية').click();
    await expect(page.getByText(/Vitamin D/).first()).toBeVisible();
    // The text says that the parent has no permission to record doses.
    await expect(page.getByText('ليست لديك صلاحية لتسجيل الجرعات')).toBeVisible();
  });
});
