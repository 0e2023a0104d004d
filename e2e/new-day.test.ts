import type { Page } from '@playwright/test';

import { expect, test } from './journey';

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) {
    const asked = { name, exact: true };
    await page.getByRole('button', asked).or(page.getByRole('tab', asked)).last().click();
  }
};

/** The app was out of sight, and is taken up again. */
const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test.use({ signedInAs: 'admin' });

test('whoever comes back next month finds its date in each new form', async ({ page, setDate }) => {
  const sheet = page.getByRole('dialog').last();
  const written = async () => {
    const fields = sheet.getByRole('textbox');
    const held = await fields.evaluateAll((all) => all.map((one) => (one as HTMLInputElement).value));
    return [await sheet.innerText(), ...held].join(' ');
  };
  const isIn = (month: number) => {
    const name = new Date(2026, month - 1).toLocaleString('en', { month: 'long' });
    return new RegExp(`\\b${name}\\b|2026-0${month}-`);
  };
  let month = 3;
  for (const [address, ...steps] of [
    ['/medical?tab=medication', 'Prescribe to a group'],
    ['/coach-evaluations?tab=evaluations', 'Create a new coach evaluation'],
    ['/coach-evaluations?tab=anomalies', 'Rules', 'Run detection for all enabled rules'],
    ['/aiplans?tab=development', /^Generate/],
    ['/training-planner?tab=requests', 'Create a new training plan request', /^Write manually/],
  ] as const) {
    await page.goto(address);
    await press(page, ...steps);
    await expect.poll(written).toMatch(isIn(month));
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();

    month += 1;
    await setDate(`2026-0${month}-11T10:00:00`);
    await comeBack(page);
    await press(page, ...steps);
    await expect.poll(written).toMatch(isIn(month));
    expect(await written()).not.toMatch(isIn(month - 1));
  }
});

test('screens that are left open over the turn of the year show the new one, and the week that was chosen', async ({
  page,
  setDate,
}) => {
  const sheet = ['Attendance Sheet', 'Sport', 'Football', 'Team', 'Football U18'];
  for (const [address, steps, before, after] of [
    ['/planner', ['Allocations', 'Next week'], '3 Jan – 9 Jan', '3 Jan – 9 Jan'],
    ['/coach-evaluations?tab=analytics', [], 'Evaluations in 2026', 'Evaluations in 2027'],
    ['/attendance', sheet, 'December', 'January'],
    ['/attendance?tab=sheet&date=2026-12-31&team_id=1', [], 'December', 'January'],
  ] as const) {
    await setDate('2026-12-31T20:00:00');
    await page.goto(address);
    await press(page, ...steps);
    await expect(page.getByText(before, { exact: true })).toBeVisible();
    await setDate('2027-01-03T08:00:00');
    await comeBack(page);
    await expect(page.getByText(after, { exact: true })).toBeVisible();
  }
});
