/*
 * Drives the sports screens in a browser and checks both what they show and which requests reach
 * `club`. `steps` turns translation keys into locators and taps, so the first journey can run once
 * per language. `club.twist` changes how a request is answered, and a twist given `after` holds
 * its answer until the matching `release` is called, which leaves a test time to act between
 * saving and being refused. A twist therefore has to be in place before the tap that sends its
 * request.
 */
import type { Page } from '@playwright/test';

import arabic from '../i18n/ar';
import english from '../i18n/en';
import { createLookup } from '../i18n/translate';
import { expect, held, languages, test } from './journey';
import type { Language } from './journey';

/**
 * Uploaded straight from memory, so the test needs no image on disk; `setFiles` takes this shape
 * of name, type and buffer.
 */
const picture = {
  name: 'padel.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><path d="M0 0h8v8H0z"/></svg>',
  ),
};

function steps(page: Page, language: Language) {
  const lookup = createLookup(language, language === 'ar' ? arabic : english, {});
  // The one argument is passed as both `name` and `index`, so a caller needn't know which of the
  // two a text uses. A lookup that yields nothing falls back to the key itself.
  const say = (key: string, name?: string) => lookup(key, { name, index: name }) ?? key;
  const field = (key: string, index?: string) => page.getByLabel(say(key, index), { exact: true });
  // Taps the last match in document order, because a form's button may share its name with one on
  // the page behind it; without `last()` Playwright refuses to click when two match.
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const press = (key: string, name?: string) => tap(say(key, name));
  // A locator is looked up anew at each use, so this one constant stands for whichever dialog is
  // on screen at that moment.
  const form = page.getByRole('dialog');
  /** A row says all that it shows, its name first. */
  const row = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
  return {
    row,
    say,
    field,
    press,
    /** A form that is still fading in takes the keys away from the first list that is opened in it. */
    open: async (key: string) => {
      await press(key);
      await expect(form).toBeVisible();
    },
    // `key` is translated but `option` is tapped as it stands: pass a text from `say`, or a name
    // that comes from the club's data, such as 'Main Grounds'.
    choose: async (key: string, option: string) => {
      await press(key);
      await tap(option);
    },
    tab: (key: string) => page.getByRole('tab', { name: say(key), exact: true }).click(),
    form,
  };
}

test.use({ signedInAs: 'admin' });

