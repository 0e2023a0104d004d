/*
 * Sends requests to the server's app in the same process and checks that what is added or deleted
 * shows in the lists, that the lists answer, and that new records start without invented data. One
 * club serves all the tests and is not reset between them, so what one test changes is there for
 * the next. For that reason the tests compare with a reading taken just before, and the people
 * whom the fixtures need are picked once at the top. The table `kinds` drives the first test, with
 * one run for each entry.
 */
import { openClub } from './club';
import { accountOf } from './seed/accounts';
import { seedPeople, type Person } from './seed/people';
import { roleId } from './seed/roles';
import { seedTeams } from './seed/sports';
import { clubServer } from './server';

const club = openClub();
// The dates in the fixtures are set around this one: 2026-03-19 lies ahead of it and the injury of
// 2026-03-01 behind.
club.setDate('2026-03-04T12:00:00');
const { app } = clubServer(club);

const people = () => [...club.data(seedPeople).values()];
/**
 * The cast hides that nobody may fit. If the seed changes so that no such player exists, the file
 * already fails while loading, where `kinds` reads `player.id`.
 */
const who = (isMeant: (person: Person) => boolean) => people().find(isMeant) as Person;
const admin = who(({ id }) => id === accountOf('admin').id);
/** They stay, and whatever is added is theirs. */
const player = who(({ id, active, account, teams }) => id > 200 && active && !!account && teams.includes(5));
/**
 * Shares team 5 with the player, so that an injury of the one can be looked for on the home of the
 * other.
 */
const coach = who(({ id, role, teams }) => id > 11 && role === roleId('Coach') && teams.includes(5));

/**
 * Signs in as the admin unless told otherwise, with a token issued for each call. The answer is
 * always parsed as JSON, so a call that answers with anything else fails here and not at an
 * expectation.
 */
async function call(method: string, path: string, body?: object, as = admin) {
  const headers = { Authorization: `Bearer ${club.issueToken(as)}`, 'Content-Type': 'application/json' };
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
}

/**
 * Describes how one kind of record is listed, added and deleted. Paths that are left out come from
 * the list's: a kind with only '/crm/volunteers/' is added by a POST there and deleted at
 * '/crm/volunteers/:id/'.
 */
interface Kind {
  list: string;
  /** Where one is added and deleted, if not at the list's own address. */
  add?: string;
  /**
   * The test puts the id in place of `:id` and leaves the rest alone, so a query such as
   * `with_history=true` is sent along.
   */
  remove?: string;
  /** The one to go, if not the first of the list. */
  gone?: number | 'new';
  /**
   * The body of the POST. It has to pass the checks of the call and also fall within what the list
   * asks for: the new team has sport 1 because its list is that of sport 1.
   */
  fresh: object;
}

const base = '/stakeholders_dashboard';
const day = '2026-03-19';
const onDay = { start_date: day, end_date: day };
/**
 * One person for the coach, director, member and volunteer entries, which add the fields of their
 * own.
 */
const mona = { name_en: 'Mona Adel', full_name: 'Mona Adel', email: 'mona@club.example', phone: '+2010' };

/**
 * The entries run in this order on the same club, so a deletion is felt by the ones below. Later
 * entries lean on sport 1 and team 5, which is why those for sport and team name 2 and 4 as the
 * ones to go. With `gone: 'new'` the record just added is deleted again and the seeded ones stay.
 */
