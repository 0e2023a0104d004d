import { authenticateAsync } from 'expo-local-authentication';
import { AppState } from 'react-native';

import { checkBiometrics } from './biometrics';

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: {},
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

test('who leaves before the prompt shows is asked on coming back', async () => {
  AppState.currentState = 'background';
  const answer = checkBiometrics('Unlock', 'Cancel');
  const report = jest.mocked(AppState.addEventListener).mock.lastCall?.[1];
  report?.('inactive');
  await new Promise(setImmediate);
  expect(authenticateAsync).not.toHaveBeenCalled();
  report?.('active');
  expect(await answer).toEqual({ success: true });
});
