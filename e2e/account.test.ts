import type { Page } from '@playwright/test';

import { accountOf, expect, held, test } from './journey';

const on = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const press = (name: string | RegExp) => button(name).click();
  const field = (name: string) => page.getByLabel(name, { exact: true }).last();
  return {
    button,
    press,
    field,
    /** What was done is told, and closed. */
    hear: async (words: string) => {
      await expect(page.getByRole('dialog').last()).toContainText(words);
      await press('OK');
    },
  };
};

const PICTURE = {
  name: 'me.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'),
};

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('changes the own profile and its photo, and shows the badge', async ({ page, club }) => {
    const { button, press, field } = on(page);
    await page.goto('/account');
    await press('Edit');
    // What is left empty isn't sent, so nobody may think that it is gone.
    await field('Phone').fill('');
    await expect(page.getByText('Left empty, it stays +201000000002.')).toBeVisible();
    await field('Phone').fill('0223456789');
    await expect(page.getByText('Enter a valid mobile number')).toBeVisible();
    await expect(button('Save Changes')).toBeDisabled();
    await field('Phone').fill('010 1234 5678');
    await field('City').fill('Giza');

    const waiting = page.getByText('Photo saves with your changes');
    const choosePhoto = async () => {
      const chooser = page.waitForEvent('filechooser');
      await press('Change photo');
      await (await chooser).setFiles(PICTURE);
      await expect(waiting).toBeVisible();
    };
    await choosePhoto();
    await press('View photo');
    await press('Remove photo');
    await expect(waiting).toBeHidden();
    await choosePhoto();
    await press('Save Changes');
    await expect(button('Edit')).toBeVisible();
    await expect(page.getByText('+201012345678')).toBeVisible();
    await expect(page.getByText('Giza')).toBeVisible();
    // In the page's header, above the profile, and on the badge.
    const photos = page.locator('img[src*="me.svg"]');
    await expect(photos).toHaveCount(3);

    await press('Enlarge QR code');
    const badge = page.getByRole('dialog');
    await expect(badge).toContainText('#2');
    await badge.getByRole('button', { name: 'Close' }).first().click();

    const answer = held();
    club.twist('PATCH /user-generals/update-profile/', { after: answer.until, times: 1 });
    await press('View photo');
    await press('Remove photo');
    await press('Remove');
    await expect(photos).toHaveCount(1);
    await expect(page.getByText('OF', { exact: true }).first()).toBeVisible();
    answer.release();
    await expect(photos).toHaveCount(0);
  });
});

test.describe('a parent', () => {
  test.use({ signedInAs: 'parent' });

  test('finds the children, then thinks about leaving the club', async ({ page, club }) => {
    const { button, press } = on(page);
    await page.goto('/account');
    await page.getByRole('tab', { name: 'Dependants' }).click();
    await page.getByRole('button', { name: /Karim Mansour/ }).click();
    await expect(page).toHaveURL(/player-detail\?id=5/);

    await page.goto('/more');
    await press(/^Settings/);
    await expect(page.getByRole('tab')).toHaveText([/Account$/]);
    const deletions = () => club.requests.filter(({ method }) => method === 'DELETE').map(({ path }) => path);
    const word = page.getByPlaceholder('DELETE');
    await expect(button('Delete my account')).toBeDisabled();
    await word.fill(' delete ');
    await press('Delete my account');
    await press('Cancel');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(deletions()).toEqual([]);

    const refusal = { status: 403, body: { message: 'Parents have no permission.' }, times: 1 };
    club.twist('DELETE *', refusal);
    await press('Delete my account');
    await press('Delete and sign out');
    await expect(page.getByRole('dialog').last()).toContainText('Ask a club administrator');
    await press('OK');
    await expect(word).toHaveValue(' delete ');

    await press('Delete my account');
    await press('Delete and sign out');
    await expect(page).toHaveURL(/landing/);
    const { id } = accountOf('parent');
    expect(deletions()).toEqual(Array(2).fill(`/stakeholders_dashboard/delete-user/${id}/`));
    expect(await page.evaluate(() => sessionStorage.getItem('maltrevo.auth.token'))).toBeNull();
  });
});