const kinds: Record<string, Kind> = {
  player: {
    list: `${base}/athletes-list/`,
    add: '/club-manager/add-player/',
    remove: '/club-manager/users/:id/delete/',
    gone: accountOf('player').id,
    fresh: { name: 'Nour Adel', dob: '2012-05-01', sports: [1], teams: [5] },
  },
  coach: {
    list: `${base}/personas-list/?user_type=Coach`,
    add: `${base}/add-user/`,
    remove: `${base}/delete-user/:id/`,
    gone: accountOf('coach').id,
    fresh: { ...mona, first_name: 'Mona', last_name: 'Adel', mobile: '+2010', user_type: 'Coach' },
  },
  team: {
    list: `${base}/teams-by-sport/?sports=[1]`,
    add: `${base}/teams/add-team/`,
    remove: `${base}/teams/update-delete-team/:id/`,
    gone: 4,
    fresh: { name: 'Football U8', sport: 1, kpis: [3] },
  },
  sport: {
    list: `${base}/sports-list/`,
    add: `${base}/sports-create/`,
    remove: `${base}/sports/:id/`,
    gone: 2,
    fresh: { name: 'Chess' },
  },
  KPI: {
    list: `${base}/kpis-detailed/`,
    add: `${base}/add-kpi/`,
    remove: `${base}/kpis/:id/`,
    fresh: { name: 'Heading', sport: 1, metrics: ['Timing'] },
  },
  metric: {
    list: `${base}/teams/metrics-list-by-kpi/2/`,
    add: '/club-manager/kpis/metrics/2/add-metric/',
    remove: '/club-manager/kpis/metrics/:id/delete/',
    fresh: { name: 'Long throws' },
  },
  court: {
    list: `${base}/courts/`,
    fresh: { name: 'Pitch 9', branch: 1, sport: [1], available_from: '08:00', available_to: '22:00' },
  },
  reservation: {
    list: `${base}/court-reservations/`,
    fresh: { court: 2, date: day, from_hour: '13:00', duration_hours: 1 },
  },
  branch: { list: '/core/branches/', gone: 'new', fresh: { name: 'West Hall' } },
  role: {
    list: `${base}/roles/`,
    add: `${base}/roles/create/`,
    gone: 'new',
    fresh: { type_name: 'Helper' },
  },
  match: {
    list: `${base}/matches/`,
    fresh: { sport: 1, team: 5, opponent_name: 'Red Star', date: day, time: '18:00' },
  },
  rival: { list: `${base}/opponents/`, fresh: { name: 'Red Star', sport: 1 } },
  competition: {
    list: `${base}/competitions/`,
    add: `${base}/competitions/add/`,
    remove: `${base}/competitions/team/:id/?with_history=true`,
    gone: 15,
    fresh: { type: 'Championship', name: 'Spring Cup', sport: 1, ...onDay },
  },
  certificate: {
    list: `${base}/certificate/list/`,
    add: `${base}/certificate/create/`,
    remove: `${base}/certificate/:id/`,
    fresh: {
      ...{ athlete_id: player.id, sport_id: 1, team_id: 5, type_id: 1, category_id: 1 },
      ...{ date_certified: day, achievement_description: 'Always there' },
    },
  },
  contract: { list: `${base}/contracts/`, fresh: { title: 'Season', salary: 100, ...onDay } },
  director: {
    list: `${base}/board-directors/list/`,
    add: `${base}/board-directors/create/`,
    remove: `${base}/board-directors/:id/`,
    fresh: { ...mona, position: 'Chair' },
  },
  member: {
    list: `${base}/club-members/list/`,
    add: `${base}/club-members/create/`,
    remove: `${base}/club-members/:id/delete/`,
    fresh: { ...mona, membership_number: 'M-1' },
  },
  complaint: {
    list: `${base}/complaints/list/?member_id=1`,
    add: `${base}/complaints/create/`,
    remove: `${base}/complaints/:id/delete/`,
    fresh: { club_member_id: 1, complaint_type_id: 1, severity_level: 'low', description: 'Late' },
  },
  volunteer: { list: '/crm/volunteers/', fresh: mona },
  campaign: { list: '/crm/campaigns/', fresh: { name_en: 'Spring', message: 'Come along.' } },
  post: {
    list: '/news/feed/',
    add: '/news/add/',
    remove: '/news/delete/:id/',
    fresh: { title: 'Spring', content: 'Come along.' },
  },
  comment: { list: '/news/218/comments/', remove: '/news/comments/:id/', fresh: { content: 'Well done.' } },
  'QR tap': {
    list: '/qr_code/admin/list/',
    add: '/qr_code/create/',
    remove: '/qr_code/delete/:id/',
    fresh: { title: 'Gate' },
  },
  workflow: {
    list: '/workflows/list/',
    add: '/workflows/create/',
    remove: '/workflows/delete/:id/',
    fresh: { title: 'New kit' },
  },
  'training plan': {
    list: '/planner/training-plan-requests/',
    remove: '/planner/training-plan-request/:id/',
    fresh: { title: 'Passing', date: day, team_id: 5 },
  },
  'development plan': {
    list: `${base}/player-development-plan/?player_id=${player.id}`,
    add: '/core/generate/custom-develpment-plan/',
    remove: '/core/custom-develpment-plan/:id/',
    fresh: { title: 'Faster', team_id: 5, player_ids: [player.id] },
  },
  evaluation: {
    list: `${base}/coach-evaluations/`,
    fresh: { coach_id: coach.id, team_ids: [5], evaluation_year: 2026, evaluation_month: 4 },
  },
  'anomaly rule': { list: `${base}/anomaly-rules/`, fresh: { from_template_id: 2 } },
  'points rule': { list: '/leaderboard/configurations/', fresh: { option: 2, category: 1, points: 5 } },
  injury: {
    list: `${base}/medical-reports/${player.id}/injuries/`,
    add: `${base}/medical-reports/injuries/add/`,
    remove: `${base}/medical-reports/injuries/:id/delete/`,
    fresh: {
      ...{ player_id: player.id, injury_date: '2026-03-01' },
      ...{ injury_type: 1, injury_location: 1, injury_severity_level: 1, treatment_type: 1 },
    },
  },
  prescription: {
    list: `/medication/players/${player.id}/detail/`,
    add: '/medication/player-medications/',
    remove: '/medication/player-medications/:id/',
    fresh: {
      ...{ player_id: player.id, name: 'Iron', dosage_quantity: 1, dosage_times: '08:00' },
      ...{ frequency: 'daily', prescribed_date: '2026-03-04' },
    },
  },
};

