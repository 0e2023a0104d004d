import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

test.use({ signedInAs: 'coach' });

const pressIn = (page: Page) =>
  async function press(...names: string[]) {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  };

test('a nutrition plan is made while the app is used, and keeps what a photo tells of a meal', async ({
  page,
  club,
}) => {
  const press = pressIn(page);
  const sheet = page.getByRole('dialog').last();
  await page.goto('/aiplans');

  await press('Generate nutrition plan', 'Sport', 'Football', 'Team', 'Football U16', 'Player');
  await page.getByLabel('Search Player').fill('karim mansour');
  await press('Karim Mansour', 'Plan Type', 'Muscle gain', 'Activity Level', 'High');
  await page.getByLabel('Goal').fill('Stronger in the air');
  await page.getByLabel('Meals / Day').fill('4');
  await page.getByLabel('BMR (kcal)').fill('1850');
  await page.getByLabel('Water / Day (L)').fill('2.5');
  const refusal = { status: 400, body: { message: 'Nobody needs that much water.' }, times: 1 };
  club.twist('POST /core/generate/nutrition-plan/', refusal);
  await press('Generate nutrition plan');
  await expect(page.getByText(refusal.body.message)).toBeVisible();
  await press('Edit');
  await expect(page.getByLabel('Goal')).toHaveValue('Stronger in the air');
  await page.getByLabel('Water / Day (L)').fill('2');
  await press('Generate nutrition plan');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Generating nutrition plan…').first()).toBeVisible();
  await expect(page.getByText('Nutrition plan ready')).toBeVisible();

  const card = page.getByRole('button', { name: /Karim Mansour.*11\sMar\s2026/s });
  await card.click();
  await expect(sheet).toContainText('Stronger in the air');
  await expect(sheet).toContainText(/Wednesday.*\s· .*11\sMar\s2026/);

  await press('Scan Meal Photo · Meal 2');
  const chooser = page.waitForEvent('filechooser');
  await press('Choose Photo');
  await (await chooser).setFiles({ name: 'plate.png', mimeType: 'image/png', buffer: Buffer.from('…') });
  await page.getByLabel("What's on the plate").fill('fish, rice');
  await press('Scan meal photo');
  const reading = page.getByText(/Fish & Rice/);
  await expect(reading).toBeVisible();
  await press('Next day', 'Previous day');
  await expect(reading).toBeVisible();
  await sheet.getByRole('button', { name: 'Close' }).first().click();
  await expect(reading).toBeHidden();
  await card.click();
  await expect(reading).toBeVisible();
});

test('of two development plans the one that was opened is handed on and deleted', async ({ page, club }) => {
  const press = pressIn(page);
  const sheet = page.getByRole('dialog').last();
  await page.goto('/aiplans?tab=development');
  const search = page.getByPlaceholder('Search development plans by player name');
  await search.fill('karim mansour');
  const plans = page.getByTestId('row').filter({ hasText: 'Karim Mansour' });
  const older = plans.filter({ hasText: 'Crossing' });
  const newer = plans.filter({ hasNotText: 'Crossing' });
  await expect(newer).toBeVisible();
  await older.getByRole('button', { name: "View Karim Mansour's development plan" }).click();
  await expect(sheet.getByRole('heading').first()).toHaveText('Stronger on the left');

  const download = page.waitForEvent('download');
  await press('Download PDF');
  expect((await download).suggestedFilename()).toBe('Stronger_on_the_left.pdf');
  const answer = held();
  club.twist('DELETE *', { after: answer.until });
  await press('Delete', 'Delete');
  await page.keyboard.press('Escape');
  await newer.getByRole('button', { name: "View Karim Mansour's development plan" }).click();
  answer.release();
  await expect(older).toBeHidden();
  await expect(sheet.getByRole('heading').first()).not.toHaveText('Stronger on the left');
  await expect(sheet.getByRole('button', { name: 'Delete' })).toBeEnabled();
  const asked = club.requests.filter(({ path }) => path.startsWith('/core/custom-develpment-plan/'));
  expect(new Set(asked.map(({ path }) => path.split('/')[3]))).toEqual(new Set(['2']));
});

test('a development plan with a script in it shows its words and runs nothing; made anew it keeps its title', async ({
  page,
  club,
}) => {
  await page.goto('/aiplans?tab=development');
  await page.getByPlaceholder('Search development plans by player name').fill('farida hassan');
  await page.getByRole('button', { name: /Farida Hassan/ }).click();
  const plan = page.frameLocator('iframe');
  await expect(plan.getByText('Passing in pairs')).toBeVisible();
  await expect(plan.getByRole('link', { name: 'All exercises' })).toHaveAttribute('target', '_blank');
  await expect(plan.getByText('A script has run')).toBeHidden();

  await pressIn(page)('Regenerate Plan', 'Regenerate Plan');
  await expect(page.getByText('Regenerating plan')).toBeVisible();
  expect(club.requests.findLast(({ method }) => method === 'POST')?.body).toMatchObject({
    title: expect.stringMatching(/^Development Plan — /),
    // That of the plan, not the one in which it is made anew.
    month: 2,
    year: 2026,
  });
});
