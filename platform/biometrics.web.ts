import type { BiometricAnswer, BiometricMethod } from './biometrics.types';

export type { BiometricAnswer, BiometricMethod };

// A page can't ask for a face or a finger without a server that plays along.

export async function hasBiometricHardware(): Promise<boolean> {
  return false;
}

export async function hasEnrolledBiometrics(): Promise<boolean> {
  return false;
}

export async function biometricMethods(): Promise<BiometricMethod[]> {
  return [];
}

export async function checkBiometrics(_message: string, _cancelLabel: string): Promise<BiometricAnswer> {
  return { success: false, code: 'not_available' };
}
