import { readFileSync } from 'node:fs';

import { answerTime, look, quickest, scroll } from './phone.mjs';

const texts = JSON.parse(readFileSync(new URL('../../i18n/en/more.json', import.meta.url), 'utf8'));
const tools = Object.keys(texts).flatMap((key) => /^more\.tools\.(\w+)\.title$/.exec(key)?.[1] ?? []);

const button = (page, name) => page.getByRole('button', { name, exact: true });
const tabOf = (page, name) => button(page.getByRole('navigation'), name);
/** Its row also says what it is for. */
const toolOf = (page, tool) =>
  button(page, `${texts[`more.tools.${tool}.title`]} ${texts[`more.tools.${tool}.desc`]}`);

async function openTool(page, tool) {
  await tabOf(page, 'More').click();
  await toolOf(page, tool).click();
}

export async function measureTabs({ page, report }) {
  const times = [];
  for (const name of ['More', 'Dashboard', 'More', 'Dashboard', 'More']) {
    times.push(await answerTime(tabOf(page, name)));
    await look();
  }
  // The first visit to a tab builds its screen.
  report('tab switch', quickest(times.slice(1)));
}

const SPORT = { id: 8, name: 'Karate' };
const TEAM = { id: 27, name: 'Karate Elite' };
const NEIGHBOURS = 28;

/** Gives a team forty players who train each day of this month. */
async function fillSheet(ask) {
  const now = new Date();
  const [year, month] = [now.getFullYear(), now.getMonth() + 1];
  const playersOf = async (team) => {
    const asked = new URLSearchParams({ sport_id: SPORT.id, team_id: team, year, month });
    const { rows } = await ask(`/stakeholders_dashboard/attendance-sheet/?${asked}`);
    return rows.map((row) => row.player_id);
  };
  const own = await playersOf(TEAM.id);
  const others = (await playersOf(NEIGHBOURS)).slice(0, 40 - own.length);
  const teams = '/stakeholders_dashboard/teams';
  await ask(`${teams}/assign-players-to-team/`, { team_id: TEAM.id, players_id: others });
  const days = Array.from({ length: new Date(year, month, 0).getDate() }, (_, day) =>
    [year, month, day + 1].map((part) => String(part).padStart(2, '0')).join('-'),
  );
  const hours = { start_time: '07:00', end_time: '08:00' };
  const players = [...own, ...others];
  await ask(`${teams}/add-team-attendance/`, {
    team_id: TEAM.id,
    date: days,
    player_ids: players,
    ...hours,
  });
}

/** The way to a sheet that this phone hasn't shown yet. */
async function openSheet(page) {
  await openTool(page, 'attendance');
  await page.getByRole('tab', { name: 'Attendance Sheet' }).click();
  await button(page, 'Sport').click();
  await button(page, SPORT.name).click();
  await button(page, 'Team').click();
  await look();
  const time = await answerTime(button(page, TEAM.name), '[aria-label$=", Not marked"]');
  await look();
  return time;
}

export async function measureSheet({ page, another, ask, report }) {
  await fillSheet(ask);
  const openings = [await openSheet(page)];
  while (openings.length < 5) {
    const phone = await another();
    openings.push(await openSheet(phone.page));
    await phone.page.close();
  }
  report('attendance sheet opened, 40 players × a month', quickest(openings));

  const times = [];
  for (let count = 0; count < 5; count++) {
    const open = page.getByRole('button', { name: /, Not marked$/ }).first();
    const name = await open.getAttribute('aria-label');
    times.push(await answerTime(open, `[aria-label="${name.replace('Not marked', 'Present')}"]`));
    await look();
  }
  report('a tap’s first visible answer: a player is marked', quickest(times));
}

async function measureScrolling({ page, devtools, report }, list, distances) {
  const { longestFrame, gaps } = await scroll({ page, devtools }, distances);
  report(`longest frame while the ${list} scrolls`, longestFrame);
  report(`frames with a row still to be drawn: ${list}`, gaps);
}

export async function measureRegister(given) {
  await openTool(given.page, 'athletes');
  await given.page.getByRole('tab', { name: 'Athletes' }).click();
  await given.page.getByText(/^Page 1 of/).waitFor();
  await measureScrolling(given, 'register', [1000, -1000, 1000, -1000]);
}

/** Through most of two hundred posts. */
export async function measureNews(given) {
  const { page } = given;
  await openTool(page, 'news');
  for (let pages = 1; pages < 20; pages++) await button(page, 'Load more posts').click();
  await button(page, 'New post').scrollIntoViewIfNeeded();
  // No list can have drawn its first rows already after such a jump.
  await look();
  await measureScrolling(given, 'news', Array(30).fill(2000));
}

async function lookAround(page) {
  await look();
  for (const name of await page.getByRole('tab').allTextContents()) {
    const tab = page.getByRole('tab').filter({ hasText: name }).first();
    // Some belong to a tab that isn't shown any more.
    if (!(await tab.isVisible())) continue;
    await tab.click();
    await look();
  }
}

export async function measureMemory({ page, devtools, report }) {
  await tabOf(page, 'Sports').click();
  await lookAround(page);
  await page.getByRole('tab').first().click();
  await page.getByRole('button', { name: /^#1 / }).click();
  await lookAround(page);
  await tabOf(page, 'More').click();
  for (const tool of tools) {
    if (!(await toolOf(page, tool).isVisible())) continue;
    await toolOf(page, tool).click();
    await lookAround(page);
    const more = tabOf(page, 'More');
    // Some tools cover the tab bar.
    await more.or(button(page, 'Back')).first().waitFor();
    await ((await more.isVisible()) ? more : button(page, 'Back')).click();
  }
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  report('memory after visiting every screen', usedSize / 1024 ** 2);
}
