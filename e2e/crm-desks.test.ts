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
const show = (page: Page, tab: string) => page.getByRole('tab', { name: tab }).click();

const chooseDay = (page: Page, field: string) =>
  press(page, `Open calendar for ${field}`, 'Next month', /-15$/);

async function chooseTime(page: Page, field: string, hour: string, minute: string) {
  await press(page, field);
  await press(page, `${hour}, Hour`, `${minute}, Min`, 'PM, Period', /^Done/);
}

test('members register for an event and pay; without a limit everybody may come', async ({ page, club }) => {
  const dialog = page.getByRole('dialog');
  const sent = (method: string) => club.requests.findLast((request) => request.method === method)?.body;
  await page.goto('/crm-events');
  await press(page, 'Custom Range');
  await chooseDay(page, 'From Date');
  await expect(page.getByText('28 total')).toBeHidden();
  await press(page, 'All');
  await expect(page.getByText('28 total')).toBeVisible();
  await press(page, 'Add Event');
  await fill(page, 'Event Name', 'Lantern walk');
  await chooseDay(page, 'Start Date');
  await chooseTime(page, 'Start Time', '6', '30');
  await fill(page, 'Capacity', '25');
  await fill(page, 'Ticket Fee', '75.50');
  await press(page, 'Add Event');
  await expect(dialog).toBeHidden();
  expect(sent('POST')).toMatchObject({ from_datetime: expect.stringMatching(/-15T18:30:00Z$/) });

  await press(page, /^Lantern walk/);
  await expect(dialog).toContainText('0 / 25 registered');
  await press(page, 'Register');
  await expect(page.getByText('Register for "Lantern walk"?')).toBeVisible();
  await press(page, 'Register');
  await expect(page.getByRole('button', { name: /^Lantern walk.*You're registered/ })).toBeVisible();

  await show(page, 'Registrations');
  await press(page, /^Collect Payment.*Lantern walk/);
  await expect(dialog).toContainText('Mark 75.5 EGP as collected');
  await press(page, 'Collect Payment');
  await expect(page.getByRole('button', { name: /^Collect Payment.*Lantern walk/ })).toBeHidden();

  await show(page, 'Events');
  await press(page, /^Lantern walk/, 'Edit');
  await expect(dialog.getByRole('button', { name: /^End Time/ })).toContainText('Select a time');
  await fill(page, 'Capacity', '');
  await press(page, 'Save');
  await expect(dialog).toBeHidden();
  await press(page, /^Lantern walk/);
  await expect(dialog).toContainText(/1 registered/);
  await expect(dialog).not.toContainText('/ 25');
});

test('a facility is booked, and closed for everybody else', async ({ page, club }) => {
  const dialog = page.getByRole('dialog');
  await page.goto('/crm-facilities');
  await press(page, 'Add Facility');
  await fill(page, 'Facility Name', 'Roof court');
  await fill(page, 'Hourly Rate', '100');
  await press(page, 'Add Facility');
  await expect(dialog).toBeHidden();

  await press(page, /^Roof court/, 'Edit');
  await expect(page.getByLabel('Hourly Rate', { exact: true })).toHaveValue('100');
  await press(page, 'Save');
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('button', { name: /^Roof court.*100 EGP\/hr/ })).toBeVisible();

  await press(page, /^Roof court/, 'Book Now');
  await chooseDay(page, 'Date');
  await press(page, '10:00 to 11:00');
  const refusal = { status: 400, body: { message: 'Roof court is taken at this time.' }, times: 1 };
  club.twist('POST /crm/bookings/', refusal);
  await press(page, 'Book Now');
  await expect(page.getByText(refusal.body.message)).toBeVisible();
  await press(page, 'OK', 'Book Now');
  await expect(dialog).toBeHidden();

  await show(page, 'Bookings');
  await page.getByPlaceholder('Search bookings').fill('roof');
  await expect(page.getByText('1 total')).toBeVisible();
  await press(page, /^Roof court.*Pending/, 'Confirm');
  await expect(page.getByRole('button', { name: /^Roof court.*Confirmed/ })).toBeVisible();
  await press(page, /^Check In/);
  await expect(page.getByRole('button', { name: /^Roof court.*Checked in/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Check In/ })).toBeHidden();
  await press(page, /^Roof court/, 'Cancel Booking');
  await expect(dialog).toContainText('This can’t be undone.');
  await press(page, 'Cancel Booking');
  await expect(page.getByText('Cancelled').last()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Roof court/ })).toBeHidden();

  await show(page, 'Facilities');
  await press(page, /^Roof court/, 'Edit');
  await page.getByRole('radio', { name: /^Closed/ }).click();
  await press(page, 'Save');
  await expect(dialog).toBeHidden();
  await press(page, /^Roof court.*Closed/);
  await expect(page.getByRole('button', { name: 'Edit', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Book Now', exact: true })).toBeHidden();
});

test('a volunteer is cleared, takes a shift, and is credited its hours', async ({ page, phoneOf }) => {
  const dialog = page.getByRole('dialog');
  await page.goto('/crm-volunteers');
  await press(page, 'Add Volunteer');
  await fill(page, 'Full Name', 'Zahra Quill');
  await fill(page, 'Email', 'zahra@club.example');
  await fill(page, 'Phone Number', '01001234567');
  await press(page, 'Add Volunteer');
  await expect(dialog).toBeHidden();
  await press(page, /^Zahra Quill.*Not cleared.*\+201001234567/, 'Grant Clearance');
  await expect(page.getByRole('button', { name: /^Zahra Quill Cleared/ })).toBeVisible();
  const colleague = await phoneOf('admin');
  await colleague.goto('/crm-volunteers');
  await press(colleague, /^Zahra Quill Cleared/, 'Revoke Clearance');
  await expect(colleague.getByRole('button', { name: /^Zahra Quill Not cleared/ })).toBeVisible();
  await press(page, /^Zahra Quill Cleared/, 'Mark Inactive');
  await expect(page.getByRole('button', { name: /^Zahra Quill Not cleared.*Inactive/ })).toBeVisible();
  await press(page, /^Zahra Quill/, 'Mark Active');
  await expect(page.getByRole('button', { name: /^Zahra Quill Not cleared.*Active/ })).toBeVisible();

  await show(page, 'Shifts');
  await press(page, 'Schedule Shift');
  await fill(page, 'Shift Title', 'Lantern table');
  await press(page, 'Volunteer');
  await page.getByPlaceholder('Search volunteers…').fill('quill');
  await press(page, 'Zahra Quill');
  await chooseDay(page, 'Date');
  await chooseTime(page, 'Start Time', '6', '00');
  await chooseTime(page, 'End Time', '8', '30');
  await press(page, 'Schedule Shift');
  await expect(dialog).toBeHidden();
  await press(page, /^Complete Shift.*Lantern table/);
  await expect(dialog).toContainText('Mark "Lantern table" complete and credit its hours?');
  await press(page, 'Complete Shift');
  await expect(page.getByRole('button', { name: /^Complete Shift.*Lantern table/ })).toBeHidden();

  await show(page, 'Volunteers');
  await expect(page.getByRole('button', { name: /^Zahra Quill.*2\.5h logged/ })).toBeVisible();
});
