import { onlineManager } from '@tanstack/react-query';
import { addNetworkStateListener } from 'expo-network';
import { createServer } from 'node:http';
import type { IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

import * as config from '../config';
import {
  AnswerLost,
  apiClient,
  ApiError,
  ChangeRefused,
  ChangeUnanswered,
  resetSessionExpiry,
  setApiLanguage,
  setAuthToken,
  setSessionExpiredHandler,
} from './api';
import { queryClient } from './queryClient';

/** Answers in forms that the club's server itself never gives: whatever stands between it and the phone does. */
let answer: [status: number, text: string];
let seen: IncomingHttpHeaders;
let stopsAfter = Infinity;
const server = createServer((request, response) => {
  seen = request.headers;
  request.resume().on('end', () => {
    const [status, text] = answer;
    if (stopsAfter > 0) response.writeHead(status).write(text.slice(0, stopsAfter));
    if (stopsAfter === Infinity) response.end();
  });
});
const expired = jest.fn();

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  jest.replaceProperty(config, 'API_URL', `http://localhost:${port}`);
  setSessionExpiredHandler(expired);
});

beforeEach(() => {
  setAuthToken(null);
  resetSessionExpiry();
  expired.mockClear();
});

afterAll(() => {
  // What it keeps for later would keep the test's process too.
  queryClient.clear();
  server.closeAllConnections();
  server.close();
});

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

test('what is gone already is deleted; what nothing is said of may have been kept', async () => {
  answer = [404, '{"detail":"This reservation no longer exists."}'];
  await expect(apiClient('/x/', { method: 'DELETE' })).resolves.toEqual({ deleted: true });
  await expect(apiClient('/me/', { method: 'DELETE', mustExist: true })).rejects.toThrow('no longer exists');
  answer = [204, ''];
  await expect(apiClient('/x/', { method: 'DELETE' })).resolves.toBeNull();
});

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
  [400, '{"sports":{"0":["Not a number"]}}', 'sports: Not a number'],
  [400, '{"errors":[{"email":["Taken"]}]}', 'email: Taken'],
])('%i with %j is a failure that says why', async (status, text, message) => {
  answer = [status, text];
  const failure = await apiClient('/x/').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(ApiError);
  expect(failure).toMatchObject({ name: 'ApiError', status, message });
  expect((failure as ApiError).body).toEqual(text.startsWith('<') ? text : JSON.parse(text));
});

test.each([
  ['[{},{"date":["Wrong","Too late"]}]', 'Row 2: date: Wrong\nRow 2: date: Too late'],
  ['{"errors":[{"date":["Wrong"],"team":["None"]}]}', 'Row 1: date: Wrong\nRow 1: team: None'],
  ['{"errors":[{},{"date":"Wrong"}]}', 'Row 2: date: Wrong'],
  ['{"errors":[{"row":"3","error":"No such team"}]}', 'Row 3: No such team'],
  ['{"errors":[{"row":3,"errors":{"date":["Wrong"]}}]}', 'Row 3: date: Wrong'],
  ['{"errors":[{"row_number":3,"errors":{"date":["Wrong"]}}]}', 'Row 3: date: Wrong'],
  [
    '{"errors":[{"line":"4","error":"No such team"},{"index":7,"date":["Late"]}]}',
    'Row 4: No such team\nRow 7: date: Late',
  ],
  [
    '{"errors":[{"index":0,"date":["Wrong"]},{"index":2,"date":["Late"]}]}',
    'Row 1: date: Wrong\nRow 3: date: Late',
  ],
  ['{"errors":{"3":{"date":["Wrong"]},"7":"No such team"}}', 'Row 3: date: Wrong\nRow 7: No such team'],
  ['{"0":{"date":["Wrong"]},"1":{"date":["Late"]}}', 'Row 1: date: Wrong\nRow 2: date: Late'],
  ['{"errors":[{"field":"name","message":"Too long"}]}', 'field: name\nmessage: Too long'],
  ['{"name":["This field is required."],"row":["Unknown"]}', 'name: This field is required.\nrow: Unknown'],
])('a sheet that is refused with %j says in which rows', async (text, message) => {
  answer = [400, text];
  await expect(apiClient('/x/', { method: 'POST', isSheet: true })).rejects.toThrow(new Error(message));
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
    'cache-control': 'no-store',
  });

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
  const late = refused();
  setAuthToken('next');
  await late;
  expect(expired).not.toHaveBeenCalled();

  await Promise.all([refused(), refused(), refused({ headers: { authorization: 'bearer next' } })]);
  expect(expired).toHaveBeenCalledTimes(1);
  resetSessionExpiry();
  await refused();
  expect(expired).toHaveBeenCalledTimes(2);
});