test.describe('a physiotherapist', () => {
  test.use({ signedInAs: 'physiotherapist' });

  test('changes the password with the second of two codes', async ({ page, club, setDate }) => {
    const { button, press, field } = on(page);
    const sent = (call: string) => club.requests.findLast(({ path }) => path.endsWith(call));
    await page.goto('/settings');
    await press(/^Change password/);
    await field('Current password').fill('Club123');
    await field('New password').fill('Another1234');
    await field('Confirm new password').fill('Another1234');
    await press('Change password');
    await expect(page.getByText('4 attempts left')).toBeVisible();
    await field('Current password').fill('Club1234');
    await press('Change password');

    await expect(button(/^Resend in/)).toBeDisabled();
    await setDate('2026-03-11T10:04:00');
    await press('Resend code');
    // It counts down once the second code has come.
    await expect(button(/^Resend in .*[1-9]/)).toBeVisible();
    await field('Verification code').fill('123456');
    await press('Verify code');
    await expect(page.getByRole('dialog').last()).toContainText('Password changed');
    const [first, second] = ['resend/', 'verify/'].map((call) => sent(call)?.body.challenge_id);
    expect(second).not.toBe(first);
    await press('Done');

    // The session goes on with its new token, and only the new password opens another.
    const before = sent('verify/')?.headers.authorization;
    await press('Schedule');
    await expect.poll(() => club.requests.at(-1)?.headers.authorization).not.toBe(before);
    const signIn = async (password: string) => {
      const { mobile } = accountOf('physiotherapist');
      const body = JSON.stringify({ mobile, password });
      return (await fetch(`${club.url}/user-generals/login/`, { method: 'POST', body })).status;
    };
    expect([await signIn('Club1234'), await signIn('Another1234')]).toEqual([400, 200]);
  });
});

test.describe('an administrator', () => {
  test.use({ signedInAs: 'admin' });

  test('sets up the club, and finds it so the next time', async ({ page, club }) => {
    const { button, press, field, hear } = on(page);
    const open = (name: string) => page.getByRole('tab', { name }).click();
    // One of the two would do.
    const sources = ['/stakeholders_dashboard/club-settings/', '/user-generals/my-club/'];
    const reconnect = sources.map((source) => club.twist(`GET ${source}`, { status: 500 }));
    await page.goto('/settings');
    await open('General');
    await expect(button('Try again')).toBeVisible({ timeout: 15_000 });
    await expect(button(/^Save/)).toHaveCount(0);
    for (const source of reconnect) source();
    await press('Try again');
    await field('Club Name').fill('Nobody’s Club');
    await press('Schedule');
    await press('Discard');
    await expect(page).toHaveURL(/schedule/);
    await press('More');
    await press(/^Settings/);
    await expect(field('Club Name')).toHaveValue('Brevholm Sports Club');
    await field('Club Name').fill('Lakeside Club');
    await page.getByRole('switch', { name: 'Switch to dark mode' }).click();
    await expect(field('Club Name')).toHaveCSS('color', 'rgb(238, 243, 248)');
    await expect(field('Club Name')).toHaveValue('Lakeside Club');
    for (const name of ['Profile', /^Language/, 'العربية', 'Restart', 'Keep editing']) await press(name);
    await button('Close profile').click({ position: { x: 9, y: 9 } });
    await press('Save club settings');
    await hear('Club settings updated.');

    await open('Branches');
    await press('Add Branch');
    await field('Branch Name').fill('North Hall');
    await press('Set this branch’s location on the map');
    await press('Confirm location');
    await press('Add branch');
    await expect(page.getByText('North Hall')).toBeVisible();

    await open('Roles');
    await press('Create Role');
    await field('Role Name').fill('Scout');
    await page.getByPlaceholder('Search permissions…').fill('scouting');
    await page.getByRole('checkbox', { name: 'Scouting Hub', exact: true }).click();
    await press('Create role');
    await expect(page.getByText('All Roles (9)')).toBeVisible();

    await open('Notifications');
    await page.getByRole('switch', { name: 'SMS Notifications' }).click();
    await page
      .getByRole('checkbox', { name: /^Scout, / })
      .first()
      .click();
    club.twist('PATCH /notification/*', { status: 400, body: { message: 'Not today.' }, times: 1 });
    await press('Save notification settings');
    await hear('Not today.');
    await press('Save notification settings');
    await hear('Notification settings updated.');
    // The keyboard goes on from where it was.
    await page.keyboard.press('Shift+Tab');
    await expect(page.getByRole('checkbox').last()).toBeFocused();

    await page.reload();
    await open('Notifications');
    await expect(page.getByRole('switch', { name: 'SMS Notifications' })).toBeChecked();
    await expect(page.getByRole('checkbox', { name: /^Scout, / }).first()).toBeChecked();
    await open('General');
    await expect(field('Club Name')).toHaveValue('Lakeside Club');
    await open('Branches');
    await press('Rename North Hall');
    await expect(page.getByRole('dialog')).toContainText('30.044400, 31.235700');
    await press('Cancel');
    await open('Roles');
    await press('Edit Scout');
    await expect(page.getByRole('checkbox', { name: 'Scouting Hub', exact: true })).toBeChecked();
  });
});
