import '@/i18n/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Keyboard, Text } from 'react-native';

import { AppLockProvider } from '@/core/lock/appLock';
import { currentLock } from '@/core/lock/liveLock';
import { currentSession } from '@/core/session/liveSession';
import { AuthProvider } from '@/core/session/authStore';
import { checkBiometrics } from '@/platform/biometrics';
import { usePendingUpdate } from '@/platform/updates';
import { ThemeProvider, useThemeStore } from '@/theme/appearance';
import { useThemeTransition } from '@/theme/themeTransition';
import { BrandedAlertHost } from '@/ui/alerts/BrandedAlertHost';
import { ModalLayer } from '@/ui/base/ModalLayer';

import { AppLockGate } from './AppLockGate';
import { ThemeTransitionOverlay } from './ThemeTransitionOverlay';
import useOtaUpdate from './useOtaUpdate';

jest.mock('@/platform/biometrics', () => ({
  hasBiometricHardware: async () => true,
  hasEnrolledBiometrics: async () => true,
  biometricMethods: async () => ['face'],
  checkBiometrics: jest.fn(),
}));
jest.mock('@/platform/updates', () => ({ usePendingUpdate: jest.fn(() => false), reloadApp: jest.fn() }));

beforeEach(() => jest.useFakeTimers());

test('only a passed check opens the lock', async () => {
  const announced = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const keyboardCloses = jest.spyOn(Keyboard, 'dismiss');
  const check = jest.mocked(checkBiometrics).mockResolvedValue({ success: false, code: 'user_cancel' });
  render(
    <AuthProvider initialToken="token" initialUser={{ full_name: 'Omar Farouk' }}>
      <AppLockProvider initialEnabled>
        <AppLockGate />
      </AppLockProvider>
    </AuthProvider>,
  );
  await act(async () => undefined);
  expect(screen.getByText('Welcome back, Omar')).toBeOnTheScreen();
  // It would lie over the lock's buttons.
  expect(keyboardCloses).toHaveBeenCalled();
  // It has asked by itself, once; who cancels is told nothing.
  expect(check).toHaveBeenCalledTimes(1);
  expect(announced).not.toHaveBeenCalled();

  const tryAgain = async (code?: string) => {
    check.mockResolvedValue(code ? { success: false, code } : { success: true });
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Unlock with face unlock' })));
  };
  for (const [code, text] of [
    ['unknown', /^Face unlock didn’t match/],
    ['lockout', /^Too many attempts. Face unlock is locked/],
  ] as const) {
    await tryAgain(code);
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(announced).toHaveBeenLastCalledWith(expect.stringMatching(text), expect.anything());
  }
  await tryAgain();
  expect(screen.queryByText('Welcome back, Omar')).toBeNull();

  // Without biometrics there is one way on, and it leads out.
  check.mockResolvedValue({ success: false, code: 'not_enrolled' });
  await act(async () => currentLock().lock());
  expect(screen.getByText(/Sign in with your password/)).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  expect(currentSession().isAuthenticated).toBe(false);
});

test('what opens while the app is locked waits for its owner, and what was open stays', async () => {
  jest.mocked(checkBiometrics).mockResolvedValue({ success: false, code: 'user_cancel' });
  currentSession().signIn('token');
  const app = (arrived: boolean) => (
    <AppLockProvider>
      <ModalLayer visible onClose={() => undefined}>
        <Text>half a form</Text>
      </ModalLayer>
      <ModalLayer visible={arrived} onClose={() => undefined}>
        <Text>medical paper</Text>
      </ModalLayer>
    </AppLockProvider>
  );
  render(app(false));
  await act(async () => currentLock().lock());
  screen.rerender(app(true));
  expect(screen.queryByText('medical paper')).toBeNull();
  expect(screen.getByText('half a form')).toBeOnTheScreen();
  jest.mocked(checkBiometrics).mockResolvedValue({ success: true });
  await act(() => currentLock().unlock());
  expect(screen.getByText('medical paper')).toBeOnTheScreen();
});

test('the next appearance arrives, and nothing stays in its way', () => {
  const Appearance = () => {
    const { appearance, toggle } = useThemeStore();
    const covered = useThemeTransition() !== null;
    return (
      <Text onPress={() => toggle({ x: 300, y: 40 })}>{`${appearance}${covered ? ', covered' : ''}`}</Text>
    );
  };
  render(
    <ThemeProvider>
      <Appearance />
      <ThemeTransitionOverlay />
    </ThemeProvider>,
  );
  fireEvent.press(screen.getByText('light'));
  expect(screen.getByText('light, covered')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(260));
  expect(screen.getByText('dark, covered')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(34));
  act(() => jest.advanceTimersByTime(190));
  expect(screen.getByText('dark')).toBeOnTheScreen();
});

test('an update is offered once, and not before the app is open', () => {
  jest.mocked(usePendingUpdate).mockReturnValue(true);
  const Navigator = ({ locked }: { locked: boolean }) => {
    useOtaUpdate(locked);
    return <BrandedAlertHost />;
  };
  render(<Navigator locked />);
  expect(screen.queryByText('Update ready')).toBeNull();
  screen.rerender(<Navigator locked={false} />);
  fireEvent.press(screen.getByRole('button', { name: 'Later' }));
  screen.rerender(<Navigator locked />);
  screen.rerender(<Navigator locked={false} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Update ready')).toBeNull();
});
