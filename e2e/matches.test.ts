/*
 * Plays a coach's work on matches through the browser: planning, line-up, score, bulk upload and
 * deletion. The steps helper turns a list of button names into clicks in that order, and
 * club.requests or direct calls to the server show what was really stored. Some tests also write
 * to the server beside the page, as a second person would, or twist an answer to get a case that
 * is hard to reach. The order of steps matters, since buttons often appear only after the one
 * before them was pressed.
 */
import type { Locator, Page } from '@playwright/test';
import { readFileSync, utimesSync, writeFileSync } from 'node:fs';

import { expect, test } from './journey';

test.use({ signedInAs: 'coach' });

const steps = (page: Page) => {
  /** Of several the one on top, where dialogs lie. */
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const press = async (...names: (string | RegExp)[]) => {
    // One click at a time: the next name may belong to a list or dialog that the previous click
    // opens. The exact option counts for strings only, a regular expression matches as written.
    for (const name of names) await button(name).click();
  };
  return {
    button,
    press,
    tab: (name: string) => page.getByRole('tab', { name }).click(),
    chooseTime: async (field: string, hour: string, minute: string) => {
      // The period is PM whatever the hour, so '6' and '00' mean 18:00.
      await press(field, `${hour}, Hour`, `${minute}, Min`, 'PM, Period');
      await button(/^Done/).click();
    },
  };
};

test('a match from its plan to its result', async ({ page, club, setDate }) => {
  const { button, press, tab, chooseTime } = steps(page);
  await page.goto('/matches');

  await press('Add match', 'Sport', 'Football', 'Team', 'Football U18', 'Add rival');
  await page.getByLabel('Rival name').fill('Red Star');
  await press('Sport', 'Football', 'Add a rival');
  // While the rival's dialog is still there, last() could pick its buttons instead of those of the
  // match form.
  await expect(page.getByLabel('Rival name')).toBeHidden();
  await press('Rival', 'Red Star', 'Match Type', 'Home', 'Location Type', 'Internal', 'Court', 'Pitch 2');
  await chooseTime('Start Time', '6', '00');
  await chooseTime('End Time', '7', '30');
  await press('Open calendar for Date', '2026-03-14', 'Add match');
  await expect(page.getByText('Add New Match')).toBeHidden();
  const sent = club.requests.find(({ method, path }) => method === 'POST' && path.endsWith('/matches/'));
  // From 18:00 to 19:30 is 90 minutes, which goes out as the text '1.50' in hours. The end time
  // itself isn't checked here.
  expect(sent?.body).toMatchObject({ team: '3', date: '2026-03-14', time: '18:00', duration: '1.50' });

  // On the evening of the match.
  await setDate('2026-03-14T19:40:00');
  await tab('Calendar');
  await page.getByPlaceholder('Search rival or location').fill('red star');
  await button(/^2026-03-14/).click();
  await expect(page.getByText('Football U18 vs Red Star')).toBeVisible();
  await tab('List');
  await expect(page.getByText('No score recorded')).toBeVisible();
  await press(/^Add score, /);
  await page.getByLabel('Football U18 score').fill('2');
  await page.getByLabel('Red Star score').fill('1');

  await press('Set the lineup');
  const starts = page.getByRole('button', { name: /^Primary, / });
  // Places 0 to 10 start and 11 to 13 sit out, so nobody is picked for both. Picking must not
  // reorder the list, or the numbers would point to other players.
  for (let place = 0; place < 11; place++) await starts.nth(place).click();
  const sits = page.getByRole('button', { name: /^Substitutes, / });
  for (let place = 11; place < 14; place++) await sits.nth(place).click();
  await expect(page.getByText('Primary : 11')).toBeVisible();
  await expect(page.getByText('Substitutes : 3')).toBeVisible();
  const nameAt = async (place: number) =>
    ((await starts.nth(place).getAttribute('aria-label')) ?? '').replace('Primary, ', '');
  // Places 5 and 6 are among the starters, and 11 is the first substitute. He too has a "Primary"
  // button, which is why his name can be read the same way.
  const [scorer, booked, substitute] = [await nameAt(5), await nameAt(6), await nameAt(11)];
  await press('Save Lineup');

  await press('Add scorer', 'Player', scorer, 'Add yellow card', 'Yellow card', booked);
  await page.getByLabel('Goals').fill('2');
  await page.getByLabel('Minute').fill('70');
  await page.getByRole('checkbox', { name: substitute }).click();
  await press('Add score');
  await expect(page.getByText('2–1')).toBeVisible();
});

