import { accountOf, sampleCode, samplePassword, startClub, type TestClub } from './testing';

let club: TestClub;
beforeEach(async () => {
  club = await startClub({ date: '2026-03-04T10:00:00Z' });
});
afterEach(() => club.close());

async function call(method: string, path: string, body?: unknown, token?: string) {
  const response = await fetch(club.url + path, {
    method,
    headers: { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
}

test('a role that needs a code gets its session only with the right one', async () => {
  const { mobile } = accountOf('physiotherapist');
  const login = await call('POST', '/user-generals/login/', { mobile, password: samplePassword });
  expect(login.body).toMatchObject({ channel: 'email', attempts_remaining: 5 });
  expect(login.body.access).toBeUndefined();
  const { challenge_id } = login.body;
  const wrong = await call('POST', '/user-generals/login-otp/verify/', { challenge_id, otp: '000000' });
  expect(wrong.body.data).toEqual({ code: 'otp_incorrect', attempts_remaining: 4 });
  const right = await call('POST', '/user-generals/login-otp/verify/', { challenge_id, otp: sampleCode });
  const profile = await call('GET', '/user-generals/profile/', undefined, right.body.access);
  expect(profile.body).toMatchObject({ mobile, role: 'Physiotherapist' });
});

test('twists', async () => {
  club.twist('GET /user-generals/profile/', { status: 500, times: 1 });
  const token = club.tokenFor('coach');
  expect((await call('GET', '/user-generals/profile/', undefined, token)).status).toBe(500);
  expect((await call('GET', '/user-generals/profile/', undefined, token)).status).toBe(200);
  const undo = club.twist('GET *', { status: 0 });
  await expect(call('GET', '/user-generals/profile/', undefined, token)).rejects.toThrow();
  undo();
  club.expire();
  expect((await call('GET', '/user-generals/profile/', undefined, token)).status).toBe(401);
});