// Reads the count three times and expects n, n + 1 and n. By default the record deleted is one
// that was there before, so removal is tried on seeded data with its ties to other tables and not
// just on a fresh row.
test.each(Object.entries(kinds))('%s: a new one comes, and another goes', async (_name, kind) => {
  // The query belongs to the list alone: '/teams-by-sport/?sports=[1]' gives '/teams-by-sport/' as
  // the address to fall back on.
  const own = kind.list.replace(/\?.*/, '');
  const { add = own, remove = `${own}:id/`, gone, fresh } = kind;
  const read = async () => {
    const { status, body } = await call('GET', kind.list);
    expect(status).toBe(200);
    // Lists name their rows differently. The body itself is taken if it is an array, otherwise the
    // first array among its values, so in an answer with several arrays the rows must come first.
    const rows = [body, ...Object.values(body)].find(Array.isArray) as { id: number }[];
    // A list in pages shows only some of its rows, so its own total goes before the number of
    // rows.
    return { ids: rows.map(({ id }) => id), count: body.count ?? rows.length };
  };
  const before = await read();
  expect((await call('POST', add, fresh)).status).toBeLessThan(300);
  const between = await read();
  expect(between.count).toBe(before.count + 1);
  // Stays undefined when the new record is not on the page that was read. That matters only to a
  // kind that deletes the new one or whose list was empty.
  const newest = between.ids.find((id) => !before.ids.includes(id));
  // A fixed id goes first, then the first of the old rows, then the new one. With no `gone` and
  // old ids [7, 8] it is 7; with an empty list it is the record just added.
  const leaving = gone === 'new' ? newest : (gone ?? before.ids[0] ?? newest);
  expect((await call('DELETE', remove.replace(':id', `${leaving}`))).status).toBe(200);
  expect((await read()).count).toBe(before.count);
});

test('every list still answers', async () => {
  // It has to be this player's own parent, because the query below asks about the player and a
  // parent's lists are tied to the child.
  const parent = who(({ id }) => id === player.parent);
  // One query serves all paths, each of which picks the parameters that it knows.
  const asked = `player_id=${player.id}&id=1&user_id=3&team_id=5&sport_id=1&year=2026&month=3&member_id=1&date=${day}`;
  // Paths with a parameter or a wildcard are left out, as there is no value to fill in for them.
  const lists = app.routes.filter(({ method, path }) => method === 'GET' && !/[:*]/.test(path));
  const { body } = await call('GET', `${base}/competitions/`);
  // The addresses of single competitions do have parameters, so they are built from the list:
  // three for each one, namely itself, its players and its podium.
  const competitions = body.results.flatMap(({ source, id }: { source: string; id: number }) =>
    ['', 'players/', 'podium/'].map((part) => `${base}/competitions/${source}/${id}/${part}`),
  );
  // Failures are gathered and compared at the end, so that one run names all the silent paths and
  // doesn't stop at the first.
  const silent: string[] = [];
  // The set asks a path once even if it is registered more than once.
  for (const path of new Set([...lists.map((route) => route.path), ...competitions])) {
    const statuses: number[] = [];
    // Some are only for coaches, players or parents.
    for (const reader of [admin, coach, player, parent])
      if (!statuses.includes(200))
        statuses.push((await call('GET', `${path}?${asked}`, undefined, reader)).status);
    // The status shown is the admin's, who is asked first.
    if (!statuses.includes(200)) silent.push(`${statuses[0]} ${path}`);
  }
  expect(silent).toEqual([]);
});