test('two people enter the goals of one match', async ({ page, club }) => {
  const { press } = steps(page);
  const headers = { Authorization: `Bearer ${club.tokenFor('coach')}`, 'Content-Type': 'application/json' };
  // With a body it writes by PATCH, without one it reads: JSON.stringify(undefined) is undefined,
  // so the GET carries no body. The call comes from the test and not from the page, which makes it
  // the second person.
  const ask = async (path: string, body?: object) => {
    const options = { headers, method: body ? 'PATCH' : 'GET', body: JSON.stringify(body) };
    return (await fetch(`${club.url}/stakeholders_dashboard/matches/${path}`, options)).json();
  };
  const { results } = await ask('?team_id=3&size=100');
  const match = results.find(({ total_goals }: { total_goals: number }) => total_goals > 0);
  const { primary_players } = await ask(`${match.id}/lineup/`);
  const [one, other] = primary_players;
  const goalOf = ({ player_id: player }: { player_id: number }) => ({ player, goals: 1, assists: 0 });
  // Empties the scorers, so that the dialog opens without any and the goals checked at the end
  // come from this test.
  await ask(`${match.id}/score/`, { scorers: [] });
  // Leaves one match in the list, so "Edit score" can't open another one.
  club.twist('GET */matches/', { status: 200, body: { results: [match] } });

  await page.goto('/matches');
  await press(/^Edit score, /, 'Add scorer', 'Player', one.name);
  const scorers = [{ ...goalOf(one), goals: 2 }, goalOf(other)];
  // Has to fall between the opening of the dialog and its saving, so that the page saves on top of
  // goals it hasn't seen.
  await ask(`${match.id}/score/`, { scorers });
  await press('Save score');
  await expect(page.getByRole('dialog')).toBeHidden();
  // The colleague's entries must stand as sent, two goals for one player and one for the other.
  // The page's own entry for the first player neither lowers his two goals nor adds to them.
  expect((await ask(`${match.id}/score/`)).scorers).toMatchObject(scorers);
});

test('who has scored leaves the line-up only with the goals', async ({ page, club }) => {
  const { press } = steps(page);
  const headers = { Authorization: `Bearer ${club.tokenFor('coach')}` };
  const ask = async (path: string) =>
    (await fetch(`${club.url}/stakeholders_dashboard/matches/${path}`, { headers })).json();
  const { results } = await ask('?team_id=3&size=100');
  const match = results.find(({ total_goals }: { total_goals: number }) => total_goals > 0);
  const { scorers } = await ask(`${match.id}/score/`);
  const { primary_players } = await ask(`${match.id}/lineup/`);
  const [{ player, goals }] = scorers;
  // Scorers carry only the player's id, so the name on the button is looked up in the line-up.
  const { name } = primary_players.find(({ player_id }: { player_id: number }) => player_id === player);
  club.twist('GET */matches/', { status: 200, body: { results: [match] } });

  await page.goto('/matches');
  // He is in the line-up already, so pressing his "Primary" button takes him out.
  await press(/^View lineup, /, `Primary, ${name}`, 'Save Lineup');
  await expect(page.getByText(`${name} — ${goals} goal`)).toBeVisible();
  await press('Cancel');
  // Backing out of the question must leave the goals as they were; the line-up is still open and
  // can be saved again.
  expect((await ask(`${match.id}/score/`)).scorers).toHaveLength(scorers.length);
  await press('Save Lineup', 'Remove anyway');
  await expect(page.getByText('Match Lineup')).toBeHidden();
  // Only his entry goes, and the other scorers keep theirs.
  expect((await ask(`${match.id}/score/`)).scorers).toHaveLength(scorers.length - 1);
});

