import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) {
    const exact = typeof name === 'string';
    await page.getByRole('button', { name, exact }).last().click();
  }
};
const fill = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);

test('rights decide which desks there are', async ({ club, phoneOf }) => {
  const headers = { Authorization: `Bearer ${club.tokenFor('moderator')}` };
  const profile = await (await fetch(`${club.url}/user-generals/profile/`, { headers })).json();
  const rights = profile.allowed_features.filter((right: string) => !right.startsWith('CRM'));
  club.twist('GET /user-generals/profile/', {
    status: 200,
    body: { ...profile, allowed_features: [...rights, 'CRM-Campaigns'] },
  });
  const page = await phoneOf('moderator');
  await page.goto('/more');
  await press(page, /^CRM/);
  await expect(page.getByRole('button', { name: /^Campaigns/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Club Members/ })).toBeHidden();
  await page.goto('/crm-members');
  await expect(page.getByPlaceholder('Search by name, email or phone')).toBeHidden();
});

test('a member joins, and what is edited later is all that changes', async ({ page, club }) => {
  const saved = () => club.requests.findLast(({ method }) => method === 'PATCH')?.body;
  const dialog = page.getByRole('dialog');
  await page.goto('/crm-members');
  await press(page, 'Add Member');
  await fill(page, 'Full Name', 'Zahra Quill');
  await fill(page, 'Email', 'zahra@club.example');
  await fill(page, 'Phone Number', '01001234567');
  await press(page, 'Add Member');
  await expect(dialog).toBeHidden();

  await page.getByPlaceholder('Search by name, email or phone').fill('quill');
  await expect(page.getByText('1 total')).toBeVisible();
  await expect(page.getByText('+201001234567')).toBeVisible();
  await press(page, /^Zahra Quill/, 'Edit');
  await fill(page, 'Notes', 'Calls after six.');
  await press(page, 'Save');
  await expect(dialog).toBeHidden();
  expect(saved()).toEqual({ notes: 'Calls after six.' });

  await press(page, /^Zahra Quill/, 'Edit');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload photo');
  const photo = { name: 'zahra.png', mimeType: 'image/png', buffer: Buffer.from('picture') };
  await (await chooser).setFiles(photo);
  await fill(page, 'Notes', '');
  await press(page, 'Save');
  await expect(dialog).toBeHidden();
  await press(page, /^Zahra Quill/, 'Edit');
  await expect(page.getByText('Current photo')).toBeVisible();
  await expect(page.getByLabel('Notes', { exact: true })).toHaveValue('');
});

test('a ticket is raised, taken up and resolved, and the counts follow', async ({ page, club }) => {
  await page.goto('/crm-support');
  const counts = async () => {
    const words = ['Total', 'Open', 'In Progress', 'Resolved'];
    const labels = words.map((word) =>
      page.getByLabel(new RegExp(`^\\d+ ${word}$`)).getAttribute('aria-label'),
    );
    return (await Promise.all(labels)).map((label) => parseInt(label ?? '', 10));
  };
  const [total = 0, open = 0, begun = 0, resolved = 0] = await counts();

  await press(page, 'Raise Ticket');
  await fill(page, 'Subject', 'The gate stays closed');
  await fill(page, 'Description', 'My card does not open it.');
  await press(page, 'Priority', 'High', 'Raise Ticket');
  await press(page, /^The gate stays closed/);
  await expect(page.getByRole('dialog')).toContainText('High');
  expect(await counts()).toEqual([total + 1, open + 1, begun, resolved]);

  const refusal = { status: 400, body: { message: 'Somebody is dealing with this already.' }, times: 1 };
  club.twist('POST /crm/support/*', refusal);
  await press(page, 'Start Processing');
  await expect(page.getByText(refusal.body.message)).toBeVisible();
  await press(page, 'OK', /^The gate stays closed/, 'Start Processing');
  await expect.poll(counts).toEqual([total + 1, open, begun + 1, resolved]);

  await press(page, /^The gate stays closed.*In Progress/, 'Resolve');
  await fill(page, 'Resolution Notes', 'A new card.');
  await press(page, 'Rate 4 stars', 'Resolve');
  await expect.poll(counts).toEqual([total + 1, open, begun, resolved + 1]);
  await press(page, /^The gate stays closed/);
  await expect(page.getByRole('dialog')).toContainText('4 / 5');
});

test('a campaign keeps its audience and its day; the last one of a page takes the page with it', async ({
  page,
  club,
}) => {
  const dialog = page.getByRole('dialog');
  const down = club.twist('GET /crm/campaigns/', { status: 503 });
  await page.goto('/crm-campaigns');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(page.getByText('No campaigns found')).toBeHidden();
  down();
  await press(page, 'Try again');

  await press(page, 'Next page', /^(?!Next|Previous).*recipients|Open Rate/, 'Delete Campaign', 'Delete');
  await expect(page.getByText('20 total')).toBeVisible();
  await expect(page.getByText(/^Page \d/)).toBeHidden();
  await expect(page.getByText('Open Rate').first()).toBeVisible();

  await press(page, 'New Campaign');
  await fill(page, 'Campaign Name', 'Last call');
  await page.getByRole('radio', { name: /^SMS/ }).click();
  await press(page, 'Audience', 'Renewal due', 'Status', 'Scheduled');
  await fill(page, 'Message', 'Renew by Friday.');
  await press(page, 'Open calendar for Send Date', 'Today', 'New Campaign');
  await expect(dialog).toBeHidden();
  await press(page, 'Next page');
  await expect(page.getByText('Page 2 of 2')).toBeVisible();
  await expect(page.getByText('Open Rate')).toHaveCount(1);
  await press(page, 'Previous page');
  await press(page, /^Last call/, 'Edit');
  await expect(dialog.getByRole('button', { name: 'Audience' })).toContainText('Renewal due');
  await press(page, 'Save');
  await expect(dialog).toBeHidden();
  expect(club.requests.findLast(({ method }) => method === 'PATCH')?.body).toEqual({});
});
