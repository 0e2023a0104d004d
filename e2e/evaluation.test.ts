import { expect, test } from './journey';

test.use({ signedInAs: 'coach' });

const SCORE = '/stakeholders_dashboard/teams/update-player-pkm-score/';
const NOTE = '/core/player/score/notes/';

test('players are rated, a low rating with a word, a picture and a voice', async ({ page, club }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const rated = (name: string, score: number) =>
    expect(button(`Remove ${name}’s rating`)).toHaveText(new RegExp(`${score}$`));
  const sent = (path: string) =>
    club.requests.filter((request) => request.path === path).map(({ body }) => body);
  await page.context().grantPermissions(['microphone']);
  await page.goto('/team-detail?id=3&tab=evaluation');
  await page.getByRole('radio', { name: /^Ball control/ }).click();
  await button('First touch').click();

  await button('Rate Abdullah Gamal 4').dblclick();
  await rated('Abdullah Gamal', 4);
  await expect.poll(() => sent(SCORE)).toMatchObject([{ score: 4, max_score: 5 }]);

  const refuse = club.twist(`PATCH ${SCORE}`, { status: 400, body: { message: 'The season is over.' } });
  await button('Rate Abdullah Gamal 5').click();
  await expect(page.getByText('The season is over.')).toBeVisible();
  await button('OK').click();
  await rated('Abdullah Gamal', 4);
  refuse();

  await page.getByPlaceholder('Search players').fill('ali z');
  await button('Rate Ali Zaki 1').click();
  await page.getByLabel('Note', { exact: true }).fill('Lost his marker');
  const picture = page.waitForEvent('filechooser');
  await button('Attach a picture').click();
  await (
    await picture
  ).setFiles({ name: 'pitch.png', mimeType: 'image/png', buffer: Buffer.from('picture') });
  await button('Record a voice note').click();
  await expect(button('Stop recording')).toHaveText(/0:01/);
  await expect(button('Save evaluation for Ali Zaki')).toBeDisabled();
  await button('Stop recording').click();
  await expect(page.getByText('Voice note recorded')).toBeVisible();

  // The list is read again, while the note is still being written.
  await page.getByPlaceholder('Search players').fill('');
  const reread = page.waitForResponse(/player-kpi-metrics-list/);
  await button('Rate Abdullah Gamal 3').click();
  await reread;
  await rated('Ali Zaki', 1);
  expect(sent(NOTE)).toEqual([]);

  await button('Save evaluation for Ali Zaki').click();
  await expect(page.getByText('SAVED', { exact: true })).toBeVisible();
  expect(sent(SCORE).at(-1)).toMatchObject({ score: 1, note: 'Lost his marker' });
  const [{ image, voice }] = sent(NOTE) as [{ image: File; voice: File }];
  expect([image.name, voice.type]).toEqual(['pitch.png', 'audio/m4a']);

  await button('Rate Amr Badawi 2').click();
  const toAttendance = () => page.getByRole('tab', { name: 'Attendance' }).click();
  await toAttendance();
  await button('Keep editing').click();
  await rated('Amr Badawi', 2);
  await toAttendance();
  await button('Save').click();
  await expect(page.getByRole('checkbox')).not.toHaveCount(0);
  expect(sent(SCORE).at(-1)).toMatchObject({ score: 2 });
});
