import '@/i18n/testing';

import { accountOf, sampleCode, startClub } from '@/club-server/testing';
import type { TestClub } from '@/club-server/testing';

import * as config from '../config';
import { buildLoginPayload } from './loginPayload';
import { fetchProfile, normalizeAllowedFeatures, sendOtp, verifyOtp } from './calls';

let club: TestClub;
beforeAll(async () => {
  club = await startClub();
});
afterAll(() => club.close());

test('a code opens a session, whose profile is read with its own token', async () => {
  jest.replaceProperty(config, 'API_URL', club.url);
  const { id, mobile } = accountOf('unverified');
  await sendOtp({ mobile });
  const { access } = await verifyOtp({ mobile, otp: sampleCode });
  await expect(fetchProfile(String(access))).resolves.toMatchObject({ id });

  club.twist('*', { status: 200, body: { data: { access: 'inner' }, message: '' }, times: 1 });
  await expect(verifyOtp({})).resolves.toEqual({ access: 'inner' });
  for (const body of ['', { data: {}, message: '' }]) {
    club.twist('*', { status: 200, body, times: 1 });
    await expect(fetchProfile('x')).rejects.toThrow('empty answer');
  }
});

test('permissions are tidied, not renamed', () => {
  expect(normalizeAllowedFeatures({ allowed_features: [' News ', '', 4, 'news', 'News'] })).toEqual([
    'News',
    'news',
  ]);
  expect(normalizeAllowedFeatures('News')).toEqual([]);
});

test('a number goes out in its international form when it is one', () => {
  expect(buildLoginPayload(' 010 0000 0002 ', ' pw ')).toEqual({ mobile: '+201000000002', password: ' pw ' });
  expect(buildLoginPayload(' 12 ', 'pw')).toEqual({ mobile: '12', password: 'pw' });
  expect(buildLoginPayload(' a@club.example ', 'pw', 'email')).toEqual({
    email: 'a@club.example',
    password: 'pw',
  });
});
