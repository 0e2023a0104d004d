/*
 * Walks through staff profiles and contracts as an administrator, then as a coach who may look but
 * not change. `stepsOn` binds short helpers to a page, and the journeys chain them by visible
 * label. The clock is set before each test, which the contract dates rely on. Results are read
 * from the page, and from `club.requests` where it matters what was sent or that nothing was.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

// The calendars are used without turning a page, so the clock has to stand in December 2026, the
// month of the days that get pressed.
test.beforeEach(({ setDate }) => setDate('2026-12-09T10:00:00'));

const stepsOn = (page: Page) => {
  // `exact` counts for strings; Playwright ignores it when the name is a pattern.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  return {
    button,
    // Waits for each tap before the next, so one call can run through a menu, its entry and the
    // question that follows.
    press: async (...names: (string | RegExp)[]) => {
      for (const name of names) await button(name).last().click();
    },
    // Fields that are in the document but not shown are left out, as they could share a label with
    // the visible one.
    field: (name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true }),
    open: (tab: string) => page.getByRole('tab', { name: tab, exact: true }).click(),
  };
};

test('an administrator completes a coach’s profile, and signs her out everywhere', async ({ page, club }) => {
  const { button, press, field, open } = stepsOn(page);
  await page.goto('/team-detail?id=4');
  await page.getByText('Mona Sabry').click();

  await press('Edit years of experience');
  await field('Years of experience').fill('١٧');
  club.twist('PATCH /user-generals/update-profile/', { status: 500, times: 1 });
  // The first save meets the 500, 'OK' closes the message, and the second save sends the value
  // that is still in the field. The Arabic digits typed above come out as 17.
  await press('Save Changes', 'OK', 'Save Changes');
  await expect(page.getByText('17 years')).toBeVisible();

  await press('Add education');
  await field('Degree').fill('Diploma in coaching');
  await field('University').fill('Lakeside University');
  // It stays while other editors replace each other.
  await press('Add to Certifications', 'Add to Qualifications', 'Cancel');
  // What has been typed doesn't go without a question.
  await open('Personal');
  await press('Keep editing');
  // Just the year is added here, so finding the university beside 2019 afterwards shows that the
  // earlier input outlived both the other editors and the attempt to leave.
  await field('Year').fill('2019');
  await press('Save Changes');
  await expect(page.getByText(/Lakeside University.*2019/)).toBeVisible();
  await press('Delete Diploma in coaching', 'Delete');
  await expect(page.getByText(/Lakeside University.*2019/)).toBeHidden();

  await open('Personal');
  await press('Edit personal information');
  await field('Address').fill('4 River Road, Giza');
  await press('Save Changes');
  await expect(page.getByText('4 River Road, Giza')).toBeVisible();
  // The editor shows it before it is sent.
  await expect
    .poll(() => club.requests.findLast(({ method }) => method === 'PATCH')?.body)
    .toEqual({ user_id: 43, city: '4 River Road, Giza' });

  // The lookahead skips 'Revoke all', so the count is that of the devices: 3, then 2 after one is
  // revoked.
  const devices = button(/^Revoke (?!all)/);
  await expect(devices).toHaveCount(3);
  await devices.first().click();
  await press('Delete');
  await expect(devices).toHaveCount(2);
  await press('Revoke all', 'Delete');
  await expect(page.getByText('No trusted devices')).toBeVisible();

  await open('Evaluations');
  await expect(page.getByText('Training quality')).toBeVisible();
});

test('contracts are added, renewed and narrowed to one kind', async ({ page }) => {
  const { button, press, field } = stepsOn(page);
  await page.goto('/contracts');
  await expect(page.getByText('76', { exact: true })).toBeVisible();
  await press('Add contract', 'Contract Type', 'Consultancy');
  await field('Contract Title').fill('Winter camp');
  await press('Open calendar for Start Date', '2026-12-10');
  await press('Open calendar for End Date', '2026-12-20');
  // The comma is read as a decimal sign: '1500,5' is listed as 1,500.5 EGP.
  await field('Salary').fill('1500,5');
  await press('Currency', 'EGP', 'Add Contract');
  await expect(page.getByText('77', { exact: true })).toBeVisible();

  await press('Actions for Winter camp', 'Renew');
  await expect(field('Contract Title')).toHaveValue('Winter camp (Renewal)');
  // A renewal takes over the title but not the dates, and can't be sent until both are chosen.
  // They start on the 21st, the day after the first contract ends.
  await expect(button('Renew Contract')).toBeDisabled();
  await press('Open calendar for Start Date', '2026-12-21');
  await press('Open calendar for End Date', '2026-12-31');
  await press('Renew Contract');
  await expect(page.getByText('78', { exact: true })).toBeVisible();

  await press(/^Filter by type/, 'Consultancy');
  // Two rows, the contract and its renewal: the salary was typed once and carried over, and so was
  // the type that is filtered by.
  await expect(page.getByText('1,500.5 EGP')).toHaveCount(2);
  await expect(page.getByText(/^Season 2/)).toHaveCount(0);
  await press('Actions for Winter camp (Renewal)', 'Delete');
  const question = page.getByRole('dialog', { name: 'Delete contract' });
  // Searched within the question, which keeps it apart from the menu entry of the same name.
  await question.getByRole('button', { name: 'Delete' }).click();
  await expect(button('Actions for Winter camp (Renewal)')).toHaveCount(0);
});

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('reads a colleague’s profile, changes nothing of it, and hears that contracts are closed', async ({
    page,
    club,
  }) => {
    const { button, open } = stepsOn(page);
    const changes = button(/^(Edit|Add|Delete|Revoke) /);
    await page.goto('/system-user-detail?id=43');
    await expect(page.getByText('16 years')).toBeVisible();
    // A count of zero also holds on a page that is still empty, so the years of experience are
    // awaited first.
    await expect(changes).toHaveCount(0);
    await open('Personal');
    await expect(button('Call this number')).toBeVisible();
    await expect(changes).toHaveCount(0);
    await expect(page.getByText('Trusted Devices')).toBeHidden();

    await page.goto('/contracts');
    await expect(page.getByText('Not open to you')).toBeVisible();
    // The screen turns the coach away without asking the club for contracts at all.
    expect(club.requests.filter(({ path }) => path.includes('contract'))).toEqual([]);
  });
});
