/*
 * Follows a prescription from both sides: the staff who give and change it, and the player who
 * marks the doses. The page's clock is installed at the club's time before the page opens wherever
 * a test moves time forward, because only timers made after that obey it. Answers are held or made
 * to fail with club.twist, and club.requests shows which questions the app asked.
 */
import type { Page } from '@playwright/test';

import { expect, held, tapAgain, test } from './journey';

/**
 * Both parts find the topmost dialog or button anew at each use, so one sheet serves for whatever
 * dialog is open at the time.
 */
const stepsOn = (page: Page) => ({
  press: async (...names: (string | RegExp)[]) => {
    for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
  },
  sheet: page.getByRole('dialog').last(),
});

test.describe('the medical staff', () => {
  test.use({ signedInAs: 'admin' });

  test('prescribes to three at once, and changes one thing of a prescription', async ({ page, club }) => {
    const { press, sheet } = stepsOn(page);
    await page.goto('/medical?tab=medication');

    await press('Prescribe to a group', 'Player');
    const search = page.getByLabel('Search Player', { exact: true });
    // Two players bear Karim's name.
    const group = [
      ['Karim Mansour', /^Karim Mansour.*Football/],
      ['Adam Mansour', /^Adam Mansour[^—]*$/],
      ['Noah', /^Noah [^—]*$/],
    ] as const;
    // The patterns single out one option each: Karim's asks for Football, and [^—]*$ turns down
    // any option with a dash after the name.
    for (const [name, option] of group) {
      await search.fill(name);
      await press(option);
    }
    await page.keyboard.press('Escape');
    // Karim takes it already.
    await page.getByLabel('Medication name', { exact: true }).fill('Vitamin D');
    await press('Dose time', '8, Hour', '00, Min', 'AM, Period', /^Done/, 'Add');
    await expect(page.getByText('1 dose a day will be generated.')).toBeVisible();
    // Whoever doesn't wait for the answer hears of it all the same.
    const answer = held();
    // Holds the answer to the prescription, so the form can be closed while it is still under way.
    club.twist('POST *', { after: answer.until, times: 1 });
    await press('Prescribe', 'Close', 'Leave');
    answer.release();
    // Of the three chosen, two get it and Karim is skipped, since he has it already.
    await expect(page.getByText(/Vitamin D.\s+Assigned to 2. 1 skipped/)).toBeVisible();
    await press('OK');

    await page.getByPlaceholder('Search players by name').fill('karim man');
    await press(/^Karim Mansour/, 'Edit Vitamin D');
    const strength = page.getByLabel('Strength', { exact: true });
    // Waits until the form shows the stored strength before typing over it.
    await expect(strength).toHaveValue('1000 IU');
    await strength.fill('2000 IU');
    await press('Save Changes');
    // The dose, the rhythm and the rest were not touched and must still stand beside the new
    // strength.
    await expect(sheet).toContainText(/2000 IU.*1 capsule.*daily.*Vitamin/);

    await press('Blood type', 'AB-');
    await expect(sheet).toContainText('AB-');
  });

  test('an open record tells of a dose that somebody else has marked', async ({ page, club, phoneOf }) => {
    await page.clock.install({ time: club.now() });
    await page.goto('/medical?tab=medication');
    await stepsOn(page).press(/^Karim Mansour/);
    const due = page.getByRole('button', { name: /^Mark the/ });
    await expect(due).toHaveCount(1);
    // A second page signed in as the player, while the staff's record stays open in the first.
    const player = await phoneOf('player');
    await player.goto('/medical?tab=myMedication');
    await stepsOn(player).press(/^Mark the/, 'Confirm');
    await expect(player.getByText('Taken late')).toBeVisible();
    // Lets ten seconds pass on the page's clock without touching the record, so the mark has to
    // arrive by the page's own timers.
    await page.clock.runFor(10_000);
    await expect(due).toHaveCount(0);
  });

  test('without a player of one’s own there is no record, after one question', async ({ page, club }) => {
    await page.goto('/medical?tab=myMedication');
    await expect(page.getByText('No athlete profile')).toBeVisible();
    // The answer that there is no profile is final: asking again would show as a second request.
    expect(club.requests.filter(({ path }) => path === '/medication/me/detail/')).toHaveLength(1);
  });
});

test.describe('a player', () => {
  test.use({ signedInAs: 'player' });

  test('marks the dose of the morning, that of tomorrow from midnight on, and gets back from a month that failed', async ({
    page,
    club,
  }) => {
    // Its timers can be put forward too.
    await page.clock.install({ time: club.now() });
    const { press } = stepsOn(page);
    await page.goto('/more');
    await press(/^Medical/);
    await expect(page.getByRole('tab')).toHaveCount(1);
    // The question comes to where the button was, and nothing takes a mark back.
    const dose = page.getByRole('button', { name: 'Mark the 08:00 dose of Vitamin D as taken' });
    await dose.click({ position: { x: 30, y: 40 } });
    await tapAgain(page);
    await press('Confirm');
    await expect(page.getByText('Taken late')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Day 11, All taken, 1 of 1 taken' })).toBeVisible();
    // A player's screen must not even ask for the medical reports.
    expect(club.requests.filter(({ path }) => path.includes('medical-reports'))).toEqual([]);

    // What a day opens doesn't stay under the tab bar.
    await press(/^Day 12/);
    await expect(page.getByLabel('0 Taken', { exact: true })).toBeVisible();
    const bar = await page.getByRole('navigation').filter({ visible: true }).boundingBox();
    const bottomOf = async (text: string) => {
      // A text that isn't drawn counts as infinitely low, so the poll below goes on waiting and
      // doesn't pass by mistake.
      const { y = Infinity, height = 0 } = (await page.getByText(text).last().boundingBox()) ?? {};
      return y + height;
    };
    await expect.poll(() => bottomOf('1 pending')).toBeLessThan(bar?.y ?? 0);
    const mark = page.getByRole('button', { name: /^Mark the/ });
    // Day 12 is still tomorrow, so its dose can be seen but not marked.
    await expect(mark).toBeHidden();
    // Midnight passes while the day is in view.
    await page.clock.fastForward('14:01:00');
    // The 14 hours and one minute carry the clock from day 11 into day 12, and the button must
    // come without the day being opened again.
    await expect(mark).toBeVisible();
    // Fails one answer only: the next month shows the error, and the way back must still work from
    // there.
    club.twist('GET /medication/me/detail/', { status: 500, times: 1 });
    await press('Next month');
    await expect(page.getByText('Couldn’t load this medication record')).toBeVisible();
    await press('Previous month');
    await expect(page.getByRole('button', { name: 'Day 11, All taken, 1 of 1 taken' })).toBeVisible();
  });
});
