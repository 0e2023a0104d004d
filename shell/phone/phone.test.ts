import { startClub } from '@/club-server/testing';
import { setAuthToken } from '@/core/api';
import * as config from '@/core/config';

import { getOtpPolicy, passwordRequiredFor } from './otpPolicy';
import { splitPhone } from './splitPhone';

test.each([
  ['+971501234567', '+971', '501234567'],
  [' 0100 123 ', '+20', '0100 123'],
  ['+1 202 555', '+1', ' 202 555'],
  ['+999123', '+20', '999123'],
  ['+', '+20', ''],
])('%j is taken apart', (phone, dial, number) => {
  expect(splitPhone(phone)).toEqual({ dial, number });
});

test('an account needs a password unless the club surely signs in with codes', async () => {
  const club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
  setAuthToken(club.tokenFor('admin'));
  const answers = [
    { otp_login_enabled: 'true', enforced_role_ids: [3, '7', 'x'] },
    { data: { otp_login_enabled: true }, message: '' },
  ];
  const read = [];
  for (const body of answers) {
    club.twist('GET *', { status: 200, body });
    read.push(await getOtpPolicy());
  }
  await club.close();
  expect(read[0]?.enforcedRoleIds).toEqual([3, 7]);
  expect([undefined, ...read].map(passwordRequiredFor)).toEqual([true, true, false]);
});
