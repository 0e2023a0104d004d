/*
 * Takes training requests from a form to an approved plan, with a coach and an approver on two
 * phones that share one club, and then covers generated plans and the list of approvers. The
 * helpers take the page as an argument because a journey may switch between phones. A phone
 * doesn't necessarily show what the other has just done, so one step reloads before going on.
 * `club.requests` confirms what was filed in the end.
 */
import type { Page } from '@playwright/test';

import { expect, held, tapAgain, test } from './journey';

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  // Takes the last match, which lets the same name be pressed twice in a row: first in a menu,
  // then in the form or question it opens.
  for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
};
const fill = async (page: Page, fields: Record<string, string>) => {
  // Fields are filled in the order in which they are written in the object.
  for (const [name, text] of Object.entries(fields)) {
    await page.getByRole('textbox', { name, exact: true }).fill(text);
  }
};
/**
 * Matches part of a name, so a tab is found even if more text follows its title.
 */
const show = (page: Page, tab: string | RegExp) => page.getByRole('tab', { name: tab }).click();

test.describe('a coach', () => {
  test.use({ signedInAs: 'coach' });

  test('files a session, mends it when it comes back, and it becomes a plan', async ({
    page,
    club,
    phoneOf,
  }) => {
    await page.goto('/training-planner?tab=requests');
    await press(page, 'Create a new training plan request', /^Write manually/);
    await page.getByRole('radio', { name: 'Football U16' }).click();
    // The three parts add up to the whole: 15 + 65 + 10 = 90 minutes. 'Rest period' is left out on
    // purpose of the next check.
    await fill(page, {
      'Duration (minutes)': '90',
      'Session objectives': 'Press high and win the ball',
      'Warm-up (minutes)': '15',
      'Main training (minutes)': '65',
      'Warm-up description': 'Run and stretch',
      'Cool-down (minutes)': '10',
      'Cool-down description': 'Walk',
      Exercise: 'Pressing in threes',
      'Load / intensity': 'High',
      Repetitions: '4x6',
    });
    // One empty field is enough to block saving; filling in the rest period releases it.
    await expect(page.getByRole('button', { name: 'Save this request' })).toBeDisabled();
    await fill(page, { 'Rest period': '60s' });
    await press(page, 'Save this request');
    const row = /^Omar Farouk.*Press high and win the ball/;
    await expect(page.getByRole('button', { name: row })).toBeVisible();
    // The fields hold text, but the club must be sent numbers.
    expect(club.requests.findLast(({ method }) => method === 'POST')?.body).toMatchObject({
      duration: 90,
      warmup_duration: 15,
      main_duration: 65,
      cool_down_duration: 10,
    });

    const approver = await phoneOf('admin');
    await approver.goto('/training-planner?tab=requests');
    const actions = 'Actions for Press high and win the ball';
    await press(approver, actions, 'Return for changes');
    await fill(approver, { 'What needs to change': 'Too long before a match' });
    // The menu entry and the form's button have the same name; this is the form's, reached once
    // the reason is filled in.
    await press(approver, 'Return for changes');
    await expect(approver.getByRole('dialog')).toBeHidden();
    // A returned request leaves the approver's list and waits with the coach, under the returned
    // ones.
    await expect(approver.getByRole('button', { name: row })).toBeHidden();

    await show(page, 'Plans');
    await show(page, /^Returned/);
    await expect(page.getByText('Returned by Nadia Haddad: Too long before a match')).toBeVisible();
    await press(page, 'Edit and resubmit Press high and win the ball');
    const duration = page.getByRole('textbox', { name: 'Duration (minutes)', exact: true });
    // The form starts from what was filed before, so changing one value is enough to resubmit.
    await expect(duration).toHaveValue('90');
    await duration.fill('45');
    await press(page, 'Save this request');
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(page.getByRole('button', { name: row })).toBeHidden();

    // The approver's page was loaded before the request was resubmitted and has to fetch it again.
    await approver.reload();
    await press(approver, actions, 'Approve');
    // Without this wait the second 'Approve' could hit the menu entry again, as the question may
    // not be on screen yet.
    await approver.getByText('Approve this request?').waitFor();
    await press(approver, 'Approve');
    await show(approver, 'Plans');
    await press(approver, /^Omar Farouk.*Press high and win the ball/);
    const plan = approver.getByRole('dialog').last();
    // The length is the corrected 45 minutes, not the 90 first filed, followed by the exercise
    // with its load, repetitions and rest.
    await expect(plan).toContainText(/45m.*Pressing in threes.*High.*\s· .*4x6.*\s· .*60s/);
  });
});

test.describe('the management', () => {
  test.use({ signedInAs: 'admin' });

  test('has a plan generated for a coach’s team, and files it as it came', async ({ page, club }) => {
    // Fills in the same answers at each call, so repeated requests differ in nothing but when they
    // are made. In `press`, a field's name opens its list and the next name picks from it.
    const generate = async () => {
      await press(page, 'Create a new training plan request', /^Generate with AI/, 'Coach');
      await page.getByLabel('Search Coach', { exact: true }).fill('omar f');
      await press(page, 'Omar Farouk', 'Team', 'Football U16', 'Plan type', 'In season', 'Focus areas');
      await page.getByRole('checkbox', { name: 'Strength' }).click();
      await page.keyboard.press('Escape');
      await press(page, 'Generate the training plan preview');
    };
    await page.goto('/training-planner?tab=requests');
    // Whoever has lost patience with the first may ask for the same again, also after a look at another tab.
    const first = held();
    // Holds the first two generations; the third is answered normally.
    club.twist('POST /planner/generate-ai-training-plan/', { after: first.until, times: 2 });
    await generate();
    await press(page, 'Cancel', 'Discard');
    await generate();
    await press(page, 'Cancel', 'Discard');
    await show(page, 'Plans');
    await show(page, 'Requests');
    await generate();
    // The third plan appears while the two discarded ones are still pending, so a new request
    // isn't stuck behind them.
    await expect(page.getByText('3×8-12').first()).toBeVisible();

    const refuse = club.twist('POST /planner/training-plan-requests/', { status: 500 });
    // The late answers come in while the third plan is on screen and about to be submitted, and
    // must not get in its way.
    first.release();
    await press(page, 'Submit the generated plan for approval');
    await expect(page.getByRole('alert')).toBeVisible();
    refuse();
    // The refused plan is still there and can be submitted again without being generated anew.
    await press(page, 'Submit the generated plan for approval');
    await expect(page.getByRole('button', { name: /^Nadia Haddad.*In season: Strength/ })).toBeVisible();
    const filed = club.requests.findLast(({ method }) => method === 'POST')?.body;
    // A range of repetitions stays text, '8-12', just as the preview shows it after the number of
    // sets.
    expect(JSON.stringify(filed)).toContain('"reps":"8-12"');
  });

  test('names another approver, and takes one off the list', async ({ page, club }) => {
    await page.goto('/training-planner?tab=requests');
    await press(page, 'Approvers', 'Add an approver', 'Add Sara Ibrahim as an approver');
    // The next one has only just come to where she was.
    await page.waitForFunction(() => !document.querySelector('[aria-label^="Add Sara Ibrahim"]'));
    await tapAgain(page);
    await press(page, 'Remove Sara Ibrahim as an approver', 'Remove');
    await expect(page.getByRole('button', { name: 'Add Sara Ibrahim as an approver' })).toBeVisible();
    // One write for the addition and one for the removal. A third would mean that the repeated tap
    // had added whoever moved up in the list.
    expect(club.requests.filter(({ method }) => method === 'PUT')).toHaveLength(2);
  });
});
