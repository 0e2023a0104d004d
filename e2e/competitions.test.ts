import { expect, test } from './journey';

test.use({ signedInAs: 'admin' });

test('a league from its plan to its end', async ({ page, club }) => {
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}` };
  const ask = async (path: string) =>
    (await fetch(`${club.url}/stakeholders_dashboard/${path}`, { headers })).json();
  /** Of several the one on top, where dialogs lie. */
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await button(name).click();
  };
  const tab = (name: string) => page.getByRole('tab', { name }).last().click();
  const dialog = page.getByRole('dialog');
  const find = (name: string) =>
    page
      .getByPlaceholder(/^Search/)
      .last()
      .fill(name);

  await page.goto('/championships');
  await press('Add competition');
  await expect(dialog).toContainText('Held on club courts');
  await page.getByRole('radio', { name: /^League/ }).click();
  await expect(dialog).not.toContainText('Held on club courts');
  await page.getByLabel('Name', { exact: true }).fill('Spring League');
  await press(
    'Sport',
    'Football',
    'Open calendar for Starts',
    '2026-03-13',
    'Open calendar for Ends',
    '2026-03-27',
  );
  await expect(dialog).toContainText('Will be created asSCHEDULED');
  await press('Country');
  await page.getByLabel('Search Country').fill('egy');
  await press('Egypt', 'Category', 'Local', 'Create');
  await expect(page.getByText('Current status: Scheduled')).toBeVisible();
  await expect(dialog).toBeHidden();
  await press('Back', /LEAGUES$/, /Spring League/);

  await tab('Podium');
  await press('Record podium', 'Log a match for this competition');
  await expect(dialog).toContainText('Set by the competition');
  await press('Team', 'Football U16', 'Rival', 'Green Valley', 'Match Type', 'Away');
  await press('Location Type', 'External');
  await page.getByLabel('Location', { exact: true }).fill('City Stadium');
  for (const [field, hour] of [
    ['Start Time', '4'],
    ['End Time', '6'],
  ]) {
    await press(`${field}`, `${hour}, Hour`, '00, Min', 'PM, Period', /^Done/);
  }
  await press('Open calendar for Date', '2026-03-14', 'Add match');
  await expect(dialog).toBeHidden();
  await tab('Matches');
  await expect(page.getByText('Football U16 vs Green Valley')).toBeVisible();

  // One of them is injured, which the club finds out only when they are added.
  const { results } = await ask('competitions/?type=League&search=Spring');
  const { eligible } = await ask(`competitions/team/${results[0].id}/players/`);
  const injured = await ask('medical-reports/active-injuries/?page_size=500');
  const isHurt = ({ id }: { id: number }) =>
    injured.results.some((row: { player: { id: number } }) => row.player.id === id);
  const plays = (team: string, hurt: boolean) =>
    eligible.find(
      (one: { id: number; teams: { name: string }[] }) => one.teams[0]?.name === team && isHurt(one) === hurt,
    );
  const [young, hurt, grown] = [
    plays('Football U16', false),
    plays('Football U16', true),
    plays('Football First Team', false),
  ];
  await tab('Players');
  await press('Add players');
  for (const { name } of [young, hurt, grown]) {
    await find(name);
    await page.getByRole('checkbox', { name }).first().click();
  }
  await press('Add 3');
  await expect(dialog).toContainText(`${hurt.name} is injured`);
  await press('OK');
  await expect(page.getByText('2 players')).toBeVisible();

  await tab('Overview');
  await press('Edit');
  await page.getByLabel('To age', { exact: true }).fill('16');
  await press('Save Changes');
  await expect(dialog).toContainText(`${grown.name} is too old`);
  await press('Review players');
  await expect(page.getByText('1 assigned player no longer qualifies')).toBeVisible();

  await tab('Podium');
  await press('Record podium');
  await page.getByRole('checkbox', { name: 'Football U16' }).click();
  await tab('Rivals');
  await tab('Silver');
  await page.getByRole('checkbox', { name: 'Green Valley' }).click();
  await press('Save podium');
  await expect(dialog).toBeHidden();
  await expect(page.getByText('Football U16')).toBeVisible();
  // The form is still fading away.
  await expect(page.locator('#root').getByText('Green Valley')).toBeVisible();

  await tab('Gallery');
  const chooser = page.waitForEvent('filechooser');
  await press('Add photos');
  const photo = {
    name: 'final.svg',
    mimeType: 'image/svg+xml',
    buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg"/>'),
  };
  await (await chooser).setFiles([photo, { ...photo, name: 'cup.svg' }]);
  await expect(page.getByRole('button', { name: /^Photo \d of 2$/ })).toHaveCount(2);
  await press('Add video');
  await tab('Upload a file');
  const film = page.waitForEvent('filechooser');
  await press('Choose a video');
  await (await film).setFiles({ name: 'goal.mp4', mimeType: 'video/mp4', buffer: Buffer.from('film') });
  await expect(page.getByText('Untitled video')).toHaveCount(1);
  await tab('Paste a link');
  await page.getByLabel('Video link', { exact: true }).fill('videos.example/final');
  await expect(dialog).toContainText('Enter a full link');
  await page.getByLabel('Video link', { exact: true }).fill('https://videos.example/final');
  await press('Add video link');
  await expect(page.getByText('Untitled video')).toHaveCount(2);
  await expect(dialog).toBeHidden();

  await tab('Overview');
  await press('Delete', 'Delete');
  await expect(dialog).toContainText('Players: 2');
  await press('Close');
  await expect(page.getByText('Current status: Cancelled')).toBeVisible();
  await press('Delete', 'Delete', 'Delete permanently');
  await press(/LEAGUES$/);
  await expect(page.getByText('Football City League')).toBeVisible();
  await expect(page.getByText('Spring League')).toBeHidden();
});
