import { lazy } from 'react';

// One piece of script for all three. As routes that load apart they would share the phone tables, and what routes
// share is loaded at the start, before the landing screen.
const load = () => import('./formScreens');

export const AccountActivationScreen = lazy(async () => ({
  default: (await load()).AccountActivationScreen,
}));
export const ForgotPasswordScreen = lazy(async () => ({ default: (await load()).ForgotPasswordScreen }));
export const LoginScreen = lazy(async () => ({ default: (await load()).LoginScreen }));
