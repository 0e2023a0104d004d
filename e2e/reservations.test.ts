/*
 * Plays court reservations through in a browser, mostly as an admin and once as a parent, from
 * adding a court to booking, extending and cancelling. Steps go through the helpers of `on`, which
 * find buttons by their accessible names, so a name that matches is itself part of what is
 * checked. `club.twist` changes how the club's server answers a given request, and `held()` keeps
 * an answer back until `release()`, which lets a test look at the screen while a request is still
 * open. Within a test the steps build on one another and can't be reordered freely.
 */
import type { Page } from '@playwright/test';

import { expect, held, tapAgain, test } from './journey';

const on = (page: Page) => {
  // Takes the last match in the document, because a dialog may repeat a name from the page under
  // it: 'Add court' both opens the form and submits it. `exact` matters for strings alone; a
  // regular expression matches as written.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const press = (name: string | RegExp) => button(name).click();
  return {
    button,
    press,
    // Opens a field by its label, then presses the option, so the option has to be the last button
    // of that name once the field is open.
    choose: async (field: string, option: string) => {
      await press(field);
      await press(option);
    },
    /** What was done is told, and closed. */
    hear: async (words: string) => {
      await expect(page.getByRole('dialog').last()).toContainText(words);
      await press('OK');
    },
  };
};

test.describe('whoever runs the courts', () => {
  test.use({ signedInAs: 'admin' });

  test('adds one, reserves it for a coach, makes that longer and cancels it', async ({ page, club }) => {
    const { button, press, choose, hear } = on(page);
    // The times are part of the exact name, so a free stretch of any other length isn't found and
    // the step fails.
    const free = (times: string) => button(`Reserve Dawn Pitch, free ${times}`);
    await page.goto('/planner');
    await page.getByRole('tab', { name: 'Allocations' }).click();
    await page.getByRole('tab', { name: 'Admin Schedule' }).click();

    await press('Add court');
    await page.getByLabel('Court Name', { exact: true }).fill('Dawn Pitch');
    await choose('Branch', 'Main Grounds');
    await press('Sports');
    await page.getByRole('checkbox', { name: 'Fencing' }).click();
    await page.keyboard.press('Escape');
    await choose('Available From', '8:00 AM');
    await choose('Available To', '10:00 PM');
    // Friday gets hours of its own, 10 AM to 12 PM, inside the court's general 8 AM to 10 PM. 'Add
    // day' has to come before the form is submitted. The planner later shows the difference: 2h
    // free on Friday, 14h on Monday.
    await choose('Day', 'Friday');
    await choose('Starts', '10:00 AM');
    await choose('Ends', '12:00 PM');
    await press('Add day');
    await press('Add court');
    await hear('Court added');

    await page.getByRole('tab', { name: 'Reserve a Court' }).click();
    await press('Fencing');
    // Days of the next week lie wholly ahead, so no hour already gone shortens the free stretch.
    await press('Next week');
    await press(/^Fri /);
    await expect(free('10:00 AM – 12:00 PM')).toContainText('2h');
    await press(/^Mon /);
    await expect(free('8:00 AM – 10:00 PM')).toContainText('14h');

    await free('8:00 AM – 10:00 PM').click();
    await press('Choose coach');
    await page.getByLabel('Search Choose coach').fill('omar far');
    await press('Omar Farouk');
    // Late in the evening there is only a quarter of an hour left, and in the morning an hour again.
    for (const [hour, minutes, half] of [
      ['9', '45', 'PM'],
      ['8', '00', 'AM'],
    ]) {
      // The picker is opened anew in each round. `choose` serves here for any two presses in a
      // row: first the field and the half of the day, then the hour and the minutes.
      await choose('Start time', `${half}, Period`);
      await choose(`${hour}, Hour`, `${minutes}, Min`);
      await press('Done');
    }
    await press('Confirm reservation');
    await hear('Reserved');
    // One hour from 8:00 AM leaves 9:00 AM to 10:00 PM, 13 of the 14 hours. Had the quarter of an
    // hour between 9:45 PM and closing stuck as the length, the stretch would begin at 8:15 AM.
    await expect(free('9:00 AM – 10:00 PM')).toContainText('13h');

    await page.getByRole('tab', { name: 'Admin Schedule' }).click();
    await press('Next week');
    await press(/^Mon /);
    await press('Dawn Pitch');
    // Names the start and the coach but not the end, so the same locator still finds the entry
    // after its end has moved from 9:00 to 10:00.
    const booked = button(/^8:00 AM .*Omar Farouk/);
    await booked.click();
    await press('Edit this reservation');
    await press('End time');
    // Minutes and half of the day are left as they were, so 9:00 AM becomes 10:00 AM.
    await press('10, Hour');
    await press('Done');
    await press('Save reservation changes');
    await hear('Reservation updated');
    await expect(booked).toContainText('8:00 AM – 10:00 AM');

    // `times: 1` uses the refusal up with the first DELETE, so that a later attempt can go
    // through.
    const refusal = { status: 400, body: { message: 'The gate is open already.' }, times: 1 };
    club.twist('DELETE /stakeholders_dashboard/court-reservations/*', refusal);
    await booked.click();
    // The answer comes to where it was asked for.
    await button('Cancel this reservation').click({ position: { x: 250, y: 8 } });
    await tapAgain(page);
    await press('Confirm cancelling this reservation');
    await hear(refusal.body.message);
    const answer = held();
    // From here until `release()` the cancellation has no answer. The entry must vanish and the
    // day must show 14h free before that, on the strength of the press alone.
    club.twist('DELETE /stakeholders_dashboard/court-reservations/*', { after: answer.until });
    // Confirms straight away, without asking to cancel again: the refusal has left the question
    // open.
    await press('Confirm cancelling this reservation');
    await page.keyboard.press('Escape');
    await expect(booked).toBeHidden();
    await expect(page.getByText('14h free')).toBeVisible();
    await press('Tennis Court 1');
    // Opens a reservation on another court while the first cancellation is still under way.
    await button(/^\d+:00 [AP]M /).click();
    answer.release();
    // The late answer has to name the court it belongs to, not the one now open, and closing it
    // must leave the other reservation's sheet in place.
    await hear('Dawn Pitch');
    await expect(button('Cancel this reservation')).toBeVisible();
  });
});