test('a season comes from the club’s template; a refused file stays picked', async ({ page, club }) => {
  const { button, press } = steps(page);
  const choose = async (file: string) => {
    // The wait starts before the click and is awaited after it; started later, it could miss the
    // event.
    const chooser = page.waitForEvent('filechooser');
    await button(/^Choose spreadsheet/).click();
    await (await chooser).setFiles(file);
  };
  await page.goto('/matches');
  await press('Add bulk match');
  const coming = page.waitForEvent('download');
  await button(/^Download Template/).click();
  const template = readFileSync(await (await coming).path());

  const season = test.info().outputPath('season.xlsx');
  writeFileSync(season, 'no table');
  await choose(season);
  await press('Upload matches');
  await expect(page.getByText('This file is not a spreadsheet.')).toBeVisible();
  await press('OK');

  // Corrected in its place, it is no longer the file that was chosen.
  writeFileSync(season, template);
  // Sets the modification time back to 1970, so it surely differs from that of the chosen file,
  // even if both writes came close together.
  utimesSync(season, 0, 0);
  await press('Upload matches');
  await expect(page.getByText(/^The file was changed or moved/)).toBeVisible();
  await press('OK');
  // The refused file is still picked, so its button carries the file's name. Pressing that takes
  // the file away and brings back the button that choose() looks for.
  await button(/^season.xlsx/).click();
  await choose(season);
  await press('Upload matches');
  await expect(page.getByText('Matches uploaded successfully.')).toBeVisible();
  await press('OK');
  await expect(page.getByText('Bulk Add Matches')).toBeHidden();

  const body = { errors: [{ row: 3, error: 'No such team.' }] };
  // A 201 can still carry rows that failed, and these have to be shown and not taken for a full
  // success.
  club.twist('POST */bulk/create/', { status: 201, body, times: 1 });
  await press('Add bulk match');
  await choose(season);
  await press('Upload matches');
  await expect(page.getByText('Row 3: No such team.')).toBeVisible();
  await press('OK');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a double tap asks before it deletes, and deletes no more than was asked', async ({ page, club }) => {
  const { press } = steps(page);
  await page.goto('/matches');
  const bins = page.getByRole('button', { name: /^Delete match, / });
  const question = page.getByRole('dialog', { name: 'Delete match' });
  const middleOf = async (place: Locator) => {
    // A place that isn't drawn has no box and counts as 0, 0.
    const { x, y, width, height } = (await place.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    return { x: x + width / 2, y: y + height / 2 };
  };

  // It stands where "Delete" will.
  const bin = bins.nth(1);
  // Opened once only to learn the height at which "Delete" appears, then cancelled.
  await bin.click();
  const { y } = await middleOf(question.getByRole('button', { name: 'Delete', exact: true }));
  await press('Cancel');
  await expect(question).toBeHidden();
  await page.mouse.move(195, 400);
  await expect(async () => {
    // With the bin at 600 and "Delete" at 450 this scrolls down by 150. Each further try makes up
    // what is left, until less than 5 pixels remain.
    await page.mouse.wheel(0, (await middleOf(bin)).y - y);
    expect(Math.abs((await middleOf(bin)).y - y)).toBeLessThan(5);
  }).toPass();

  const place = await middleOf(bin);
  // Taps a fixed point of the screen, so the second tap meets whatever has come to lie there after
  // the first.
  const tapTwice = () => page.mouse.dblclick(place.x, place.y, { delay: 50 });
  const deleted = () => club.requests.filter(({ method }) => method === 'DELETE').length;
  await tapTwice();
  await expect(question).toBeVisible();
  // The first tap opened the question and the second landed on its "Delete", which must not count
  // yet.
  expect(deleted()).toBe(0);
  // Below lies the next bin.
  await tapTwice();
  await expect(question).toBeHidden();
  // Now the first tap confirms and the second falls where the question was. Polled, since the
  // request may leave after the question has closed.
  await expect.poll(deleted).toBe(1);
});
