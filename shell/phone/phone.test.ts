import { startClub } from '@/club-server/testing';
import * as config from '@/core/config';
import { setAuthToken } from '@/core/server/api';

import { getOtpPolicy, passwordRequiredFor } from './otpPolicy';
import { joinPhone, splitPhone } from './splitPhone';

test.each([
  ['+971501234567', '+971', '501234567'],
  [' 0100 123 ', '+20', '0100 123'],
  ['+1 202 555', '+1', ' 202 555'],
  ['+269 321 2345', '+20', '+269 321 2345'],
  ['+', '+20', ''],
])('%j is taken apart', (phone, dial, number) => {
  expect(splitPhone(phone)).toEqual({ dial, number });
});

test.each([
  ['+20', '100 000 0000', '+201000000000'],
  ['+20', '(0100) 000-0000', '+201000000000'],
  ['+20', '0020 0100 000 0000', '+201000000000'],
  ['+20', '00100 000 0000', '+201000000000'],
  ['+20', '201000000000', '+201000000000'],
  ['+20', '971501234567', '+971501234567'],
  ['+20', '+269 321 2346', '+2693212346'],
  ['+49', '49 1512 3456789', '+4915123456789'],
  ['+20', '02 2345 6789', '+20223456789'],
  ['+39', '06 6982 1234', '+390669821234'],
  ['+7', '8 495 123 45 67', '+74951234567'],
  ['+36', '06 1 234 5678', '+3612345678'],
  ['+91', '91234 56789', '+919123456789'],
  ['+20', '007', '+207'],
  ['+20', '0', ''],
  ['+20', '0100 123 4567 / 0111 222 3333', ''],
  ['+20', '100 123', '+20 100 123'],
  ['+966', ' 100 123', '+966100123'],
])('beside %s, %j is saved as %j', (dial, typed, saved) => {
  expect(joinPhone(dial, typed, '+20 100 123')).toBe(saved);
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
