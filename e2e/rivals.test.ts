/*
 * Follows rivals through their whole life as an admin. One without matches is added, renamed
 * against a refusal and deleted for good; one with matches can only be retired, and is brought
 * back. Both halves find their rival by search, and the second relies on the status filter to show
 * which side the rival is on.
 */
import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

test('a rival is added, renamed and deleted; one that has been played retires and comes back', async ({
  page,
  club,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  // A row's name begins with its number, as in '#3 '; the rival's name may stand anywhere after
  // it.
  const row = (name: string) => page.getByRole('button', { name: new RegExp(`^#\\d+ .*${name}`) });
  const sheet = page.getByRole('dialog');
  const choose = async (field: string, option: string) => {
    await press(field);
    await press(option);
  };
  await page.goto('/matches?tab=rivals');

  await press('Add a rival');
  await page.getByLabel('Rival name', { exact: true }).fill('River Plain');
  await choose('Sport', 'Football');
  await press('Add a rival');
  await expect(sheet).toBeHidden();
  await page.getByPlaceholder('Search rivals…').fill('river');
  await row('River Plain').click();
  await expect(sheet).toContainText('No matches played against this rival yet.');

  // Refuses the first renaming only. 'Save rival' is then pressed again without typing, so the
  // form must have kept the new name.
  const refusal = { status: 400, body: { message: 'This rival is registered already.' }, times: 1 };
  club.twist('PATCH /stakeholders_dashboard/opponents/*', refusal);
  await press('Edit');
  await page.getByLabel('Rival name', { exact: true }).fill('River Plate Park');
  await press('Save rival');
  await expect(page.getByText(refusal.body.message)).toBeVisible();
  await press('OK');
  await press('Save rival');
  await expect(row('River Plate Park')).toBeVisible();

  await press('Actions for River Plate Park');
  await press('Delete');
  // The match history decides what is offered: without any the rival is deleted, with some it is
  // retired and its matches stay.
  await expect(sheet).toContainText('has never been played');
  await press('Delete');
  await expect(sheet).toContainText('Rival deleted');
  await press('OK');
  await expect(page.getByText('No rivals match')).toBeVisible();

  await page.getByPlaceholder('Search rivals…').fill('old town');
  await press('Filters');
  await choose('Sport', 'Football');
  await press('Actions for Old Town SC');
  await press('Retire');
  await expect(sheet).toContainText('has match history');
  await press('Retire');
  await expect(sheet).toContainText(/Old Town SC kept \d+ matches on record/);
  await press('OK');
  await expect(row('Old Town SC')).toBeHidden();

  // Before this the list had dropped the retired rival; this status has to bring it up again.
  await choose('Status', 'Retired');
  await press('Actions for Old Town SC');
  await page.getByRole('button', { name: /^Reactivate/ }).click();
  // Leaving the retired list and turning up under 'Active' together show that it has changed sides
  // and wasn't lost.
  await expect(row('Old Town SC')).toBeHidden();
  await choose('Status', 'Active');
  await expect(row('Old Town SC')).toBeVisible();
});