for (const language of languages) {
  // `test.use` can't be called inside a running test, so each language gets a group of its own to
  // set it for.
  test.describe(language, () => {
    test.use({ language });

    test('a sport, its KPI and a team that is scored on it; then other metrics', async ({ page, club }) => {
      const { say, field, press, open, choose, tab, form, row } = steps(page, language);
      await page.goto('/sports');
      await open('sports.a11y.addSport');
      await field('sports.sportForm.name').fill('Beach Tennis');
      // A name alone isn't enough to save; the button is pressed further down, once a picture has
      // been chosen.
      await expect(form.getByRole('button', { name: say('sports.sportForm.a11ySave') })).toBeDisabled();
      // Started before the tap and not awaited yet: a listener added after the tap could miss the
      // event.
      const chooser = page.waitForEvent('filechooser');
      await press('sports.sportForm.uploadPrompt');
      await (await chooser).setFiles(picture);
      await press('sports.sportForm.a11ySave');
      await expect(form).toBeHidden();

      // The label starts with the word for sport in capitals. Arabic letters have no case, so
      // `toUpperCase` leaves them as they are and the same line works in both languages.
      await row(`${say('sports.sport').toUpperCase()} Football`).click();
      await row('Beach Tennis').click();
      await tab('sports.sportDetail.tabKpis');
      await open('sports.a11y.addKpi');
      await field('sports.kpiForm.name').fill('Service');
      for (const [index, metric] of ['Speed', 'Spin', 'Aim'].entries()) {
        // The form opens with one metric field, so nothing is added for index 0. Index 1 adds a
        // field and fills the one labelled 2, and index 2 does the same for 3.
        if (index) await press('sports.kpiForm.a11yAddMetric');
        await field('sports.kpiForm.a11yMetric', String(index + 1)).fill(metric);
      }
      await press('sports.kpiForm.a11ySave');

      await expect(row('Service')).toBeVisible();
      await tab('sports.sportDetail.tabTeams');
      await open('sports.a11y.addTeam');
      await field('sports.teamForm.teamName').fill('Sand Lions');
      await choose('sports.teamForm.gender', say('sports.teamForm.mixed'));
      await press('sports.kpis');
      await page.getByRole('checkbox', { name: 'Service' }).click();
      // The list of KPIs stays open after a tick, so a click in the corner, outside it, closes it
      // before the next field is used.
      await page.mouse.click(5, 5);
      await choose('sports.teamForm.attendancePer', say('teams.attendancePer.Session'));
      await field('sports.teamForm.fromAge').fill('15');
      // 12 is below the starting age of 15, which must bring up the age error; 18 then puts the
      // range right.
      await field('sports.teamForm.toAge').fill('12');
      await choose('sports.branch', 'Main Grounds');
      await expect(page.getByText(say('sports.teamForm.ageError'))).toBeVisible();
      await field('sports.teamForm.toAge').fill('18');
      // The key that opened the form also names its save button, and `press` reaches the latter
      // because it takes the last match.
      await press('sports.a11y.addTeam');
      await expect(page.getByText('Sand Lions')).toBeVisible();

      await tab('sports.sportDetail.tabKpis');
      await press('sports.a11y.kpiActions', 'Service');
      await open('sports.editKpi');
      await field('sports.kpiForm.a11yMetric', '1').fill('Pace');
      // With the second metric gone, 'Aim' moves up to 2. Field 3 is then filled without adding
      // one first, and what is typed there counts as a new metric.
      await press('sports.kpiForm.a11yRemoveMetric', '2');
      await field('sports.kpiForm.a11yMetric', '3').fill('Rhythm');
      await press('sports.kpiForm.a11ySaveChanges');
      await expect(page.getByRole('dialog', { name: say('teams.deleteMetrics') })).toContainText('Spin');
      await press('common.delete');
      await expect(form).toBeHidden();
      await row('Service').click();
      // The pattern checks the order too: the renamed metric keeps its place and the new one comes
      // last.
      await expect(form).toContainText(/Pace.*Aim.*Rhythm/);
      await expect(form).not.toContainText('Spin');
      // A renamed metric keeps its scores, so it must not be a new one.
      const writes = club.requests.filter(({ path }) => path.includes('/kpis/metrics/'));
      // One request per change: 'Spin' is deleted, 'Speed' is renamed to 'Pace' and 'Rhythm' is
      // created. 'Aim' is unchanged and sends nothing.
      expect(writes.map(({ method }) => method)).toEqual(['DELETE', 'PATCH', 'POST']);
    });
  });
}

