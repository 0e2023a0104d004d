import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

const pressIn = (page: Page) =>
  async function press(...names: (string | RegExp)[]) {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  };

test('an injury is recorded with its scan, and a change of one field changes nothing else', async ({
  page,
  club,
}) => {
  const press = pressIn(page);
  const sheet = page.getByRole('dialog').last();
  await page.goto('/medical');

  await press('Add injury', 'Player');
  await page.getByPlaceholder('Search players…').fill('karim mansour');
  await press(/^Karim Mansour.*Football/);
  await press('Injury Type', 'Ankle sprain', 'Injury Area', 'Ankle', 'Severity', 'High');
  await press('Injury Treatment', 'Surgery', 'Open calendar for Injury Date', '2026-03-08');
  await page.getByLabel('Injury Description').fill('Twisted in the second half');
  await page.getByLabel('Medical Record Note').fill('Swollen');
  await page.getByLabel('Special Treatment').fill('Ice');
  await press('Injury Status', 'Physical Therapy');
  await press('Open calendar for Expected Recovery Date', '2026-03-20');

  const chooser = page.waitForEvent('filechooser');
  await press('Files');
  const scan = { name: 'scan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  const photo = { name: 'huge.png', mimeType: 'image/png', buffer: Buffer.alloc(10 * 1024 * 1024 + 1) };
  await (await chooser).setFiles([scan, photo]);
  await expect(page.getByText(/^Too large to attach: \W?huge\.png/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove scan.pdf' })).toBeVisible();
  await press('Add injury');
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.getByPlaceholder('Search players by name').fill('karim mansour');
  await page.getByRole('button', { name: /Karim Mansour/ }).click();
  await expect(sheet).toContainText('Twisted in the second half');
  await expect(sheet).toContainText('scan.pdf');

  await press('Edit Ankle sprain');
  await expect(page.getByLabel('Injury Description')).toHaveValue('Twisted in the second half');
  await page.getByLabel('Injury Description').fill('Twisted in a duel');
  await press('Update Injury Status');
  await expect(page.getByRole('dialog')).toBeHidden();
  const { body } = club.requests.findLast(({ method }) => method === 'PATCH') ?? {};
  expect(body).toEqual({ injury_description: 'Twisted in a duel' });
});

test('active injuries load page after page until one fails; one that is closed goes', async ({
  page,
  club,
}) => {
  const press = pressIn(page);
  const call = 'GET /stakeholders_dashboard/medical-reports/active-injuries/';
  const mend = club.twist(call, { status: 400 });
  club.twist(call, { times: 1 });
  const asked = () => club.requests.filter(({ path }) => path.endsWith('/active-injuries/')).length;
  await page.goto('/medical?tab=follow');
  const title = await page.getByText(/^Active Injury Records \(\d+\)$/).innerText();
  const count = parseInt(title.replace(/\D/g, ''));
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  mend();
  await retry.click();
  // The failed page was asked for twice, and no other.
  await expect.poll(asked).toBe(Math.ceil(count / 20) + 1);

  const first = page.getByRole('button', { name: /^Update status for/ }).first();
  const name = (await first.getAttribute('aria-label')) ?? '';
  const update = page.getByRole('button', { name, exact: true });
  // Rows that come later may move the first one on, out of what is drawn.
  const search = page.getByPlaceholder('Search players');
  await search.fill(name.replace(/^Update status for |[\u2068\u2069]/g, ''));
  await update.click();
  await page.getByRole('radio', { name: /^Recovered/ }).click();
  await press('Open calendar for Recovery Date', '2026-03-11', 'Update Injury Status');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(update).toBeHidden();
  await search.fill('');
  await expect(page.getByText(`Active Injury Records (${count - 1})`)).toBeVisible();
});

test('the next step of a recovery shows before the long list has been read again', async ({ page, club }) => {
  await page.goto('/medical?tab=follow');
  const first = page.getByTestId('row').first();
  await expect(first).not.toContainText('Rest Period');
  await first.getByRole('button', { name: /^Update status for/ }).click();
  await pressIn(page)(
    'Current Status',
    'Rest Period',
    'Open calendar for Expected Recovery Date',
    '2026-03-20',
  );
  club.twist('GET /stakeholders_dashboard/medical-reports/active-injuries/', { after: 60_000 });
  await pressIn(page)('Update Injury Status');
  await expect(first).toContainText('Rest Period');
});

test('whom a colleague has declared fit stays fit', async ({ page, club }) => {
  const reports = `${club.url}/stakeholders_dashboard/medical-reports`;
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}`, 'Content-Type': 'application/json' };
  const { results } = await (await fetch(`${reports}/active-injuries/`, { headers })).json();
  await page.goto('/medical?tab=follow');
  const update = page.getByRole('button', { name: /^Update status for/ }).first();
  await update.click();
  const press = pressIn(page);
  await press('Current Status', 'Rest Period', 'Open calendar for Expected Recovery Date', '2026-03-20');
  const body = JSON.stringify({ is_recovered: true, recovery_date: '2026-03-10' });
  await fetch(`${reports}/injuries/${results[0].id}/update/`, { method: 'PATCH', headers, body });
  await press('Update Injury Status');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(club.requests.findLast(({ method }) => method === 'PATCH')?.body).toMatchObject({
    is_recovered: 'true',
    recovery_date: '2026-03-10',
  });
});

test('whoever follows an injury up writes on in the doctor’s note', async ({ page, club }) => {
  const reports = `${club.url}/stakeholders_dashboard/medical-reports`;
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}`, 'Content-Type': 'application/json' };
  const { results } = await (await fetch(`${reports}/active-injuries/`, { headers })).json();
  const body = JSON.stringify({ medical_record_note: 'No fracture.' });
  await fetch(`${reports}/injuries/${results[0].id}/update/`, { method: 'PATCH', headers, body });

  await page.goto('/medical?tab=follow');
  await page
    .getByRole('button', { name: /^Update status for/ })
    .first()
    .click();
  const note = page.getByLabel('Medical Notes / Comments');
  await expect(note).toHaveValue('No fracture.');
  await note.fill('No fracture. Runs again.');
  await page.getByRole('radio', { name: /^Recovered/ }).click();
  await pressIn(page)('Open calendar for Recovery Date', '2026-03-11', 'Update Injury Status');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(club.requests.findLast(({ method }) => method === 'PATCH')?.body).toMatchObject({
    medical_record_note: 'No fracture. Runs again.',
  });
});

test('a sport shows all its injured players, however many pages they are spread over', async ({
  page,
  club,
}) => {
  const reports = `${club.url}/stakeholders_dashboard/medical-reports/?page_size=5000`;
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}` };
  const { results } = await (await fetch(reports, { headers })).json();
  const injured = results.filter(({ sports }: { sports: { name: string }[] }) =>
    sports.some(({ name }) => name === 'Tennis'),
  );
  await page.goto('/medical');
  await pressIn(page)('Filters', 'SPORTS: All Sports', 'Tennis');
  await expect(page.getByText(`Player Reports (${injured.length})`)).toBeVisible();
});
