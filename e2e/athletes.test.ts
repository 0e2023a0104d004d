import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

const steps = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  return {
    button,
    press: (name: string | RegExp) => button(name).click(),
    field: (name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true }),
    form: page.getByRole('dialog', { name: 'Edit Player' }),
    /** Opens what can be done with the player and chooses it. */
    choose: async (player: string, action: string) => {
      await button(`Actions for ${player}`).click();
      await page.getByRole('dialog', { name: player }).getByRole('button', { name: action }).click();
    },
  };
};

test('the register is searched, narrowed, sorted and leafed through', async ({ page, club }) => {
  const { press, field } = steps(page);
  await page.goto('/athletes?tab=athletes');
  const asked = () => club.requests.filter(({ path }) => path.endsWith('/athletes-list/'));
  const pages = Number(/of (\d+)/.exec((await page.getByText(/^Page 1 of/).textContent()) ?? '')?.[1]);
  // The whole register is on its way, so that turning pages asks for nothing.
  await expect.poll(() => asked().length).toBe(Math.ceil(pages / 10));
  for (let turned = 2; turned <= 20; turned++) {
    await press('Next page');
    await expect(page.getByText(`Page ${turned} of ${pages}`)).toBeVisible();
    await expect(page.getByText('All Athletes')).toBeInViewport();
  }
  expect(asked()).toHaveLength(Math.ceil(pages / 10));

  await field('Search using name, phone or ID').fill('omar');
  await press(/^Filters/);
  await press('Status');
  await press('Inactive');
  await press('Z to A');
  await expect
    .poll(() => asked().at(-1)?.query)
    .toMatchObject({
      page: '1',
      search: 'omar',
      is_active: 'false',
      sort_by: 'desc',
    });
  await press(/^Filters/);
  await expect(page.getByText(/^Omar /i).first()).toBeVisible();
  await expect(page.getByText('George Rossi')).toBeHidden();

  await field('Search using name, phone or ID').fill('nobody of that name');
  await expect(page.getByText('No athletes match these filters')).toBeVisible();
});

test('a player is edited: what nobody touches stays as it was', async ({ page, club }) => {
  const { press, field, form, choose } = steps(page);
  await page.goto('/athletes');
  await choose('Kofi Young', 'Edit');
  await field('Height (cm)').fill('151.5');
  const chosen = page.waitForEvent('filechooser');
  await press('Attach a document');
  const file = (name: string, size: number) => ({
    name,
    mimeType: 'application/pdf',
    buffer: Buffer.alloc(size),
  });
  await (await chosen).setFiles([file('passport.pdf', 1000), file('film.pdf', 10 * 1024 * 1024 + 1)]);
  await page.getByRole('dialog', { name: 'File too large' }).getByText('OK').click();

  const saves = () => club.requests.filter(({ method }) => method === 'PATCH');
  club.twist('PATCH *', { status: 503, times: 1 });
  await press('Save player changes');
  await page.getByRole('dialog', { name: 'Could not update the player' }).getByText('OK').click();
  await expect(field('Height (cm)')).toHaveValue('151.5');
  await press('Save player changes');
  await expect(form).toBeHidden();
  expect(saves().at(-1)?.body).toEqual({ height: '151.5', documents: expect.anything() });

  // The form opens on what was saved, not on what it remembers.
  await choose('Kofi Young', 'Edit');
  await expect(field('Height (cm)')).toHaveValue('151.5');
  await press('Remove passport.pdf');
  await press('Delete');
  await expect(page.getByText('passport.pdf')).toBeHidden();
  await expect.poll(() => club.requests.filter(({ method }) => method === 'DELETE').length).toBe(1);
});

test('a player gets a team from each of two colleagues', async ({ page, club }) => {
  const { press, form, choose } = steps(page);
  await page.goto('/athletes');
  await choose('George Rossi', 'Edit');
  await press('Teams');
  await page.getByRole('checkbox', { name: 'Swimming Elite' }).click();
  await page.keyboard.press('Escape');

  const address = `${club.url}/user-generals/update-player/3422/`;
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}`, 'Content-Type': 'application/json' };
  await fetch(address, {
    method: 'PATCH',
    headers,
    body: JSON.stringify({ sports: [5, 1], teams: [20, 1] }),
  });
  // An open form follows what is stored.
  await expect(form.getByRole('button', { name: 'Sports' })).toContainText('Football');
  await press('Save player changes');
  await expect(form).toBeHidden();
  const saved = club.requests.findLast(({ method }) => method === 'PATCH');
  expect(saved?.body).toEqual({ sports: '[5,1]', teams: '[20,18,1]' });
});

test('a player whose record can’t be read isn’t edited', async ({ page, club }) => {
  const { button, press, field, choose } = steps(page);
  const recover = club.twist('GET /user-generals/player-info/*', { status: 403 });
  await page.goto('/athletes');
  await choose('Kofi Young', 'Edit');
  await expect(page.getByText('You don’t have permission to view this.')).toBeVisible();
  await expect(button('Save player changes')).toBeDisabled();
  recover();
  await press('Try again');
  await expect(field('Name')).toHaveValue('Kofi Young');
});

test('a player gets a star category, is deactivated and deleted', async ({ page, club }) => {
  const { button, press, choose } = steps(page);
  const answer = (question: string, name: string) =>
    page.getByRole('dialog', { name: question }).getByRole('button', { name, exact: true }).click();
  await page.goto('/athletes');
  await button(/^No category, /)
    .first()
    .click();
  await page.getByRole('radio', { name: 'Gold' }).click();
  await press('Save star category');
  await expect(button(/^Star category: Gold. Edit, /).first()).toBeVisible();

  await choose('George Rossi', 'Deactivate');
  await answer('Deactivate player', 'Deactivate');
  await expect
    .poll(() => club.requests.filter(({ method }) => method === 'PATCH').at(-1)?.body)
    .toEqual({
      is_active: false,
    });
  await choose('George Rossi', 'Activate');
  await answer('Activate player', 'Cancel');

  await choose('George Rossi', 'Delete');
  await answer('Delete player', 'Delete');
  await expect(page.getByText('George Rossi', { exact: true })).toBeHidden();
});
