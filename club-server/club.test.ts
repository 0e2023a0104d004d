/*
 * Tries the club server over HTTP, from signing in to courts, competitions and files. Each test
 * gets a club of its own, started on the same day and closed afterwards, so changes don't carry
 * over and ids from the seed can be written down as they are. Requests go through `call`, which
 * signs in as one of the personas or as nobody. A typical test reads a view, changes something
 * through another call and reads again, so what is checked is how the calls agree with each other.
 */
import {
  accountOf,
  held,
  sampleCode,
  samplePassword,
  startClub,
  type Persona,
  type TestClub,
} from './testing';

const dashboard = '/stakeholders_dashboard';
let club: TestClub;

// Some tests change roles, passwords or end all sessions, which would spoil the next one in a
// shared club. The fixed date keeps days such as 2026-03-05 in the near future.
beforeEach(async () => {
  club = await startClub({ date: '2026-03-04T12:00:00' });
});
// The promise is returned so that jest waits for it. Closing rejects when a request carried a
// field that no call read, and that then fails the test which sent it.
afterEach(() => club.close());

/**
 * With null for `as` no token is sent. `from` picks another club for the tests that start a second
 * one.
 */
async function call(as: Persona | null, method: string, path: string, body?: object, from = club) {
  // A form goes out without a content type of ours, because `fetch` has to write the header itself
  // with the boundary that separates the parts.
  const form = body instanceof FormData;
  const response = await fetch(from.url + path, {
    method,
    headers: {
      ...(as && { Authorization: `Bearer ${from.tokenFor(as)}` }),
      ...(body && !form && { 'Content-Type': 'application/json' }),
    },
    body: form ? body : body && JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
}

test('a role that needs a code gets its session only with the right one, and once trusted without', async () => {
  // The fingerprint must be the same in the login and in the answer to the code, since the trust
  // is asked for this device.
  const login = {
    mobile: accountOf('physiotherapist').mobile,
    password: samplePassword,
    device_fingerprint: 'f',
  };
  // The right password alone brings a challenge and no access token.
  const asked = await call(null, 'POST', '/user-generals/login/', login);
  expect(asked.body).toMatchObject({ channel: 'email', attempts_remaining: 5 });
  expect(asked.body.access).toBeUndefined();

  const answer = { challenge_id: asked.body.challenge_id, trust_device: true, device_fingerprint: 'f' };
  const verify = (otp: string) => call(null, 'POST', '/user-generals/login-otp/verify/', { ...answer, otp });
  // A wrong code costs one attempt, from 5 to 4, and leaves the challenge open for the right code
  // on the next line.
  expect((await verify('000000')).body.data).toEqual({ code: 'otp_incorrect', attempts_remaining: 4 });
  const { trusted_device_token } = (await verify(sampleCode)).body;
  // The same login as before, now with the token of the device, is answered with a session at
  // once.
  const again = await call(null, 'POST', '/user-generals/login/', { ...login, trusted_device_token });
  expect(again.body.access).toBeTruthy();
});

test('a newcomer activates the account before the first sign-in', async () => {
  const { mobile } = accountOf('newcomer');
  // Used before and after the activation, so the two answers differ only through the password and
  // the state of the account.
  const signIn = (password: string) => call(null, 'POST', '/user-generals/login/', { mobile, password });
  expect((await signIn('anything')).body.data).toEqual({ code: 'activation_required' });

  const step = async (name: string, body: object) =>
    (await call(null, 'POST', `/user-generals/account-activation/${name}/`, body)).body;
  // Each step hands the next one its key: the request gives a challenge, the challenge with its
  // code gives a reset token, and that token sets the password.
  const { challenge_id } = await step('request', { mobile });
  const { reset_token } = await step('verify', { challenge_id, otp: sampleCode });
  // A refused password must not use up the token, as the same one is sent again with a better
  // password below.
  const weak = await step('confirm', { reset_token, new_password: 'abc', new_password_confirm: 'abc' });
  expect(weak.data).toEqual({ code: 'weak_password' });
  await step('confirm', { reset_token, new_password: 'Better1234', new_password_confirm: 'Better1234' });
  expect((await signIn('Better1234')).body.access).toBeTruthy();
});

test('a code to set a new password opens no session', async () => {
  const identifier = accountOf('coach').email;
  const { body } = await call(null, 'POST', '/user-generals/password-reset/request/', { identifier });
  // The same challenge and code go to both addresses. The sign-in refuses them as made for another
  // purpose, and the refusal must not spend them, because the reset has to accept them afterwards.
  const answer = { challenge_id: body.challenge_id, otp: sampleCode };
  const signedIn = await call(null, 'POST', '/user-generals/login-otp/verify/', answer);
  expect(signedIn.body.data).toEqual({ code: 'invalid_challenge' });
  const reset = await call(null, 'POST', '/user-generals/password-reset/verify/', answer);
  expect(reset.body.reset_token).toBeTruthy();
});

test('the club speaks the language that it is asked in, and leaves alone what people write', async () => {
  // `call` has no place for a language header, so this test fetches by itself. For a GET,
  // `JSON.stringify(undefined)` gives undefined and no body is sent.
  const ask = async (method: string, path: string, body?: object) => {
    const headers = { Authorization: `Bearer ${club.tokenFor('coach')}`, language: 'ar' };
    return (await fetch(club.url + path, { method, headers, body: JSON.stringify(body) })).json();
  };
  // The score lies above the upper limit of 5, which brings out a message of the club's own.
  const score = { id: 1, score: 9 };
  const refusal = await ask('PATCH', `${dashboard}/teams/update-player-pkm-score/`, score);
  expect(refusal.message).toBe('التقدير من 0 إلى 5.');

  const announcement = { title: 'Friday', body: 'Bring the children.' };
  await ask('POST', '/user-generals/announcements/', { ...announcement, club_id: 1 });
  const { notifications } = await ask('GET', '/user-generals/notifications/');
  // The announcement just made comes first and keeps the English in which it was written. The one
  // after it is the club's own text, so its title must consist of Arabic letters and spaces.
  expect(notifications[0]).toMatchObject(announcement);
  expect(notifications[1].title).toMatch(/^[\u0600-\u06ff ]+$/);
});

test.each(['player', 'parent'] as const)('a %s announces nothing', async (persona) => {
  const announcement = { title: 'No training today', body: 'Stay at home.', club_id: 1 };
  expect((await call(persona, 'POST', '/user-generals/announcements/', announcement)).status).toBe(403);
});

test('a field that no call reads is named when the club closes', async () => {
  // A separate club, because closing is meant to fail: with the shared one the failure would
  // strike in `afterEach`.
  const other = await startClub();
  const path = `${dashboard}/sports-create/`;
  // Creating a sport reads the name and the type but no colour, so only that field is named.
  await call('admin', 'POST', path, { name: 'Chess', type: 'Group', colour: 'red' }, other);
  await expect(other.close()).rejects.toThrow(`POST ${path}: colour`);
});

test('the pages of a list hold everybody once', async () => {
  const ids: number[] = [];
  // At 500 to a page, more than 3000 athletes take at least seven requests, so the links between
  // pages are followed several times.
  let next: string | null = `${club.url}${dashboard}/athletes-list/?page=1&page_size=500&sort_by=asc`;
  let count = 0;
  while (next) {
    // The server gives the next page as a full address, while `call` puts the club's own in front,
    // so only the path and the query are kept.
    const { pathname, search }: URL = new URL(next);
    const { body } = await call('admin', 'GET', pathname + search);
    ids.push(...body.athletes.map(({ id }: { id: number }) => id));
    // The parentheses are needed, since a statement that begins with a brace would be read as a
    // block.
    ({ next, count } = body);
  }
  // Both comparisons are needed: if one athlete were missing and another came twice, the length
  // would still equal the count, and only the set would be too small.
  expect(ids.length).toBe(count);
  expect(new Set(ids).size).toBe(count);
  expect(count).toBeGreaterThan(3000);
});

test('people are found by their names as one types them in a hurry', async () => {
  // The search is typed with a bare alef and a final ha, where the name has an alef with hamza and
  // a ta marbuta. Both spellings have to meet.
  const search = encodeURIComponent('امينه');
  const { body } = await call('admin', 'GET', `${dashboard}/athletes-list/?search=${search}`);
  expect(JSON.stringify(body.athletes[0])).toContain('أمينة');
});

test('rights follow the role, also after the role has changed', async () => {
  const addSport = () => call('coach', 'POST', `${dashboard}/sports-create/`, { name: 'Chess' });
  // Without a session the answer is 401; with a session that lacks the right it is 403.
  expect((await call(null, 'GET', `${dashboard}/sports-list/`)).status).toBe(401);
  expect((await addSport()).status).toBe(403);

  const { body: tree } = await call('admin', 'GET', `${dashboard}/roles/features/`);
  const areas: { id: number; feature_name: string; children: { id: number; feature_name: string }[] }[] =
    tree;
  // The features come grouped by area, so the groups are flattened before the right is looked up
  // by its name.
  const right = areas
    .flatMap(({ children }) => children)
    .find((feature) => feature.feature_name === 'Add Sport');
  // The list of features replaces the old one as a whole, which is why the profile afterwards
  // shows this single right.
  const role = { type_name: 'Coach', description: '', system_feature_ids: [right?.id] };
  await call('admin', 'PUT', `${dashboard}/roles/2/`, role);
  expect((await addSport()).status).toBe(201);
  expect((await call('coach', 'GET', '/user-generals/profile/')).body.allowed_features).toEqual([
    'Add Sport',
  ]);
});

// Each row says who asks, whose record is asked for and which status is due. Access runs one way:
// a parent may see the player, but the player may not see the parent.
test.each<[Persona, Persona, number]>([
  ['moderator', 'coach', 200],
  ['parent', 'player', 200],
  ['parent', 'parent', 200],
  ['parent', 'coach', 403],
  ['player', 'parent', 403],
])('the %s asks for the record of the %s', async (me, other, status) => {
  // The id is taken from the other persona's own profile, so the rows need no numbers from the
  // seed.
  const { id } = (await call(other, 'GET', '/user-generals/profile/')).body;
  const path = `${dashboard}/personas-details/?id=${id}`;
  expect((await call(me, 'GET', path)).status).toBe(status);
});

test('a mark reaches the sheet, the team’s list and the figures', async () => {
  const asked = 'year=2026&month=3';
  // Reads the same mark in three places: the coach's sheet, the team's list and the admin's
  // figures.
  const read = async () => {
    const sheet = await call('coach', 'GET', `${dashboard}/attendance-sheet/?sport_id=1&team_id=4&${asked}`);
    const list = await call('coach', 'GET', `${dashboard}/teams/players-attendance-list/4/?${asked}`);
    const figures = await call('admin', 'GET', `${dashboard}/attendance-insights/?${asked}&sports=[1]`);
    const team = figures.body.team_rankings.find(
      (row: { team_name: string }) => row.team_name === 'Football U16',
    );
    // The first column and the first row of the sheet must mean the same training and player as
    // the first entries of the list.
    const [day] = sheet.body.session_columns;
    const mark = sheet.body.rows[0].cells[day];
    return { mark, listed: list.body.dates[0].sessions[0].players[0], rate: team.attendance_percentage };
  };
  const before = await read();
  // Makes sure of that before anything is changed; otherwise the later comparisons could be about
  // two different marks.
  expect(before.listed.attendance_id).toBe(before.mark.id);
  // The sheet says 'present' where the list says ATTENDED. Taking the opposite of the current mark
  // makes the change a real one, whatever the seed holds.
  const status = before.mark.status === 'present' ? 'ABSENT' : 'ATTENDED';
  await call('coach', 'PATCH', `/user-generals/player-update-attendance-day/${before.mark.id}/`, { status });
  const after = await read();
  expect(after.mark.status).not.toBe(before.mark.status);
  expect(after.listed.status).toBe(status);
  // The rate has to rise if the mark became ATTENDED, and must not rise if it became ABSENT.
  expect(after.rate > before.rate).toBe(status === 'ATTENDED');
});

test('the template for matches can be filled in and sent back', async () => {
  const matches = `${dashboard}/matches`;
  const { file_url } = (await call('admin', 'GET', `${matches}/bulk/template/`)).body;
  const file = await (await fetch(file_url)).blob();
  const count = async () => (await call('admin', 'GET', `${matches}/?year=2026&month=12`)).body.count;
  // December starts without matches, so the single one counted at the end can only come from the
  // file.
  expect(await count()).toBe(0);
  const form = new FormData();
  form.append('file', file, 'matches.xlsx');
  // The template is sent back unchanged. It holds one filled row, as the count of 1 below shows.
  expect((await call('admin', 'POST', `${matches}/bulk/create/`, form)).status).toBe(201);
  expect(await count()).toBe(1);
});

test('two clubs on one day are the same club', async () => {
  const other = await startClub({ date: '2026-03-04T12:00:00' });
  const paths = [
    'personas-list/?page=9',
    'matches/?page=3',
    'court-reservations/?date=2026-03-05',
    'attendance-insights/?year=2025&month=5',
  ];
  for (const path of paths) {
    // Both clubs are asked at the same time, and the answers are compared as text, so the order of
    // rows and fields counts too.
    const answers = [club, other].map(async (from) => {
      const { body } = await call('admin', 'GET', `${dashboard}/${path}`, undefined, from);
      // Each club has its own address, which appears in links within the answers and would make
      // them differ.
      return JSON.stringify(body).replaceAll(from.url, '');
    });
    const [one, two] = await Promise.all(answers);
    expect(one).toBe(two);
  }
  await other.close();
});

test('calls can be made slow, wrong or unanswered, and sessions can end', async () => {
  const profile = () => call('coach', 'GET', '/user-generals/profile/');
  // With `times: 1` the twist wears off after one answer, so the second call gets the real
  // profile.
  club.twist('GET /user-generals/profile/', { status: 500, body: { message: 'Broken' }, times: 1 });
  expect(await profile()).toEqual({ status: 500, body: { message: 'Broken' } });
  expect((await profile()).status).toBe(200);

  // Status 0 means no answer at all, so `fetch` rejects. Without a number of times the twist lasts
  // until the returned function is called.
  const restore = club.twist('GET *', { status: 0 });
  await expect(profile()).rejects.toThrow();
  restore();

  // The profile is held back until `release` is called, which lets the test decide the order of
  // events without timers.
  const answer = held();
  club.twist('GET */profile/', { after: answer.until, times: 1 });
  const waiting = jest.fn();
  const answered = profile().then(waiting);
  // Another call is answered in the meantime. This shows that only the profile waits, and gives it
  // time to come through if it were not held.
  await call('coach', 'GET', `${dashboard}/sports-list/`);
  expect(waiting).not.toHaveBeenCalled();
  answer.release();
  await answered;

  // The token has to be taken before the sessions end, as it is an old one that must be refused.
  const headers = { Authorization: `Bearer ${club.tokenFor('coach')}` };
  club.expire();
  expect((await fetch(`${club.url}/user-generals/profile/`, { headers })).status).toBe(401);
  // A refused request is recorded as well, with its header names in lower case.
  expect(club.requests.at(-1)).toMatchObject({
    path: '/user-generals/profile/',
    headers: { authorization: headers.Authorization },
  });
});

test('a competition with a history is called off first, and goes when it is asked for again', async () => {
  const [cup] = (await call('admin', 'GET', `${dashboard}/competitions/?type=Championship&search=Nile`)).body
    .results;
  const path = `${dashboard}/competitions/${cup.source}/${cup.id}/`;
  // An age range that leaves out all 14 participants is reported in warnings and not refused.
  const narrower = await call('admin', 'PATCH', path, { from_age: 30, to_age: 40 });
  expect(narrower.body.warnings.ineligible_participants).toHaveLength(14);

  // The first deletion only calls the competition off and tells what depends on it; the next lines
  // check that it is still there as CANCELLED.
  expect((await call('coach', 'DELETE', path)).body).toMatchObject({
    deleted: false,
    dependents: { participants: 14 },
  });
  expect((await call('admin', 'GET', path)).body.status).toBe('CANCELLED');
  // Asking again with the history included removes it for good, hence the 404 after it.
  expect((await call('coach', 'DELETE', `${path}?with_history=true`)).body.deleted).toBe(true);
  expect((await call('admin', 'GET', path)).status).toBe(404);
});

test('a planned training keeps its court until it is deleted', async () => {
  // The player, court, day and hours are fixed and only the team varies, so a second plan always
  // clashes with the first.
  const plan = (team_id: number) =>
    call('admin', 'POST', `${dashboard}/teams/add-team-attendance/`, {
      ...{ team_id, court_id: 2, player_ids: [5], session_type: 'Training' },
      ...{ date: ['2026-03-05'], start_time: '14:00', end_time: '15:00' },
    });
  // Runs from 14:30 to 15:30 and so shares half an hour with the training from 14:00 to 15:00. An
  // overlap in part must be enough for a refusal.
  const reserve = () =>
    call('admin', 'POST', `${dashboard}/court-reservations/`, {
      ...{ court: 2, date: '2026-03-05', from_hour: '14:30', duration_hours: 1 },
    });
  expect((await plan(4)).body.data.created_dates).toHaveLength(1);
  expect((await reserve()).status).toBe(400);
  // Plans may cover several dates, so a taken court doesn't fail the call: the date is listed as
  // unavailable instead.
  expect((await plan(7)).body.data.unavailable_dates).toMatchObject([{ date: '2026-03-05' }]);

  const calendar = `${dashboard}/teams/team-attendance-calendar/4/?year=2026&month=3`;
  const { sessions } = (await call('admin', 'GET', calendar)).body;
  const { id } = sessions.find(({ date }: { date: string }) => date === '2026-03-05');
  await call('admin', 'DELETE', `${dashboard}/teams/delete-team-attendance/${id}/`);
  // The very reservation that was refused before now passes, which shows that the deletion freed
  // the court.
  expect((await reserve()).status).toBe(201);
});

test('a training whose reservation is deleted has no court, which is free for others', async () => {
  const day = { date: '2026-03-06', court: 2 };
  const reserve = (from_hour: string) =>
    call('admin', 'POST', `${dashboard}/court-reservations/`, { ...day, from_hour, duration_hours: 1 });
  // Looks through the eyes of a player: the first training of that day in the calendar, with its
  // court or null.
  const courtOf = async () => {
    const { days } = (
      await call('player', 'GET', `${dashboard}/player-calendar/?player_id=5&year=2026&month=3`)
    ).body;
    return days.find(({ date }: { date: string }) => date === day.date).sessions[0].court;
  };
  const own = `${dashboard}/court-reservations/?team_id=4&date=${day.date}`;
  // The seeded training holds its court through a reservation of the team. Its hour is taken from
  // there, so the attempts below aim at the same slot.
  const [{ id, from_hour }] = (await call('admin', 'GET', own)).body.reservations;
  expect(await courtOf()).toMatchObject({ id: day.court });
  expect((await reserve(from_hour)).status).toBe(400);

  await call('admin', 'DELETE', `${dashboard}/court-reservations/${id}/`);
  // The training itself must still be in the calendar; only its court is gone.
  expect(await courtOf()).toBeNull();
  expect((await reserve(from_hour)).status).toBe(201);
});

test('a request is decided once, and then stays as it is', async () => {
  const own = { request_id: 62, status: 'Approved' };
  const decide = () => call('admin', 'PUT', '/workflows/request/status/update/', own);
  const change = () => call('admin', 'PUT', '/workflows/request/update/62/', { workflow: 1, fields: [] });
  expect((await change()).status).toBe(200);
  expect((await decide()).status).toBe(200);
  // Even the same decision a second time is a conflict. The change that was accepted before the
  // decision is refused after it in the same way.
  expect((await decide()).status).toBe(409);
  expect((await change()).status).toBe(409);
});

test('whoever has just joined is new, and whoever has renewed is active', async () => {
  // The status sent is 'active', but the day of joining is the club's today, and that decides: the
  // answer says 'new'.
  const fields = { full_name: 'Mona Adel', status: 'active', join_date: '2026-03-04' };
  const { id, status } = (await call('admin', 'POST', '/crm/members/create/', fields)).body;
  expect(status).toBe('new');

  const member = `${dashboard}/club-members/${id}`;
  await call('admin', 'PUT', `${member}/deactivate/`);
  // Moving the day of joining six years back makes sure that 'new' no longer applies, so the
  // standing shows the deactivation.
  await call('admin', 'PATCH', `${member}/update/`, { join_date: '2020-03-04' });
  const standing = async () => (await call('admin', 'GET', `/crm/members/${id}/`)).body.status;
  expect(await standing()).toBe('inactive');
  await call('admin', 'POST', `${member}/renew/`, { renew_date: '2027-03-04' });
  expect(await standing()).toBe('active');
});

test('each exam paper is reviewed with the file that was sent', async () => {
  const form = new FormData();
  form.append('player_id', '5');
  // The exams travel as JSON text in one field and pair with the files by position: eyes.pdf
  // belongs to 6 and teeth.pdf to 7.
  form.append('examinations', '[6,7]');
  // Each file contains its own name, so a mix-up shows in the text that comes back.
  for (const name of ['eyes.pdf', 'teeth.pdf']) form.append('files', new File([name], name));
  await call('coach', 'POST', `${dashboard}/player/examinations/`, form);

  const exams = `${dashboard}/medical-exams`;
  const { results } = (await call('admin', 'GET', `${exams}/review-queue/?player=5`)).body;
  expect(results).toMatchObject([
    { original_filename: 'eyes.pdf', examination: { id: 6 } },
    { original_filename: 'teeth.pdf', examination: { id: 7 } },
  ]);
  const headers = { Authorization: `Bearer ${club.tokenFor('admin')}` };
  // Fetched directly, because `call` would try to parse the file as JSON.
  const file = await fetch(`${club.url}${exams}/reports/${results[1].id}/file/`, { headers });
  expect(await file.text()).toBe('teeth.pdf');
});
