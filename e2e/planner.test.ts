/*
 * Walks a coach and a parent through the planner and the schedule in a browser, against a club
 * whose received requests the tests can read. The coach's event is written once through the form
 * and once by a direct request, then looked for in the calendar. The parent's journey checks what
 * the schedule asked the club for. Steps depend on their order, since later views show what was
 * opened, filtered or saved before.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';

/**
 * Names are pressed in turn, so one call can open a menu and choose from it. When a name stands
 * both on the page and in a dialog, the last match in the document is clicked: "Add event" first
 * opens the form and later sends it.
 */
const pressIn = (page: Page) =>
  async function press(...names: string[]) {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  };

test.describe('for staff', () => {
  test.use({ signedInAs: 'coach' });

  test('a new event on two courts is in the planner and in the list at once', async ({ page, club }) => {
    const press = pressIn(page);
    const tool = (name: RegExp) => page.getByRole('button', { name }).click();
    await page.goto('/more');
    await tool(/^Events/);
    // The list is read before the event exists. A copy kept from this visit would lack the event,
    // which gives the last check its point.
    await expect(page.getByText('Total Events')).toBeVisible();
    await press('Back');

    await page.getByRole('button', { name: /^Planner/ }).click();
    await page.getByRole('tab', { name: 'Calendar' }).click();
    await page.getByRole('button', { name: /^2026-03-13/ }).click();
    await press('Add event');
    await page.getByLabel('Event Name').fill('Night of the goalkeepers');
    // 6, 30 and PM must reach the club as 18:30:00, which the request below confirms.
    await press('Sport', 'Football', 'Team', 'Football U16', 'From', '6, Hour', '30, Min', 'PM, Period');
    await page.getByRole('button', { name: /^Done/ }).click();
    await press('Location Type', 'Internal', 'Courts');
    for (const name of ['Pitch 1', 'Pitch 3']) await page.getByRole('checkbox', { name }).click();
    await page.keyboard.press('Escape');
    await press('Add event');
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(club.requests.findLast(({ method }) => method === 'POST')).toMatchObject({
      path: '/coach/add-event/',
      body: { date: '2026-03-13', from_hour: '18:30:00', courts: ['1', '3'] },
    });

    // Leagues have to be seen first, or a count of zero after filtering would also pass on a
    // calendar not yet drawn.
    const leagues = page.getByText('LEAGUE', { exact: true });
    await expect(leagues.first()).toBeVisible();
    await press('Coach: All Coaches', 'Omar Farouk');
    await expect(leagues).toHaveCount(0);
    await page.getByRole('button', { name: /^Night of the goalkeepers/ }).click();
    await expect(page.getByRole('dialog')).toContainText('Pitch 1, Pitch 3');
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();

    // Going back inside the app, not by a fresh load, keeps whatever it still holds of the list.
    await press('Back');
    await tool(/^Events/);
    await page.getByPlaceholder('Search events…').fill('goalkeepers');
    await expect(page.getByRole('heading', { name: 'Night of the goalkeepers' })).toBeVisible();
  });

  // 31 March 2026 is a Tuesday and 2 April the Thursday after, so one week holds both days while
  // the month changes between them.
  test('a week shows its days in the next month too', async ({ page, club }) => {
    const press = pressIn(page);
    const event = new FormData();
    const fields = { name: 'April opening', team: '4', date: '2026-04-02', from_hour: '10:00:00' };
    for (const [name, value] of Object.entries({ ...fields, location_type: 'External', location: 'Park' })) {
      event.append(name, value);
    }
    // No content type is set: fetch adds the multipart one itself, with the boundary it chose.
    const headers = { Authorization: `Bearer ${club.tokenFor('coach')}` };
    await fetch(`${club.url}/coach/add-event/`, { method: 'POST', headers, body: event });

    await page.goto('/planner');
    await page.getByRole('tab', { name: 'Calendar' }).click();
    await press('Coach: All Coaches', 'Omar Farouk');
    await page.getByRole('button', { name: /^2026-03-31/ }).click();
    await page.getByRole('tab', { name: 'Week' }).click();
    // The exact name includes the count, so the coach has to be chosen first and must have one
    // event that day.
    await press('2026-04-02, 1 event');
    await expect(page.getByRole('button', { name: /^April opening/ })).toBeVisible();
  });
});

test.describe('for a family', () => {
  test.use({ signedInAs: 'parent' });

  test('one answer serves every range of the schedule', async ({ page, club }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Coming up' }).click();
    await expect(page.getByText(/11\sMarch – 25\sMarch/)).toBeVisible();
    await expect(page.getByText('Karim Mansour').filter({ visible: true }).first()).toBeVisible();
    await page.getByRole('tab', { name: 'Next 7 days' }).click();
    await expect(page.getByText(/11\sMarch – 18\sMarch/)).toBeVisible();
    await page.getByRole('tab', { name: 'Next 30 days' }).click();
    await expect(page.getByText(/11\sMarch – 10\sApril/)).toBeVisible();
    // The ranges end 14, 7 and 30 days after 11 March, yet a single request for 30 days is
    // allowed. A second one, even an identical one, would fail the comparison.
    const asked = club.requests.filter(({ path }) => path === '/user-generals/schedule/');
    expect(asked.map(({ query }) => query)).toEqual([{ days: '30' }]);
  });
});
