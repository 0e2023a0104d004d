import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

test.use({ signedInAs: 'admin' });

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
};
const tick = async (page: Page, field: RegExp, ...names: string[]) => {
  await press(page, field);
  for (const name of names) await page.getByRole('checkbox', { name, exact: true }).click();
  await page.keyboard.press('Escape');
};
const stepTo = async (page: Page, step: string) => {
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await expect(page.getByText(step)).toBeVisible();
};
const open = async (page: Page, tab: string) => {
  await page.goto('/workflows');
  await page.getByRole('tab', { name: tab, exact: true }).click();
};

test('a template is made, filled in, and decided with a reason and a file', async ({ page, club }) => {
  await open(page, 'Builder');
  await press(page, 'Create Workflow');
  await page.getByLabel('Request title').fill('Bus');
  for (const [index, label] of ['Where to', 'Seats'].entries()) {
    await press(page, 'Add custom field');
    await page.getByLabel(`Custom field ${index + 1} label`).fill(label);
  }
  await page.getByRole('tab', { name: 'Number' }).last().click();
  await stepTo(page, 'Approval Type');
  await tick(page, /^Request Available/, 'Coach');
  await tick(page, /^Who should Approve/, 'Supervisor', 'Moderator');
  await stepTo(page, 'Flat - All Approvers Must Approve');
  const builder = page.getByRole('dialog', { name: 'Create New Workflow' });
  await builder.getByRole('button', { name: 'Create Workflow' }).click();
  await expect(builder).toBeHidden();

  await page.getByRole('tab', { name: 'Request', exact: true }).click();
  await press(page, /^Bus/);
  await page.getByLabel('Where to').fill('Alexandria');
  await expect(page.getByRole('button', { name: 'Submit Request' })).toBeDisabled();
  await page.getByLabel('Seats').fill('٢٤');
  await press(page, 'Submit request');

  const row = page.getByRole('button', { name: / Bus \d/ });
  await row.click();
  await expect(page.getByText('Alexandria')).toBeVisible();
  await expect(page.getByRole('dialog', { name: 'Bus' })).toContainText('24');
  await press(page, 'Edit Request');
  await expect(page.getByLabel('Where to')).toHaveValue('Alexandria');
  await page.getByLabel('Where to').fill('Suez');
  await press(page, 'Save request changes');
  await expect(page.getByRole('dialog')).toBeHidden();
  await row.click();
  await expect(page.getByText('Suez')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: /^Approve, Bus/ }).click();
  const form = page.getByRole('dialog', { name: 'Approve Request' });
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select file');
  await (
    await chooser
  ).setFiles({ name: 'offer.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  await page.getByLabel('Reason').fill('The cup final');
  club.twist('PUT /workflows/request/status/update/', { status: 500, body: {}, times: 1 });
  await press(page, 'Confirm');
  await expect(page.getByText('Could not update request')).toBeVisible();
  await press(page, 'OK');
  await expect(form).toContainText('offer.pdf');
  await expect(page.getByLabel('Reason')).toHaveValue('The cup final');
  // Nobody decides it again while the queue is read.
  const queue = held();
  club.twist('GET /workflows/my_team_requests_v2/', { after: queue.until });
  await press(page, 'Confirm');
  await expect(form).toBeHidden();
  await expect(row).toBeHidden();
  queue.release();
  const decided = club.requests.findLast(({ method }) => method === 'PUT')?.body;
  expect(decided).toMatchObject({ status: 'Approved', note: 'The cup final' });
  expect((decided?.file as File).name).toBe('offer.pdf');
});

test('a template that is renamed keeps all that the builder does not show', async ({ page }) => {
  await open(page, 'Builder');
  await page.getByPlaceholder('Search workflows…').fill('Joint training');
  const sent = page.waitForRequest((request) => request.method() === 'PUT');
  await press(page, 'Actions for Joint training', 'Edit');
  await expect(page.getByLabel('Request title')).toHaveValue('Joint training');
  await page.getByLabel('Request title').fill('Joint practice');
  await stepTo(page, 'Approval Type');
  await stepTo(page, 'Flat - Any Approver Can Approve');
  const form = page.getByRole('dialog', { name: 'Edit Workflow' });
  await form.getByRole('button', { name: 'Save workflow' }).click();
  await expect(form).toBeHidden();
  expect((await sent).postDataJSON()).toMatchObject({
    title: 'Joint practice',
    sport: [1, 3],
    conditions: [{ field: 'club', operator: 'not_empty' }],
    fields: [{}, {}, { field_type: 'Dropdown', is_required: false, field_data: [{ id: 1 }, {}, {}] }],
  });
});

test('templates show page by page, and one that doesn’t come hides only itself', async ({ page, club }) => {
  club.twist('GET /workflows/list/', { status: 403, times: 1 });
  club.twist('GET /workflows/list/', { times: 1 });
  await open(page, 'Builder');
  await page.getByPlaceholder('Search workflows…').fill('Joint training');
  await expect(
    page.getByRole('button', { name: 'Actions for Joint training: Garden City Hall' }),
  ).toBeVisible();
  await press(page, 'Try again');
  await expect(page.getByRole('button', { name: 'Actions for Joint training: Main Grounds' })).toBeVisible();
});
