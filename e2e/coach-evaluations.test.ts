import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

test.use({ signedInAs: 'supervisor' });

test.beforeEach(({ setDate }) => setDate('2026-12-09T10:00:00'));

const stepsOn = (page: Page) => ({
  press: async (...names: (string | RegExp)[]) => {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  },
  open: (tab: string) => page.getByRole('tab', { name: tab, exact: true }).click(),
  row: (text: string | RegExp) => page.getByRole('button', { name: text }).first(),
  sheet: page.getByRole('dialog').last(),
});

test('a coach is evaluated, and once it is published it stands on record', async ({ page, club }) => {
  const { press, open, row, sheet } = stepsOn(page);
  await page.goto('/coach-evaluations?tab=analytics');
  await expect(page.getByText('354', { exact: true })).toBeVisible();

  await open('Evaluations');
  await press('Create a new coach evaluation', 'Coach');
  await page.getByLabel('Search Coach', { exact: true }).fill('omar far');
  await press('Omar Farouk', 'Teams');
  await page.getByRole('checkbox', { name: 'Football U16' }).click();
  await page.keyboard.press('Escape');
  await press('Training quality: 7', 'Player development: 8');
  await expect(sheet).toContainText('7.4/10');
  club.twist('POST /stakeholders_dashboard/coach-evaluations/', { status: 500, times: 1 });
  await press('Save this evaluation');
  await expect(sheet.getByRole('alert')).toBeVisible();
  await press('Save this evaluation');
  await expect(sheet).toBeHidden();

  await page.getByPlaceholder('Search by coach name').fill('omar far');
  const evaluation = row(/^Omar Farouk.*7\.4.*Draft.*December 2026/);
  await evaluation.click({ delay: 600 });
  await press(/^Publish/, 'Publish');
  await expect(row(/^Omar Farouk.*7\.4.*Published/)).toBeVisible();
  await press('Actions for Omar Farouk — December 2026');
  await expect(sheet).toContainText("it's locked");
  await press('OK');

  await open('Analytics');
  await expect(page.getByText('355', { exact: true })).toBeVisible();
  await open('Coaches');
  await page.getByPlaceholder('Search coaches by name').fill('omar far');
  await row(/^Omar Farouk/).click();
  await expect(sheet).toContainText(/December\s2026.*Football\sU16.*Published 9\sDec\s2026/);
});

test('a new rule finds two coaches, and one of them is dealt with', async ({ page, club }) => {
  const { press, open, row, sheet } = stepsOn(page);
  await page.goto('/coach-evaluations?tab=anomalies');
  await open('Rules');
  await press('Create a new detection rule', 'Detector', 'Missing attendance');
  const allowed = page.getByLabel('Missed sessions allowed', { exact: true });
  await expect(allowed).toHaveValue('8');
  // Arabic keyboards have digits of their own.
  await allowed.fill('١٣');
  await press('Save this rule');
  await expect(page.getByText('4 of 5 enabled')).toBeVisible();
  const rule = page.getByRole('main').getByRole('switch').first();
  const wasOn = (await rule.getAttribute('aria-checked')) === 'true';
  await rule.click();
  await expect(rule).toHaveAttribute('aria-checked', String(!wasOn));
  await rule.click();
  await expect(rule).toHaveAttribute('aria-checked', String(wasOn));
  const switched = () => club.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);
  await expect.poll(switched).toEqual([{ is_enabled: !wasOn }, { is_enabled: wasOn }]);

  // Whoever doesn't wait for the result is told all the same.
  const answer = held();
  club.twist('POST /stakeholders_dashboard/anomaly-rules/run-detection/', { after: answer.until });
  await press('Run detection for all enabled rules', 'Run detection for the chosen window', 'Cancel');
  answer.release();
  await expect(sheet).toContainText(/All enabled rules.\s+2 new alerts were raised\./);
  await press('OK');
  await open('Coaches');
  await page.getByPlaceholder('Search coaches by name').fill('بلال زكي');
  await expect(row(/بلال زكي.*2 alerts/)).toBeVisible();

  await open('Anomalies');
  await press('High: 8');
  await expect(page.getByText('8 matches')).toBeVisible();
  await row(/بلال زكي.*Missing attendance.*Open/).click();
  await expect(sheet).toContainText('Missed sessions13');
  await press('Resolved');
  await expect(row(/بلال زكي.*Missing attendance.*Resolved/)).toBeVisible();
  await open('Coaches');
  await page.getByPlaceholder('Search coaches by name').fill('بلال زكي');
  await expect(row(/بلال زكي.*1 alert$/)).toBeVisible();
});

test('filters narrow the coaches, who come page by page', async ({ page }) => {
  const { press } = stepsOn(page);
  await page.goto('/coach-evaluations');
  await expect(page.getByText('117 total')).toBeVisible();
  const coaches = page.getByRole('button', { name: /vs previous/ });
  await expect(coaches).toHaveCount(10);
  await press('Load more');
  await expect(coaches).toHaveCount(20);

  await press('Sport', 'Volleyball', 'Score band', 'Weak (under 5)');
  await expect(page.getByText('2 total')).toBeVisible();
  await press('Month', 'October', 'Year', '2025');
  await expect(page.getByText('No coaches match')).toBeVisible();
  await press('Sport', 'All sports', 'Score band', 'All scores', 'Month', 'All months', 'Year', '2026');
  await expect(page.getByText('117 total')).toBeVisible();
});