test.each<[number, string, number]>([
  [503, '', 3],
  [429, '', 1],
  [404, '', 1],
  [200, '{"errors":true}', 1],
  [200, 'not what the reader expects', 2],
])(
  'a read that ends in %i %j is tried %i times, without waiting for a connection',
  async (status, text, times) => {
    answer = [status, text];
    onlineManager.setOnline(false);
    const read = jest.fn(async () => {
      await apiClient('/x/');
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

const UNREACHABLE = {
  status: 0,
  message: 'Could not reach the server. Check your connection and try again.',
};

test.each([
  ['before its first word', 0],
  ['in the middle of its answer', 5],
])('a server that falls silent %s is out of reach, and is not waited for again', async (_case, length) => {
  answer = [200, '{"id":1}'];
  stopsAfter = length;
  const read = jest.fn(() => apiClient('/x/', { timeout: 50 }));
  await expect(
    queryClient.fetchQuery({ queryKey: [length], queryFn: read, retryDelay: 0 }),
  ).rejects.toMatchObject(UNREACHABLE);
  expect(read).toHaveBeenCalledTimes(1);

  const caller = new AbortController();
  const calledOff = apiClient('/x/', { signal: caller.signal });
  caller.abort();
  await expect(calledOff).rejects.toMatchObject({ status: 0 });
  stopsAfter = Infinity;
});

test.each([
  ['a read', {}, 30],
  ['a write', { method: 'POST', body: '{}' }, 60],
  ['an upload', { method: 'POST', body: new FormData() }, 300],
])('%s is given up by itself', async (_case, options, seconds) => {
  stopsAfter = 0;
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const failed = jest.fn();
  apiClient('/x/', options).catch(failed);
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalledWith(expect.objectContaining(UNREACHABLE));
  jest.useRealTimers();
  stopsAfter = Infinity;
});

test.each([
  '<!DOCTYPE html><title>Back soon</title>',
  '\n<HTML><meta http-equiv="refresh" content="0; url=https://hotel.example/wifi">',
  '{"results":[{"id":1,"name":"Mo',
  '[{"id":1},',
])('neither a page nor half an answer is one: %j', async (text) => {
  answer = [200, text];
  await expect(apiClient('/x/', { method: 'POST' })).rejects.toMatchObject(UNREACHABLE);
});

test.each([
  ['POST', 0, AnswerLost],
  ['POST', 504, AnswerLost],
  ['POST', 500, AnswerLost],
  ['POST', 503, ApiError],
  ['PATCH', 0, ChangeUnanswered],
  ['PATCH', 500, ApiError],
  ['PATCH', 403, ChangeRefused],
  ['GET', 403, ApiError],
  ['GET', 0, ApiError],
])(
  '%s with status %i tells whether something may have been stored all the same',
  async (method, status, kind) => {
    answer = [status, ''];
    if (status === 0)
      jest.spyOn(global, 'fetch').mockRejectedValueOnce(new TypeError('Network request failed'));
    const failure = await apiClient('/x/', { method, addsRecord: method === 'POST' }).catch((one) => one);
    expect(failure).toMatchObject({ constructor: kind, status });
  },
);

test.each([
  ['never left a phone', [false], ApiError],
  ['lost its connection on the way', [true, false], AnswerLost],
  ['got one on the way', [false, true], AnswerLost],
])('a request that %s', async (_case, states, kind) => {
  const [tell] = jest.mocked(addNetworkStateListener).mock.calls[0] ?? [];
  const become = (isConnected = true) => tell?.({ isConnected });
  become(states[0]);
  jest.spyOn(global, 'fetch').mockImplementationOnce(async () => {
    become(states.at(-1));
    throw new TypeError('Network request failed');
  });
  const failure = await apiClient('/x/', { method: 'POST', addsRecord: true }).catch((one) => one);
  expect(failure).toMatchObject({ constructor: kind, status: 0 });
  become(true);
});

test('no answer at all is a failure of status 0', async () => {
  jest.replaceProperty(config, 'API_URL', 'http://localhost:1');
  await expect(apiClient('/x/')).rejects.toMatchObject(UNREACHABLE);
});