// Plays three rounds of the same refusal, each with the user somewhere else when it arrives: on
// another tab, in a new KPI's form, and in the middle of saving an edit. What was typed must
// survive each time without overwriting newer input.
test('a refused KPI comes back as it was typed, wherever the user is by then', async ({ page, club }) => {
  const { field, press, open, tab, row, form } = steps(page, 'en');
  const answer = held();
  // `times: 1` refuses a single request, so sending the same KPI again goes through unless another
  // twist is set.
  const refusal = { status: 400, body: { message: 'The club has this KPI.' }, times: 1, after: answer.until };
  club.twist('POST /stakeholders_dashboard/add-kpi/', refusal);
  await page.goto('/sports?tab=kpis');
  await open('sports.a11y.addKpi');
  await field('sports.kpiForm.name').fill('Stamina');
  await field('sports.kpiForm.a11yMetric', '1').fill('Laps');
  await press('sports.kpiForm.a11ySave');
  // The tab is left while the answer is still held; releasing it first would test a refusal that
  // arrives beside its own form.
  await tab('sports.sportDetail.tabTeams');
  answer.release();
  await expect(page.getByText(refusal.body.message)).toBeVisible();
  await press('kit.ok');
  await expect(field('sports.kpiForm.a11yMetric', '1')).toHaveValue('Laps');

  // The next one is being typed already.
  const again = held();
  // Needs a fresh hold, since the first has been released and would delay nothing.
  club.twist('POST /stakeholders_dashboard/add-kpi/', { ...refusal, after: again.until });
  await press('sports.kpiForm.a11ySave');
  await tab('sports.sportDetail.tabKpis');
  await open('sports.a11y.addKpi');
  await field('sports.kpiForm.name').fill('Agility');
  again.release();
  await press('kit.ok');
  // The refused 'Stamina' must not replace what is being typed. It waits, and is offered the next
  // time the form is opened, after 'Agility' has been saved.
  await expect(field('sports.kpiForm.name')).toHaveValue('Agility');
  await field('sports.kpiForm.a11yMetric', '1').fill('Turns');
  await press('sports.kpiForm.a11ySave');
  await expect(row('Agility')).toBeVisible();
  await open('sports.a11y.addKpi');
  await expect(field('sports.kpiForm.name')).toHaveValue('Stamina');
  await press('sports.kpiForm.a11ySave');
  await expect(row('Stamina')).toBeVisible();
  await open('sports.a11y.addKpi');
  // Once the refused KPI has been saved, nothing is left to bring back and the form opens blank.
  await expect(field('sports.kpiForm.name')).toHaveValue('');

  // Another one is being saved meanwhile.
  const [third, edit] = [held(), held()];
  club.twist('POST /stakeholders_dashboard/add-kpi/', { ...refusal, after: third.until });
  club.twist('PUT /stakeholders_dashboard/kpis/*', { after: edit.until });
  await field('sports.kpiForm.name').fill('Reach');
  await field('sports.kpiForm.a11yMetric', '1').fill('Arms');
  await press('sports.kpiForm.a11ySave');
  await press('sports.a11y.kpiActions', 'Agility');
  await open('sports.editKpi');
  await field('sports.kpiForm.name').fill('Balance');
  await press('sports.kpiForm.a11ySaveChanges');
  third.release();
  await press('kit.ok');
  edit.release();
  // The waiting 'Reach' must not reopen the form by itself here; it returns when a KPI is next
  // added.
  await expect(form).toBeHidden();
  await open('sports.a11y.addKpi');
  await expect(field('sports.kpiForm.name')).toHaveValue('Reach');
});

test('a team can be edited once it is read, and keeps what nobody touched', async ({ page, club }) => {
  const { field, press, open } = steps(page, 'en');
  const name = 'Football U21';
  // The first read of the team fails, so the form opens with nothing to edit and saving stays
  // disabled until the retry has succeeded.
  club.twist('GET /stakeholders_dashboard/teams/detail/*', { status: 404, times: 1 });
  await page.goto('/sports?tab=teams');
  await press('sports.a11y.teamActions', name);
  await open('sports.editTeam');
  await expect(page.getByRole('button', { name: 'Save changes', exact: true })).toBeDisabled();
  await press('errors.tryAgain');
  await field('sports.teamForm.teamName').fill(`${name} A`);
  await press('sports.teamForm.a11ySaveChanges');
  await expect(page.getByText(`${name} A`)).toBeVisible();
  const written = () => club.requests.find(({ method }) => method === 'PATCH')?.body;
  // `toEqual` fails on an extra field, so this proves that apart from the new name just the
  // coaches are sent, as string ids. Polling allows for the request arriving after the page shows
  // the new name.
  await expect.poll(written).toEqual({ name: `${name} A`, coach: ['41', '81', '121', '161'] });
});
