import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

const stepsOn = (page: Page) => ({
  press: async (...names: (string | RegExp)[]) => {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  },
  sheet: page.getByRole('dialog').last(),
});

test('a doctor finds a player’s papers and reads what they say', async ({ page }) => {
  const { press, sheet } = stepsOn(page);
  await page.goto('/medical?tab=reports');
  const search = page.getByPlaceholder('Search players by name');
  await search.fill('karim badawi');
  // Until the answer is there, the cards still say who was found before.
  await expect(page.getByRole('button', { name: /^Karim Badawi/ })).toHaveCount(2);
  await press(/^Karim Badawi, 100 percent/, /^Open the filed document for Blood count/);
  await expect(sheet).toContainText('Slightly low iron');
  await page.keyboard.press('Escape');

  await search.fill('nobody of this name');
  await expect(page.getByText('No player matches these filters. Try clearing one.')).toBeVisible();
  await press('Export');
  await expect(sheet).toContainText('Nothing to export');
});

test('papers that wait are decided on once, and none is lost from sight', async ({ page, club }) => {
  const { press, sheet } = stepsOn(page);
  const dialog = page.getByRole('dialog');
  await page.goto('/medical-exam-review?report=12');
  await expect(sheet).toContainText('Physical examination');
  await press('Cancel');
  await expect(dialog).toBeHidden();
  await page.reload();

  await press('Document out of date');
  // Until the answer is there, others stand in its place.
  await expect(page.getByRole('button', { name: /documents? waiting/ })).toHaveCount(1);
  await press(/1 document waiting/, /^Review /);
  await page.getByRole('radio', { name: /^Reject/ }).click();
  await expect(page.getByText('Say why, so whoever uploaded it knows what to fix.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Reject', exact: true })).toBeDisabled();
  await page.getByLabel('Notes').fill('From the season before');
  await press('Reject');
  await expect(page.getByText('Nothing waiting')).toBeVisible();
  await expect(dialog).toBeHidden();

  await press('All reasons');
  await page.getByPlaceholder('Filter players by name').fill('Yasmin Shahin');
  await press(/^Yasmin Shahin/, 'Review Knees and back');
  await expect(sheet).toContainText('Heart murmur on examination');
  await fetch(`${club.url}/stakeholders_dashboard/medical-exams/reports/3/review/`, {
    method: 'POST',
    headers: {
      Authorization: `Bearer ${club.tokenFor('physiotherapist')}`,
      'Content-Type': 'application/json',
    },
    body: JSON.stringify({ action: 'reject', notes: 'Not hers' }),
  });
  await press('Approve');
  await expect(sheet).toContainText('Someone reviewed this first — it is now Rejected (11 Mar 2026');
});