// Creates a player, a sport, a team, a metric and a prescription without any history, and then
// reads the views that would show one. Empty lists and zeros are the right answers here.
test('of what is new nobody makes anything up', async () => {
  // Hands back only the id and doesn't look at the status.
  const add = async (path: string, fields: object) => (await call('POST', path, fields)).body.id;
  const newcomer = await add('/club-manager/add-player/', {
    ...{ name: 'Ali Adel', dob: '2013-05-01', is_auth_user: true, password: 'Club1234' },
    ...{ sports: [1], teams: [5] },
  });
  const sport = await add(`${base}/sports-create/`, { name: 'Rowing' });
  // The newest team goes before, and takes its number along: other records may still name it.
  const newest = Math.max(...club.data(seedTeams).keys());
  expect((await call('DELETE', `${base}/teams/update-delete-team/${newest}/`)).status).toBe(200);
  const team = await add(`${base}/teams/add-team/`, { name: 'Rowing U8', sport });
  // Ids are not reused, even when the highest has been freed: if team 40 is deleted, the next must
  // be above 40 and not 40 again.
  expect(team).toBeGreaterThan(newest);
  const metric = await add('/club-manager/kpis/metrics/2/add-metric/', { name: 'Volleys' });
  await add('/medication/player-medications/', {
    ...{ player_id: newcomer, name: 'Iron', dosage_quantity: 1, dosage_times: '08:00' },
    ...{ frequency: 'daily', prescribed_date: '2026-03-04' },
  });

  const asked = `player_id=${newcomer}&year=2026&month=2`;
  // Fits a player whose scores are neither null nor undefined. Inside `not.arrayContaining` it
  // must stand alone: that way no player may have scores, whereas with a second element beside it
  // the absence of either would do.
  const scored = expect.objectContaining({ player_scores: expect.anything() });
  // The single dose was due at 08:00 and the club's clock was set to 12:00, yet it has to be
  // pending and not missed.
  const untaken = { date: '2026-03-04', status_summary: { total: 1, taken: 0, pending: 1, missed: 0 } };
  // `toMatchObject` ignores fields that are not named here, but an empty array still asks for an
  // empty one.
  for (const [path, expected] of [
    [`${base}/player-attendance/?${asked}`, { data: { total_days: 0 } }],
    [`${base}/player-calendar/?${asked}`, { total_sessions: 0 }],
    [`${base}/player-kpis/?${asked}`, { data: { kpi_scores: [] } }],
    [`${base}/player-logs/?${asked}`, { count: 0 }],
    [`/parent/parent-landing/?${asked}`, { needs_focus: [] }],
    [
      `${base}/teams/player-kpi-metrics-list/5/2/${metric}/`,
      { players: expect.not.arrayContaining([scored]) },
    ],
    [`${base}/teams/team-attendance-calendar/${team}/`, { sessions: [] }],
    [`${base}/sport-overview/${sport}/calendar/events/`, { totals: {} }],
    [
      `/medication/players/${newcomer}/detail/`,
      { calendar: { days: expect.arrayContaining([expect.objectContaining(untaken)]) } },
    ],
  ] as const)
    expect((await call('GET', path)).body).toMatchObject(expected);
});

test('an injury reaches the coach’s home, and a member whose account was deleted gets another one', async () => {
  const injured = async () =>
    (await call('GET', '/coach/coach-landing/', undefined, coach)).body.injuries.records;
  // Earlier tests may have left injuries behind, so the length is compared with this reading and
  // not with a fixed number.
  const before = await injured();
  await call('POST', `${base}/medical-reports/injuries/add/`, kinds.injury?.fresh);
  expect(await injured()).toHaveLength(before.length + 1);

  const account = { user_type_id: roleId('Parent'), should_have_account: true };
  const member = `${base}/club-members/1/`;
  // Read afresh each time, because the member keeps the id 1 while the account linked to it
  // changes.
  const owner = async () => (await call('GET', member)).body.linked_account.id;
  const old = await owner();
  await call('DELETE', `${base}/delete-user/${old}/`);
  await call('PATCH', `${member}update/`, account);
  // A higher id shows that a new account was made, where an equal one would mean that the deleted
  // account was still linked.
  expect(await owner()).toBeGreaterThan(old);
});
