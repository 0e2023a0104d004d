import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

test('medals are found on the map, in the list and in the report', async ({ page, club }) => {
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}` };
  const address = `${club.url}/stakeholders_dashboard/player-trophy-trail/?rank=['Gold']&holder=individual`;
  const { results } = await (await fetch(address, { headers })).json();
  const atHome = results.find((win: { country?: string }) => !win.country).player;

  const dialog = page.getByRole('dialog');
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const filters = page.getByRole('dialog', { name: 'Filters' });

  const close = async () => {
    await page.keyboard.press('Escape');
    await expect(dialog).toBeHidden();
  };

  await page.goto('/trophy-trail');
  await expect(button(/^Greece, \d+/)).toBeVisible();
  await expect(button(/^Kenya, \d+/)).toBeVisible();

  // Pins cover much of the map: it is also dragged by them.
  const placeOf = async () => (await button(/^Kenya, \d+/).boundingBox()) ?? { x: NaN, y: NaN };
  const { x, y } = await placeOf();
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  await page.mouse.move(x - 20, y - 10, { steps: 8 });
  await page.mouse.up();
  await expect.poll(async () => Math.round((await placeOf()).x - x)).toBe(-40);
  await expect(dialog).toBeHidden();

  await button('Filters').click();
  await filters.getByRole('checkbox', { name: 'Gold' }).click();
  await close();

  await button(/^Kenya, \d+/).click();
  await expect(dialog).toContainText('Trophy location', { ignoreCase: true });
  await expect(dialog.getByLabel('0 Silver')).toBeVisible();
  await dialog
    .getByRole('button', { name: /Cup|Open|Championship/ })
    .first()
    .click();
  await expect(dialog).toContainText(/Nairobi.*, .*Kenya/);
  await button('Back').click();
  await expect(dialog.getByLabel('0 Silver')).toBeVisible();
  await close();

  // What was won on the club's own grounds has no pin.
  await button('Filters').click();
  await filters.getByPlaceholder('Search player name or ID').fill(atHome.ID);
  await close();
  await button(/achievements?$/).click();
  await expect(dialog).toContainText('no location');
  await dialog
    .getByRole('button', { name: /Main Grounds/ })
    .first()
    .click();
  await expect(dialog).toContainText('Won at a club venue');
  await close();

  await page.getByRole('tab', { name: 'Filters & Analytics' }).click();
  const total = page.getByRole('heading', { name: /^\d+$/ });
  const always = (await total.textContent()) ?? '';
  await button('Filters').click();
  await page.getByRole('checkbox', { name: 'Last 12 months' }).click();
  await expect(total).not.toHaveText(always);
  await button(/^Filters/).click();
  await page.getByRole('heading', { name: 'Top players' }).scrollIntoViewIfNeeded();
  const later = page.getByRole('button', { name: /^(2[1-9]|[3-9]\d|\d{3}) / }).first();
  await expect(async () => {
    await page.getByRole('button', { name: /^\d+ / }).last().scrollIntoViewIfNeeded();
    await expect(later).toBeVisible({ timeout: 200 });
  }).toPass();
  await later.click();
  await expect(dialog).toContainText(/Timeline[1-9]/);
  await close();

  await page.getByRole('tab', { name: 'Trail Map' }).click();
  await button('Filters').click();
  await expect(filters.getByRole('checkbox', { name: 'Gold' })).toBeChecked();
  await filters.getByRole('button', { name: 'Reset' }).click();
  await close();
  await expect(button(/^Kenya, \d+/)).toBeVisible();
});
