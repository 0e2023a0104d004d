/*
 * Tests what happens when taps come faster than the club answers or the screen changes. Some tests
 * count the requests a tap causes; others delay answers, or place a second tap exactly where
 * something new has appeared. For the latter, a target is measured first, the page is opened
 * again, and the row to be tapped is scrolled to that same spot. After a tap that must do nothing,
 * a deliberate one usually follows, to show that the control still works.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, held, tapAgain, test } from './journey';
import type { TestClub } from '../club-server/testing';

test.use({ signedInAs: 'admin' });

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
};

/**
 * Gives the point in the coordinates of the visible window, which mouse and touch input use too. A
 * box at x 10 with a width of 100 has its middle at 60. The point is a snapshot and goes stale
 * when the page scrolls.
 */
const middleOf = (place: Locator) =>
  place.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });

/** Scrolls until a row lies as low as that place. */
async function bringTo(row: Locator, place: { y: number }): Promise<void> {
  // Hovering brings the row into view and puts the mouse over the list, as the wheel scrolls what
  // lies under the mouse.
  await row.hover();
  // A row at 600 that should lie at 250 needs the wheel turned by 350; a negative difference
  // scrolls back up.
  await row.page().mouse.wheel(0, (await middleOf(row)).y - place.y);
  // Scrolling takes effect after the wheel call returns, hence the polling. A list too short to
  // scroll that far fails here and not at a later tap.
  await expect.poll(async () => Math.abs((await middleOf(row)).y - place.y)).toBeLessThan(5);
}

/** What is read after a tap, once all of it has come. */
async function readAfter(page: Page, club: TestClub, tap: () => Promise<void>): Promise<string[]> {
  // Requests of the page's own loading have to end first, or they would be counted as the tap's.
  await page.waitForLoadState('networkidle');
  const before = club.requests.length;
  await tap();
  // The network is already idle here, and waiting for that again could return before the tap's
  // first request has left. The pause gives requests time to start.
  await page.waitForTimeout(1500);
  await page.waitForLoadState('networkidle');
  // Only reads made since the tap are counted, without those for read notifications; the tap's own
  // write is left out by its method.
  return club.requests
    .slice(before)
    .filter(({ method, path }) => method === 'GET' && !path.includes('read-notifications'))
    .map(({ path }) => path);
}

test('a small tap has little read again', async ({ page, club }) => {
  const reads = (tap: () => Promise<void>) => readAfter(page, club, tap);
  await page.goto('/');
  await press(page, 'Notifications');
  const unread = page.getByRole('dialog', { name: 'Notifications' }).getByRole('img', { name: 'Unread' });
  await expect(unread).toHaveCount(5);
  // A soft check notes the failure and goes on, so one run tells of every tap that reads too much.
  // Four reads still pass.
  expect.soft((await reads(() => unread.first().click())).length).toBeLessThan(5);
  await expect(unread).toHaveCount(4);
  await page.keyboard.press('Escape');

  await press(page, 'Announcements');
  await page.getByLabel('Title', { exact: true }).fill('No training');
  await page.getByLabel('Message', { exact: true }).fill('The pitch is under water.');
  await press(page, 'Sports');
  await page.getByRole('checkbox', { name: 'Football', exact: true }).click();
  await page.keyboard.press('Escape');
  await press(page, 'Teams');
  await page.getByRole('checkbox', { name: 'Football U16', exact: true }).click();
  await page.keyboard.press('Escape');
  // The tap includes the closing of the form, so reads that follow a finished post are counted as
  // well.
  const announced = await reads(async () => {
    await press(page, 'Post announcement');
    await expect(page.getByLabel('Message', { exact: true })).toBeHidden();
  });
  expect.soft(announced.length).toBeLessThan(5);

  await page.goto('/news');
  const like = page.getByRole('button', { name: /^Like/ });
  await expect(like.first()).toBeVisible();
  expect.soft((await reads(() => like.first().click())).length).toBeLessThan(5);

  await page.goto('/attendance');
  await page.getByRole('tab', { name: 'Attendance Sheet' }).click();
  await press(page, 'Sport', 'Football', 'Team', 'Football U18');
  const mark = page.getByRole('button', { name: /^Ali Zaki \d+ / }).first();
  expect.soft((await reads(() => mark.click())).length).toBeLessThan(5);
});