test.describe('whoever runs a court’s day', () => {
  test.use({ signedInAs: 'admin' });

  test('gives an hour to a member and takes it back', async ({ page, club }) => {
    const { button, press, hear } = on(page);
    await page.goto('/reservations?tab=admin');
    await press('Next week');
    await press('Court: Pitch 1. Change court');
    await press('Tennis Court 1');
    await press('Assign Tennis Court 1 at 8:00 AM');
    await press('Member');
    await page.getByLabel('Search Member').fill('youssef man');
    await press(/^Youssef Mansour/);
    await press('Confirm reservation');
    await hear('Reserved');

    // The entry writes 08:00 where the button that assigned it said 8:00 AM. The locator is looked
    // up on each use, so it serves before and after the cancellation.
    const entry = button(/^Youssef Mansour TRAINING 08:00 – 09:00/);
    // Walks the whole way from the entry to the confirmation. The first call meets the refusal,
    // the second goes through.
    const cancel = async () => {
      await entry.click();
      await press('Cancel this reservation');
      await press('Confirm cancelling this reservation');
    };
    const refusal = { status: 400, body: { message: 'The gate is open already.' }, times: 1 };
    club.twist('DELETE /stakeholders_dashboard/court-reservations/*', refusal);
    await cancel();
    await hear(refusal.body.message);
    await cancel();
    await hear('Reservation cancelled');
    await expect(entry).toBeHidden();
  });

  test('stays at their court when a colleague’s new one comes before it', async ({ page, club, setDate }) => {
    await page.goto('/reservations?tab=admin');
    const court = page.getByRole('button', { name: /^Court: / });
    await expect(court).toHaveAccessibleName(/Pitch 1/);
    // The new court stands before Pitch 1, which keeps its id 1 but moves from first to second
    // place. A choice remembered by position would now show Archery Hall.
    const courts = [
      { id: 99, name: 'Archery Hall' },
      { id: 1, name: 'Pitch 1' },
    ];
    club.twist('GET /stakeholders_dashboard/courts/', { status: 200, body: { courts } });
    await setDate('2026-03-11T12:00:00');
    // Sends by hand the event a browser fires when a tab is shown or hidden, after the clock has
    // been moved, so that the page asks for the courts again.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    // The 2 proves that the longer list has arrived. Without this wait the last check could pass
    // on the old list.
    await expect(court.getByText('2', { exact: true })).toBeVisible();
    await expect(court).toHaveAccessibleName(/Pitch 1/);
  });
});

