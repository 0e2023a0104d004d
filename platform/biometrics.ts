import * as LocalAuthentication from 'expo-local-authentication';

import { whenActive } from './appState';
import type { BiometricAnswer, BiometricMethod } from './biometrics.types';

export type { BiometricAnswer, BiometricMethod };

const names: Record<LocalAuthentication.AuthenticationType, BiometricMethod> = {
  [LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [LocalAuthentication.AuthenticationType.FINGERPRINT]: 'fingerprint',
  [LocalAuthentication.AuthenticationType.IRIS]: 'iris',
};

export function hasBiometricHardware(): Promise<boolean> {
  return LocalAuthentication.hasHardwareAsync();
}

export function hasEnrolledBiometrics(): Promise<boolean> {
  return LocalAuthentication.isEnrolledAsync();
}

export async function biometricMethods(): Promise<BiometricMethod[]> {
  const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
  return types.map((type) => names[type]);
}

/** Shows the system's prompt; the phone's passcode counts too. */
export async function checkBiometrics(message: string, cancelLabel: string): Promise<BiometricAnswer> {
  // Android shows none over another app, and would never answer.
  await whenActive();
  const answer = await LocalAuthentication.authenticateAsync({ promptMessage: message, cancelLabel });
  return answer.success ? answer : { success: false, code: answer.error };
}
