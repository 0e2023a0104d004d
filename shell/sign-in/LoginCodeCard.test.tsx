import '@/i18n/testing';

import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { accountOf, startClub } from '@/club-server/testing';
import type { TestClub } from '@/club-server/testing';
import * as config from '@/core/config';
import { queryClient } from '@/core/server/queryClient';

import { LoginCodeCard } from './LoginCodeCard';
import { getDeviceIdentity } from './session/device';
import { loginWithOtp } from './session/calls';
import type { OtpChallenge } from './session/records';

jest.mock('expo-router', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});
jest.mock('@/platform/push', () => ({ connectPush: () => null }));

let club: TestClub;
beforeAll(async () => {
  club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
});
afterAll(() => {
  queryClient.clear();
  return club.close();
});

async function open(changes: Partial<OtpChallenge> = {}) {
  const payload = { mobile: accountOf('physiotherapist').mobile, password: 'Club1234' };
  const result = await loginWithOtp(payload, await getDeviceIdentity(), null);
  if (result.kind !== 'challenge') throw new Error('The club asks for no code.');
  const { challenge: first } = result;

  function Card() {
    const [challenge, setChallenge] = useState({ ...first, ...changes });
    const [trusted, setTrusted] = useState(true);
    return (
      <LoginCodeCard
        challenge={challenge}
        trusted={trusted}
        onTrust={setTrusted}
        onChallenge={setChallenge}
        onStartOver={() => {}}
      />
    );
  }
  render(
    <QueryClientProvider client={queryClient}>
      <Card />
    </QueryClientProvider>,
  );
}

const trustSent = async () => {
  fireEvent.changeText(screen.getByLabelText('Verification code', { hidden: true }), '000000');
  await screen.findByText(/^That code isn't right/);
  return club.requests.at(-1)?.body.trust_device;
};

test('a device is trusted only when its user was asked and agreed', async () => {
  await open();
  await expect(trustSent()).resolves.toBe(true);
  fireEvent.press(screen.getByRole('checkbox'));
  await expect(trustSent()).resolves.toBe(false);
  screen.unmount();

  await open({ trustDeviceDays: 0 });
  expect(screen.queryByRole('checkbox')).toBeNull();
  await expect(trustSent()).resolves.toBe(false);
});

test('a failed change of channel shows in the card, a successful one starts it anew', async () => {
  await open();
  const resend = 'POST /user-generals/login-otp/resend/';
  club.twist(resend, { status: 500, body: { message: 'No text messages today.' }, times: 1 });
  const other = screen.getByRole('button', { name: 'text message' });
  fireEvent.press(other);
  await screen.findByText('No text messages today.');

  fireEvent.press(other);
  await screen.findByText(/^Code sent by text to/);
  await waitFor(() => expect(screen.queryByText('No text messages today.')).toBeNull());
});
