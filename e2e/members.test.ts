/*
 * Works through the members' screens as an admin: staff, board directors and club members are
 * edited, reported on and renewed. handsOf drives the page, written() shows what was last sent,
 * and stored() talks to the server directly, to read what was kept or to act as a colleague while
 * the page is open. Many checks compare the whole body or record, so a field sent or changed
 * without need makes them fail.
 */
import type { Page } from '@playwright/test';

import type { TestClub } from '../club-server/testing';

import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

/** What the club has now; with a body, what a colleague adds to it or changes. */
async function stored(club: TestClub, path: string, sent?: object, method = 'POST') {
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}`, 'Content-Type': 'application/json' };
  // Without something to send this is undefined, and spreading it below adds nothing, which leaves
  // a GET. An empty object still counts as a body, as the dismissal by a colleague further down
  // needs.
  const write = sent && { method, body: JSON.stringify(sent) };
  return (await fetch(`${club.url}/stakeholders_dashboard${path}`, { headers, ...write })).json();
}

/** What the app wrote last. */
const written = (club: TestClub) => club.requests.findLast(({ method }) => method !== 'GET')?.body;

const handsOf = (page: Page) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  // Matches all open dialogs, so steps that expect a message on top of a form use dialog.last().
  const dialog = page.getByRole('dialog');
  return {
    press,
    dialog,
    choose: async (field: string, option: string | RegExp) => {
      await press(field);
      await press(option);
    },
    act: async (name: string, action: string) => {
      await press(`Actions for ${name}`);
      // Waits for the menu of this very person before pressing, as the action's name is the same
      // for everyone.
      await expect(dialog).toContainText(name);
      await press(action);
    },
    enter: (field: string, text: string) => page.getByLabel(field, { exact: true }).last().fill(text),
  };
};

test('a coach gets another first name and keeps everything else, then rests', async ({ page, club }) => {
  const { press, act, enter, dialog } = handsOf(page);
  // A function and not a value, so that expect.poll can look at the latest request on each try.
  const sent = () => written(club);
  await page.goto('/members');
  await page.getByRole('button', { name: 'Filter by Coach' }).click();
  await page.getByPlaceholder('Search using name or phone').fill('omar far');
  await act('Omar Farouk', 'Edit');
  await enter('First Name', 'Amr');

  // Refuses the first save only. The form has to keep what was typed, because the second press of
  // "Save user" sends it without new input.
  club.twist('PATCH /user-generals/*', { status: 400, body: { message: 'Not now.' }, times: 1 });
  await press('Save user');
  await expect(dialog.last()).toContainText('Not now.');
  await press('OK');
  await press('Save user');
  await expect(dialog).toBeHidden();
  expect(sent()).toEqual({ user_id: 2, first_name: 'Amr', last_name: 'Farouk' });

  // The old search for "omar far" no longer fits the new name.
  await page.getByPlaceholder('Search using name or phone').fill('amr far');
  await act('Amr Farouk', 'Deactivate');
  await expect(dialog).toContainText('Deactivate Amr Farouk?');
  // The first "Deactivate" was the menu's, this one answers the question.
  await press('Deactivate');
  await expect.poll(sent).toEqual({ user_id: 2, is_active: false });
  await press('Actions for Amr Farouk');
  // The comparison minds capitals, so a leftover "Deactivate" wouldn't satisfy it.
  await expect(dialog).toContainText('Activate');
});

test('a director joins with two achievements and an account; one who signs in already keeps it, with its teams', async ({
  page,
  club,
}) => {
  const { press, choose, act, enter, dialog } = handsOf(page);
  const sent = () => written(club);
  await page.goto('/members?tab=board');
  await press(/^Add/);
  await enter('Full Name', 'Mona Said');
  await enter('Position', 'Secretary');
  await enter('Role Description', 'Writes the minutes');
  await enter('Phone Number', '0100 555 6677');
  await enter('Email', 'mona@club.example');
  await enter('Key Achievements', 'New statutes');
  // Enter has to open a second achievement and put the cursor there, since type() writes to
  // whatever has the focus.
  await page.keyboard.press('Enter');
  await page.keyboard.type('A hall for judo');
  await page.getByRole('checkbox', { name: 'Create System Account' }).click();
  await choose('System Role', 'Supervisor');
  await press('Add Board Director');
  await expect(dialog).toBeHidden();
  // The number loses its spaces, and its leading 0 gives way to +20. The list travels as JSON text
  // and the tick as the word 'true'.
  expect(sent()).toMatchObject({
    phone_number: '+201005556677',
    key_achievements_list: '["New statutes","A hall for judo"]',
    create_system_account: 'true',
  });

  await act('Reem Mahmoud', 'Edit');
  await expect(page.getByRole('checkbox', { name: 'Create System Account' })).toBeDisabled();
  await enter('Position', 'Vice Chair');
  await press('Save Changes');
  await expect(dialog).toBeHidden();
  // Only the changed field may go out, and the next line shows that the director's team is still
  // there.
  expect(sent()).toEqual({ position: 'Vice Chair' });
  expect((await stored(club, '/board-directors/5/')).teams).toHaveLength(1);
  await expect(page.getByText('Vice Chair')).toBeVisible();
});

test('a member is edited twice, answers for a child, and another one is renewed', async ({ page, club }) => {
  const { press, choose, act, enter, dialog } = handsOf(page);
  const find = (text: string) => page.getByPlaceholder('Search by name or profession').fill(text);
  // Taken before any edit, so the whole record can be compared after both.
  const before = await stored(club, '/club-members/855/');
  await page.goto('/members?tab=club');
  await find('M-20855');
  // The address comes first because both rounds look for "Saeed Fouad", a name the second round
  // changes. That second save must not put the old address back.
  for (const [field, text] of [
    ['Address', '5 Harbour Street, Cairo'],
    ['Full Name', 'Saeed H. Fouad'],
  ] as const) {
    await act('Saeed Fouad', 'Edit');
    await page.getByLabel(field, { exact: true }).first().fill(text);
    await press('Save club member');
    await expect(dialog).toBeHidden();
  }
  expect(await stored(club, '/club-members/855/')).toEqual({
    ...before,
    full_name: 'Saeed H. Fouad',
    address: '5 Harbour Street, Cairo',
  });

  await act('Saeed H. Fouad', 'Edit');
  await page.getByLabel('Phone Number', { exact: true }).first().fill('');
  // The digits are Arabic-Indic; the number must go out with ordinary ones, as M-99855. The
  // emptied phone number goes out as null and not as empty text.
  await page.getByLabel('Membership Number', { exact: true }).fill('M-٩٩٨٥٥');
  await press('Save club member');
  await expect(dialog).toBeHidden();
  expect(written(club)).toMatchObject({ phone_number: null, membership_number: 'M-99855' });
  await find('M-99855');

  await act('Saeed H. Fouad', 'Add Violation');
  await choose('Complaint About', 'Dependent');
  await choose('Dependent', /^Nour Fouad/);
  await choose('Violation Type', 'Parking');
  await choose('Severity Level', 'High');
  await enter('Violation Description', 'Blocked the gate');
  // A comma is taken as the decimal sign, and the fee shows as 12.5 later.
  await enter('Extra Fees (EGP)', '12,5');
  await press('Submit violation');
  await expect(dialog).toBeHidden();
  await expect(page.getByLabel('1 open violation')).toBeVisible();
  await act('Saeed H. Fouad', 'View Violations');
  await expect(dialog).toContainText('Against Nour Fouad');
  await expect(dialog).toContainText('Extra fees: 12.5');
  await press('Resolve, Parking');
  await enter('Resolution notes, Parking', 'Moved the car');
  // A colleague's shows as soon as the list is read again.
  const report = { club_member_id: 855, severity_level: 'low', description: 'A mistake' };
  await stored(club, '/complaints/create/', { ...report, complaint_type_id: 1 });
  // The id is kept so that this complaint can be settled behind the page's back.
  const { id } = await stored(club, '/complaints/create/', { ...report, complaint_type_id: 2 });
  await press('Confirm resolve, Parking');
  await expect(dialog).toContainText('Moved the car');
  await expect(dialog).toContainText('A mistake');
  await press('Dismiss, Damage to equipment');
  await press('Dismiss, Damage to equipment');
  await expect(dialog).toContainText('Dismissed');
  const settled = club.requests.findLast(({ method }) => method === 'PUT')?.path;
  expect(settled).toMatch(/dismiss\/$/);
  await press('Resolve, Disturbance');
  await enter('Resolution notes, Disturbance', 'Has apologised');
  // A colleague dismisses the complaint while the notes for resolving it are already typed.
  await stored(club, `/complaints/${id}/dismiss/`, {}, 'PUT');
  await press('Confirm resolve, Disturbance');
  await expect(dialog.last()).toContainText('already been settled');
  await press('OK');
  // The refusal must not cost the person the typed notes.
  await expect(page.getByLabel('Resolution notes, Disturbance')).toHaveValue('Has apologised');
  // A PUT that resolved the complaint would be the last one here, so the app must have noticed the
  // colleague's decision without sending it.
  expect(club.requests.findLast(({ method }) => method === 'PUT')?.path).toMatch(/dismiss\/$/);
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();

  // The search for one number would hide the member that is renewed next.
  await find('');
  await press('Expired');
  // Rows change their places.
  await expect(page.getByText('M-20860')).toBeHidden();
  await act('Nadine Ali', 'Renew Membership');
  await press('Next month');
  // The word boundaries keep 15 from matching inside a longer number, such as a year.
  await press(/\b15\b/);
  await press(/^Renew to 15 /);
  await expect(dialog).toBeHidden();
  const renewals = club.requests.filter(({ path }) => path.endsWith('/renew/'));
  // Exactly one renewal, and for this member: a click that hit a neighbouring row or went out
  // twice would show here.
  expect(renewals.map(({ path }) => path)).toEqual(['/stakeholders_dashboard/club-members/818/renew/']);
});