test('a page that was asked for comes, whatever is liked meanwhile', async ({ page, club }) => {
  await page.goto('/news');
  const like = page.getByRole('button', { name: /^Like/ }).first();
  await expect(like).toBeVisible();
  const answer = held();
  // Set after the first page has come, so the answer held back is that of the second.
  club.twist('GET /news/feed/', { after: answer.until, times: 1 });
  await press(page, /^Load more/);
  // The like falls between the request for page 2 and its answer, the moment at which refreshing
  // the feed could throw that page away.
  await like.click();
  answer.release();
  // The button is free when the page is there, and goes on with the next one.
  await press(page, /^Load more/);
  const asked = () =>
    club.requests.filter(({ path }) => path === '/news/feed/').map(({ query }) => Number(query.page));
  // Each page is asked for once and in order: the like may neither drop page 2 nor start again
  // from page 1.
  await expect.poll(asked).toEqual([1, 2, 3]);
  // Only rows near what is in view are drawn.
  await page.getByRole('button', { name: 'New post' }).scrollIntoViewIfNeeded();
  await expect(page.getByRole('button', { name: /^Unlike/ })).toHaveCount(1);
});

test('one record is edited twice in a row, without waiting for the club', async ({ page, club }) => {
  // Every answer takes 700 ms longer, so the second edit begins while the first is still being
  // saved.
  club.twist('*', { after: 700 });
  await page.goto('/team-detail?id=4');
  await page.getByText('Mona Sabry').click();
  await press(page, 'Edit years of experience');
  await page.getByLabel('Years of experience').fill('12');
  await press(page, 'Save Changes', /^Edit .*بكالوريوس/);
  await expect(page.getByText('12 years')).toBeVisible();
  // Any text will do: the second form must open with the stored record in it, not empty.
  await expect(page.getByLabel('University')).toHaveValue(/./);
});

test('two colleagues edit one match, and neither undoes the other', async ({ page, phoneOf }) => {
  const other = await phoneOf('admin');
  // Both forms are open before either is saved, so the other phone starts from the old match type.
  for (const phone of [page, other]) {
    await phone.goto('/matches');
    await phone
      .getByRole('button', { name: /^Edit match/ })
      .first()
      .click();
    await expect(phone.getByRole('button', { name: 'Match Type', exact: true })).toBeVisible();
  }
  const type = (phone: Page) => phone.getByRole('button', { name: 'Match Type', exact: true });
  await type(page).click();
  await press(page, 'Friendly', /^Save changes$/i);
  await expect(type(page)).toBeHidden();
  // An open form follows what is stored.
  await expect(type(other)).toContainText('Friendly');
});

test('a double tap removes one row', async ({ page }) => {
  await page.goto('/training-planner?tab=requests');
  await press(page, 'Create a new training plan request', /^Write manually/);
  const exercises = page.getByRole('textbox', { name: 'Exercise', exact: true });
  for (const name of ['Rondo', 'Sprints', 'Corners']) {
    // The last field is the empty one. After three rounds the fields hold Rondo, Sprints, Corners
    // and nothing.
    await exercises.last().fill(name);
    await press(page, 'Add exercise');
  }
  // Index 1 is Sprints. Once it is gone, Corners moves up into its place, and a second tap must
  // not remove that too.
  await page.getByRole('button', { name: 'Remove this exercise' }).nth(1).click();
  await tapAgain(page);
  const names = () =>
    exercises.evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value));
  // The field left empty by the last "Add exercise" is part of the result.
  await expect.poll(names).toEqual(['Rondo', 'Corners', '']);
});

test('what was switched off by mistake is still there to be switched on', async ({ page }) => {
  await page.goto('/qrcodes');
  await page.getByRole('tab', { name: 'QR Taps' }).click();
  await press(page, 'Active');
  const first = page.getByRole('switch', { name: /^Active: / }).first();
  await expect(first).toBeChecked();
  // The locator means a position, not a record. If the switched-off row left the filtered list,
  // another would become first, and only the name kept here would reveal it.
  const name = (await first.getAttribute('aria-label')) ?? '';
  await first.click();
  // The change and whatever is read after it must have settled, since a row would vanish only
  // then.
  await page.waitForLoadState('networkidle');
  await first.click();
  await expect(first).toBeChecked();
  await expect(first).toHaveAccessibleName(name);
});

test('letting go of a held row chooses nothing from the menu that opens under the finger', async ({
  page,
}) => {
  const row = page.getByRole('button', { name: /^Actions for/ }).nth(1);
  const choice = page.getByRole('dialog').getByRole('button', { name: /^Resolved/ });
  const openAlerts = async () => {
    await page.goto('/coach-evaluations?tab=anomalies');
    await page.getByRole('tab', { name: 'Alerts', exact: true }).click();
  };
  await openAlerts();
  await row.click();
  // A trial click waits until the choice is visible, still and free to be clicked, but doesn't
  // click. The place measured next is therefore final, and nothing has been chosen.
  await choice.click({ trial: true });
  const place = await middleOf(choice);

  await openAlerts();
  // The row now lies where the choice will appear, so the finger that holds the row is already on
  // it when the menu opens.
  await bringTo(row, place);
  // A held finger needs its touch and its release sent apart, which Playwright's own tap can't do.
  // This session speaks to Chromium directly.
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
  await choice.waitFor();
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // The next touch chooses.
  await page.waitForTimeout(500);
  // Had letting go chosen something, the menu would be gone and this click would find nothing.
  await choice.click();
  await expect(choice).toBeHidden();
});

