/*
 * Follows a coach from planning sessions to marking attendance and deleting a session again. The
 * dates are chosen for what happens to them: one clashes with regular training, one is taken by
 * somebody else while the form is open, two go through. Marks are checked on the team's page and
 * again on the attendance sheet, which is loaded afresh, so it shows what the server kept.
 */
import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

test.use({ signedInAs: 'coach' });

// A Wednesday. This team, Football U18, trains on Mondays, Thursdays and Saturdays.
const [today, taken, contested, free] = ['2026-03-11', '2026-03-12', '2026-03-13', '2026-03-15'] as const;
const TEAM = 3;
/**
 * Turns 2026-03-12 into '12 Mar 2026'. The month is fixed, so it fits no dates but those of March
 * 2026.
 */
const written = (day: string) => `${Number(day.slice(-2))} Mar 2026`;

const steps = (page: Page) => {
  /** Of several the one on top, where dialogs lie. */
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const press = async (...names: string[]) => {
    for (const name of names) await button(name).click();
  };
  return {
    button,
    press,
    tab: (name: string) => page.getByRole('tab', { name, exact: true }).click(),
    // The calendar is opened anew for each date.
    addDay: (date: string) => press('Open calendar for Dates', date),
    chooseHour: async (field: string, hour: string) => {
      // Always an afternoon hour, on the hour: '4' gives 16:00.
      await press(field, `${hour}, Hour`, '00, Min', 'PM, Period');
      await button(/^Done/).click();
    },
  };
};

test('sessions are planned, players marked, and all of it goes with the session', async ({ page, club }) => {
  const { button, press, tab, addDay, chooseHour } = steps(page);
  await page.goto(`/team-detail?id=${TEAM}&tab=calendar`);

  await press('Add session');
  for (const date of [free, taken, today, contested]) await addDay(date);
  await chooseHour('Start Time', '4');
  await chooseHour('End Time', '5');
  await press('Court', 'Pitch 1');
  // The same name opened the form; the last match is now the button that submits it.
  const submit = button('Add session');
  // The dots stand for the blanks, whichever kind the page uses, and `.?` allows for one more
  // character before the date.
  await expect(page.getByText(/already has a session on: .?12.Mar.2026/)).toBeVisible();
  await expect(submit).toBeDisabled();
  await press(`Remove ${written(taken)}`);

  // Somebody else is quicker.
  await fetch(`${club.url}/stakeholders_dashboard/teams/add-team-attendance/`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${club.tokenFor('admin')}` },
    body: JSON.stringify({
      team_id: TEAM,
      date: [contested],
      start_time: '19:00',
      end_time: '20:00',
      player_ids: [1],
    }),
  });
  // The Friday now has a session from 19:00 to 20:00. The form asks for 16:00 to 17:00, and the
  // day is refused all the same.
  await submit.click();
  await expect(page.getByText(`${written(contested)} — The team already has a session`)).toBeVisible();
  await press('OK');
  // Wednesday and Sunday come from the form, Friday from the other person: one refused day doesn't
  // hold the rest back.
  for (const day of ['WED 11 Mar', 'FRI 13 Mar', 'SUN 15 Mar']) {
    await expect(button(new RegExp(`^${day}`, 'i'))).toBeVisible();
  }

  await tab('Attendance');
  await expect(button(/11.Mar.2026.+16:00–.?17:00/)).toBeVisible();
  const player = (name: string) => page.getByRole('checkbox', { name: new RegExp(name) });
  await player('Abdullah Gamal').click();
  await expect(player('Abdullah Gamal')).toBeChecked();
  // Waits until the first mark has been sent, as the twist below refuses every PATCH and might
  // otherwise catch it.
  await expect.poll(() => club.requests.some(({ method }) => method === 'PATCH')).toBe(true);
  const refusal = held();
  const body = { message: 'The list is closed.' };
  // `twist` returns a function that takes the change back; `reopen` does so further down.
  const reopen = club.twist('PATCH *', { status: 400, body, after: refusal.until });
  await player('Ali Zaki').click();
  // The tick shows while the answer is still held, and has to be undone when the refusal comes.
  await expect(player('Ali Zaki')).toBeChecked();
  refusal.release();
  await expect(page.getByText('The list is closed.')).toBeVisible();
  await button('OK').click();
  await expect(player('Ali Zaki')).not.toBeChecked();
  reopen();

  const sheet = `/attendance?tab=sheet&team_id=${TEAM}&date=${today}`;
  const mark = (name: string, word: string) => button(`${name} 11 Mar · Wed, ${word}`);
  await page.goto(sheet);
  await expect(mark('Abdullah Gamal', 'Present')).toBeVisible();
  // A mark that isn't there counts as hidden, so the line above matters: it shows that the sheet
  // has loaded.
  await expect(mark('Ali Zaki', 'Present')).toBeHidden();

  await page.goto(`/team-detail?id=${TEAM}&tab=calendar`);
  const session = button(/^WED 11 Mar/i);
  await session.click();
  // The first 'Delete' belongs to the session, the second to the question whether to go on.
  await press('Delete', 'Delete');
  await expect(session).toBeHidden();
  await tab('Attendance');
  await press('Next session');
  // With the 11th gone, the next session is the regular training on the 12th.
  await expect(button(/12.Mar.2026.? · /)).toBeVisible();
  await page.goto(sheet);
  await expect(page.getByText('Abdullah Gamal')).toBeVisible();
  // The player is still listed, but the mark went with the session.
  await expect(mark('Abdullah Gamal', 'Present')).toBeHidden();
});
