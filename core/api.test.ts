/*
 * Runs apiClient against a real HTTP server on this machine, so fetch, headers and status codes
 * take part without mocks. A test usually puts a status and a text in answer, makes a call, then
 * checks the result, the headers kept in seen or how often expired was called. Token and expiry
 * flag are module state in the api module and outlast a test, so both are cleared before each one.
 * The last tests cover retries through queryClient and a port that gives no answer.
 */
import { onlineManager } from '@tanstack/react-query';
import { createServer } from 'node:http';
import type { IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

import {
  apiClient,
  ApiError,
  resetSessionExpiry,
  setApiLanguage,
  setAuthToken,
  setSessionExpiredHandler,
} from './api';
import * as config from './config';
import { queryClient } from './queryClient';

/** Answers in forms that the club's server itself never gives: whatever stands between it and the phone does. */
let answer: [status: number, text: string];
let seen: IncomingHttpHeaders;
const server = createServer((request, response) => {
  seen = request.headers;
  // The request body has to be drained first: without resume, "end" would not fire and the call
  // would hang.
  request.resume().on('end', () => response.writeHead(answer[0]).end(answer[1]));
});
const expired = jest.fn();

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  // Port 0 above let the system pick a free port, so the address is known only now; apiClient
  // reads API_URL at each call.
  jest.replaceProperty(config, 'API_URL', `http://localhost:${port}`);
  setSessionExpiredHandler(expired);
});

beforeEach(() => {
  setAuthToken(null);
  resetSessionExpiry();
  expired.mockClear();
});

afterAll(() => new Promise((resolve) => server.close(resolve)));

test.each<[number, string, unknown]>([
  [204, '', null],
  [200, '', null],
  [200, 'done', 'done'],
  [200, '{"errors":"true"}', { errors: 'true' }],
  [201, '[1]', [1]],
])('%i with %j is an answer', async (status, text, body) => {
  answer = [status, text];
  await expect(apiClient('/x/')).resolves.toEqual(body);
});

// A 200 fails too when its errors field is exactly true. In the last row the nested field goes by
// its inner name, mobile, and the number 3 adds no line.
test.each<[number, string, string]>([
  [200, '{"errors":true,"message":"No seat left"}', 'No seat left'],
  [502, '<html>Bad gateway</html>', 'Request failed (502)'],
  [400, '["One"," Two "]', 'One\nTwo'],
  [404, '{"detail":"Not here"}', 'Not here'],
  [400, '{"message":""}', 'Request failed (400)'],
  [400, '{"message":{"otp":["Wrong"]}}', 'otp: Wrong'],
  [
    400,
    '{"message":"Invalid data","errors":{"email":["Taken"],"profile":{"mobile":"Too short"},"count":3}}',
    'Invalid data\nemail: Taken\nmobile: Too short',
  ],
])('%i with %j is a failure that says why', async (status, text, message) => {
  answer = [status, text];
  const failure = await apiClient('/x/').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(ApiError);
  expect(failure).toMatchObject({ name: 'ApiError', status, message });
  expect((failure as ApiError).body).toEqual(text.startsWith('<') ? text : JSON.parse(text));
});

test('a request carries token and language, and a form its own content type', async () => {
  answer = [200, ''];
  setAuthToken('mine');
  setApiLanguage('ar');
  await apiClient('/x/', { method: 'POST', body: '{}' });
  expect(seen).toMatchObject({
    authorization: 'Bearer mine',
    language: 'ar',
    'content-type': 'application/json',
  });

  // With no content type set for a form, fetch writes its own with the boundary. The caller's
  // language replaces the "ar" set above.
  await apiClient('/x/', { method: 'POST', body: new FormData(), auth: false, headers: { language: 'en' } });
  expect(seen).toMatchObject({
    language: 'en',
    'content-type': expect.stringMatching(/^multipart\/form-data; boundary/),
  });
  expect(seen.authorization).toBeUndefined();
});

test('only a refusal of the token in use ends the session, and once', async () => {
  answer = [401, ''];
  const refused = (options = {}) => apiClient('/x/', options).catch(() => undefined);
  await refused();
  setAuthToken('mine');
  await refused({ headers: { Authorization: 'Bearer other' } });
  // The call takes its token, "mine", before its first await, so the 401 arrives when "next" is in
  // use and is ignored.
  const late = refused();
  setAuthToken('next');
  await late;
  expect(expired).not.toHaveBeenCalled();

  // Header names and the word "bearer" match in either case, so all three refusals count, but the
  // flag lets only the first reach the handler.
  await Promise.all([refused(), refused(), refused({ headers: { authorization: 'bearer next' } })]);
  expect(expired).toHaveBeenCalledTimes(1);
  resetSessionExpiry();
  await refused();
  expect(expired).toHaveBeenCalledTimes(2);
});

test.each<[number, string, number]>([
  [503, '', 3],
  [404, '', 1],
  [200, '{"errors":true}', 1],
  [200, 'not what the reader expects', 2],
])(
  'a read that ends in %i %j is tried %i times, without waiting for a connection',
  async (status, text, times) => {
    answer = [status, text];
    // A query that paused while offline would never settle here, so the counts also prove that
    // reads run regardless.
    onlineManager.setOnline(false);
    const read = jest.fn(async () => {
      await apiClient('/x/');
      // Reached only when apiClient resolves, as in the last row: a plain Error, not an ApiError,
      // gets two tries.
      throw new Error('unreadable');
    });
    await expect(
      queryClient.fetchQuery({ queryKey: [text], queryFn: read, retryDelay: 0 }),
    ).rejects.toThrow();
    expect(read).toHaveBeenCalledTimes(times);
    onlineManager.setOnline(true);
    queryClient.clear();
  },
);

test('no answer at all is a failure of status 0', async () => {
  jest.replaceProperty(config, 'API_URL', 'http://localhost:1');
  await expect(apiClient('/x/')).rejects.toMatchObject({
    status: 0,
    message: 'Could not reach the server. Check your connection and try again.',
  });
});