test('Enter goes one step of a form, pressed three times or held down', async ({ page, club }) => {
  await page.goto('/workflows');
  await page.getByRole('tab', { name: 'Builder', exact: true }).click();
  await page.getByPlaceholder('Search workflows…').fill('Joint training');
  await press(page, 'Actions for Joint training', 'Edit');
  await expect(page.getByLabel('Request title')).toHaveValue('Joint training');
  const next = page.getByRole('button', { name: 'Next', exact: true });
  await next.focus();
  // To the browser Enter is a click. Pressed from here, on a busy machine, the three would be slow ones.
  await next.evaluate(async (button: HTMLElement) => {
    // Between clicks only microtasks run, in which React draws the outcome of a click. The button
    // is thus renewed before the next click, yet no time passes as it would between real presses.
    for (let time = 0; time < 3; time += 1) {
      button.click();
      // The next step is drawn.
      await Promise.resolve();
    }
  });
  // Still being on the second step shows that three clicks counted as one.
  await expect(page.getByText('Approval Type')).toBeVisible();
  await page.waitForTimeout(500);
  // Focus must stay on the button, or the held key would go elsewhere.
  await expect(next).toBeFocused();
  // Pressing down again without letting go counts as a repeat, as with a held key: 30 times 33 ms
  // is about a second.
  for (let time = 0; time < 30; time += 1) {
    await page.keyboard.down('Enter');
    await page.waitForTimeout(33);
  }
  await page.keyboard.up('Enter');
  await expect(page.getByRole('button', { name: 'Save workflow' })).toBeEnabled();
  // Holding the key may lead to the last step but must not save there. Comparing with an empty
  // list prints any request that was sent.
  expect(club.requests.filter(({ method }) => method === 'PUT')).toEqual([]);
});

test.describe('a player', () => {
  test.use({ signedInAs: 'player' });

  test('takes no dose by a double tap on an iPhone, which counts each tap as the first', async ({ page }) => {
    await page.goto('/medical');
    const dose = page.getByRole('button', { name: 'Mark the 08:00 dose of Vitamin D as taken' });
    await dose.scrollIntoViewIfNeeded();
    const { x = 0, y = 0 } = (await dose.boundingBox()) ?? {};
    // The events go straight to the given button, whatever lies at the point. The time is defined
    // by hand because a browser sets it itself, and each click carries a count of 1, so only time
    // and place tell a double tap.
    const tap = (button: Locator, at: number) =>
      button.evaluate(
        (target, [clientX, clientY, value]) => {
          const place = { clientX, clientY, detail: 1, bubbles: true, cancelable: true };
          const finger = new PointerEvent('pointerdown', { ...place, pointerType: 'touch' });
          Object.defineProperty(finger, 'timeStamp', { value });
          target.dispatchEvent(finger);
          target.dispatchEvent(new PointerEvent('pointerup', place));
          target.dispatchEvent(new MouseEvent('click', place));
        },
        [x + 30, y + 40, at] as const,
      );
    // The question comes to where the button was.
    const confirm = page.getByRole('button', { name: 'Confirm', exact: true });
    await tap(dose, 50_000);
    // 200 ms after the first tap and at the same point, so it must not confirm.
    await tap(confirm, 50_200);
    // The question has to be open still; a dose taken by the second tap would have closed it.
    await confirm.click();
    await expect(page.getByText('Taken late')).toBeVisible();
  });
});

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('marks nobody with the second of two taps that lead to a session or choose one', async ({
    page,
    club,
  }) => {
    const session = page.getByRole('button', { name: /Football U16.*Training/ }).nth(1);
    const mark = page.getByRole('checkbox').first();
    await page.goto('/');
    await session.click();
    // What has been read is there at once the next time.
    await mark.waitFor();
    // Measured on a first visit, so that on the next one the session can be put where the first
    // mark will appear.
    const place = await middleOf(mark);
    await page.goBack();
    await bringTo(session, place);
    await page.mouse.click(place.x, place.y);
    await mark.waitFor();
    // The page has changed under the finger, and the second tap falls on a mark it wasn't meant
    // for.
    await tapAgain(page);
    await mark.click();
    const written = () => club.requests.filter(({ method }) => method === 'PATCH');
    // One write, that of the deliberate click.
    await expect.poll(written).toHaveLength(1);

    await press(page, /choose a different session$/);
    // The list lies over the marks.
    await page.getByRole('button', { name: /11 Mar/ }).waitFor();
    // The same spot now belongs to the list: this click chooses a session, and the next tap comes
    // when the marks are back beneath it.
    await page.mouse.click(place.x, place.y);
    await tapAgain(page);
    await mark.click();
    // The count runs on from before, so the second round may add just one.
    await expect.poll(written).toHaveLength(2);
  });
});
