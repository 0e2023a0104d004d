/*
 * Takes an admin through making, switching and editing QR taps, and through reading a scan. The
 * club's answers are bent on the way: some are held back until the test lets them go, some are
 * refused, and some are replaced by a body written here. This lets the tests look at the page
 * between a request and its answer. A change to an answer has to be set before the click that asks
 * for it.
 */
import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

test.use({ signedInAs: 'admin' });

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
};

test('a tap is made in three steps, switched off, and edited without a trace of another one', async ({
  page,
  club,
}) => {
  await page.goto('/qrcodes');
  await page.getByRole('tab', { name: 'QR Taps' }).click();
  await press(page, 'Add QR tap');
  const next = page.getByRole('button', { name: 'Next', exact: true });
  // Without a title, a category and a sport the first step can't be left.
  await expect(next).toBeDisabled();
  await page.getByLabel('Title', { exact: true }).fill('Sauna');
  await press(page, /^Category/, 'Access', /^Sports/, 'Swimming');
  await next.click();
  await page.getByRole('switch', { name: /^Enable Pre-Scan Form/ }).click();
  await press(page, 'Add Field');
  await page.getByLabel('Label', { exact: true }).fill('Towel');
  await press(page, /^Field Type/, 'Single Choice');
  await page.getByPlaceholder('Option 1').fill('Own');
  // The same name opened the field's form and now adds the field; the last match is the one in the
  // form.
  await press(page, 'Add Field');
  await expect(page.getByText(/^Options: .*Own/)).toBeVisible();
  await next.click();
  const create = page.getByRole('button', { name: 'Create QR Tap', exact: true });
  await create.click();
  await expect(create).toBeHidden();
  const row = page.getByRole('switch', { name: 'Active: Sauna' });
  await row.click();
  await expect(row).toHaveAttribute('aria-checked', 'false');
  // The first change must have reached the club before a refusal is set up below. That refusal
  // serves one request, and this one could otherwise use it up.
  await expect.poll(() => club.requests.some(({ path }) => path.startsWith('/qr_code/update/'))).toBe(true);

  // Refused while the next one is already on its way.
  const refusal = held();
  club.twist('PUT /qr_code/update/*', { status: 500, after: refusal.until, times: 1 });
  // The row goes on while its answer is held. The next row's change then passes normally, and only
  // afterwards does the refusal arrive, which must turn back this row alone.
  await row.click();
  await page
    .getByRole('switch', { name: /^Active: / })
    .nth(1)
    .click();
  refusal.release();
  await expect(page.getByText('Couldn’t update')).toBeVisible();
  await press(page, 'OK');
  await expect(row).toHaveAttribute('aria-checked', 'false');

  await page.getByRole('button', { name: 'Edit QR tap' }).nth(1).click();
  const title = page.getByLabel('Title', { exact: true });
  // The form can be open before its data has come, so an empty title must not be taken for the
  // other tap's name.
  await expect(title).not.toHaveValue('');
  const other = await title.inputValue();
  await press(page, 'Close');
  const answer = held();
  // With the answer held, the form stands open without data. That is the moment when the title
  // read before could still show.
  club.twist('GET /qr_code/detail/*', { after: answer.until, times: 1 });
  await page.getByRole('button', { name: 'Edit QR tap' }).first().click();
  const form = page.getByRole('dialog', { name: 'Edit QR Tap' });
  await expect(form).toBeVisible();
  await expect(next).toBeDisabled();
  await expect(form).not.toContainText(other);
  answer.release();
  await expect(title).toHaveValue('Sauna');
  await press(page, 'Close');

  // The club has given up the category since.
  const stored = { title: 'Steam bath', category: 'Wellness', sports: [{ id: 1 }] };
  club.twist('GET /qr_code/detail/*', { status: 200, body: stored, times: 1 });
  await page.getByRole('button', { name: 'Edit QR tap' }).first().click();
  await expect(title).toHaveValue('Steam bath');
  await expect(form).toContainText('Wellness');
  await next.click();
  await next.click();
  // The wait is set up before the press, so the request can't slip past it.
  const saved = page.waitForRequest((request) => request.method() === 'PUT');
  // An exact name minds capitals: "Edit QR Tap" saves the form, while "Edit QR tap" belongs to the
  // rows.
  await page.getByRole('button', { name: 'Edit QR Tap', exact: true }).click();
  // The category was shown but not touched, so it must stay out of what is sent.
  expect((await saved).postDataJSON()).not.toHaveProperty('category');
});

test('a scan shows its answers, and opens only files of the web', async ({ page, club }) => {
  const value = (field_label: string, answer: unknown) => ({
    field_label,
    field_type: 'file_attachment',
    value: answer,
    scan_type: 'post_scan',
  });
  club.twist('GET /qr_code/scan/detail/*', {
    status: 200,
    body: {
      id: 1,
      player_name: 'Karim Mansour',
      field_values: [
        { field_label: 'Handed out', field_type: 'multi_selection', value: ['Ball', 'Bib'] },
        value('Note', 'https://files.example/note.pdf'),
        value('Trap', 'javascript:alert(1)'),
      ],
    },
  });
  // The route is set on the whole context, because the file opens in a page of its own, which a
  // route on this page would not cover.
  await page.context().route('https://files.example/**', (route) => route.fulfill({ body: 'The note' }));
  await page.goto('/qrcodes');
  await page
    .getByRole('button', { name: /Player/ })
    .first()
    .click();
  await expect(page.getByText('Bib', { exact: true })).toBeVisible();
  const file = page.waitForEvent('popup');
  await page
    .getByRole('link', { name: /^Open file/ })
    .first()
    .click();
  await expect((await file).getByText('The note')).toBeVisible();
  await page
    .getByRole('link', { name: /^Open file/ })
    .last()
    .click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The two are the app and the note. The last link, whose address is no web address, must show
  // the message and add no third page.
  expect(page.context().pages()).toHaveLength(2);
});
