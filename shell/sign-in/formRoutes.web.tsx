import { lazy } from 'react';

import type * as screens from './formScreens';

/**
 * One piece of script for all three. As routes that load apart they would share the phone tables, and what routes
 * share is loaded at the start, before the landing screen.
 */
function loadScreen(name: keyof typeof screens) {
  const Screen = lazy(async () => ({ default: (await import('./formScreens'))[name] }));
  return function FormScreen() {
    return <Screen />;
  };
}

export const AccountActivationScreen = loadScreen('AccountActivationScreen');
export const ForgotPasswordScreen = loadScreen('ForgotPasswordScreen');
export const LoginScreen = loadScreen('LoginScreen');