test.describe('on a Wednesday afternoon', () => {
  test.use({ signedInAs: 'admin' });

  test('only hours to come are free, and the next week has its own dates', async ({ page, setDate }) => {
    const { press } = on(page);
    await setDate('2026-12-23T15:20:00');
    await page.goto('/planner');
    await page.getByRole('tab', { name: 'Allocations' }).click();
    const free = page.getByRole('button', { name: /^Reserve .*, free/ });
    // `evaluateAll` doesn't wait for anything, so without this line the loop might run over an
    // empty list and prove nothing.
    await expect(free.first()).toBeVisible();
    for (const name of await free.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')))) {
      // Reads the start of the free stretch, which at 15:20 may be 3 PM to 11 PM: 3:30 PM passes,
      // 2:00 PM, 12:00 PM and 9:00 AM don't. `\s` also takes a non-breaking space.
      expect(name).toMatch(/free ([3-9]|1[01]):\d\d\sPM/);
    }
    await press(/^Tue /);
    // Tuesday the 22nd has passed. 'Over' is awaited first, since a count of zero would also hold
    // while the day is still loading.
    await expect(page.getByText('Over', { exact: true }).first()).toBeVisible();
    await expect(free).toHaveCount(0);
    await press('Next week');
    // This week runs from Sunday to Saturday across the turn of the year, so the Saturday pressed
    // next is 2 January.
    await expect(page.getByText('27 Dec – 2 Jan')).toBeVisible();
    await press(/^Sat /);
    await expect(free.first()).toBeVisible();
  });
});

test.describe('a member', () => {
  test.use({ signedInAs: 'parent' });

  test('reserves an hour and a half, and both hours are full at once', async ({ page, club }) => {
    const { button, press, choose, hear } = on(page);
    await page.goto('/reservations');
    await press('Football');
    await press('Next week');
    await press(/^Fri /);
    await press('Reserve Pitch 1 at 2:00 PM');
    await press('Confirm Pitch 1 at 2:00 PM');
    // From 2:00 PM this lasts until 3:30 PM, so it reaches into two of the hourly buttons, and
    // both have to turn full.
    await choose('Duration', '1.5 hours');
    const list = held();
    // Keeps the fresh list of reservations back, so the full hours can't come from it; they must
    // show as soon as the booking is confirmed.
    club.twist('GET /stakeholders_dashboard/court-reservations/', { after: list.until });
    await press('Confirm reservation');
    await hear('Reserved');
    await expect(button('Pitch 1 at 2:00 PM fully booked')).toBeDisabled();
    await expect(button('Pitch 1 at 3:00 PM fully booked')).toContainText('Full');
    list.release();
    await page.getByRole('tab', { name: 'Admin Schedule' }).click();
    // Waits for the schedule itself, since a missing 'Add court' means nothing before the page is
    // there.
    await expect(page.getByText('Court operations')).toBeVisible();
    await expect(button('Add court')).toHaveCount(0);
  });
});
