import {
  biometricMethods,
  checkBiometrics,
  hasBiometricHardware,
  hasEnrolledBiometrics,
} from '@/platform/biometrics';
import type { BiometricMethod } from '@/platform/biometrics';

export type BiometricKind = BiometricMethod | 'none';
export type BiometricResult = 'success' | 'cancelled' | 'lockout' | 'unavailable' | 'failed';

export interface BiometricSupport {
  /** Something is enrolled that the device can check. */
  usable: boolean;
  hardware: boolean;
  enrolled: boolean;
  kind: BiometricKind;
}

const NO_SUPPORT: BiometricSupport = { usable: false, hardware: false, enrolled: false, kind: 'none' };

const PREFERRED: BiometricMethod[] = ['face', 'fingerprint', 'iris'];

const RESULTS: Record<string, BiometricResult> = {
  user_cancel: 'cancelled',
  app_cancel: 'cancelled',
  system_cancel: 'cancelled',
  user_fallback: 'cancelled',
  lockout: 'lockout',
  not_enrolled: 'unavailable',
  not_available: 'unavailable',
  passcode_not_set: 'unavailable',
};

export async function getBiometricSupport(): Promise<BiometricSupport> {
  try {
    if (!(await hasBiometricHardware())) return NO_SUPPORT;
    const [enrolled, methods] = await Promise.all([hasEnrolledBiometrics(), biometricMethods()]);
    const kind = PREFERRED.find((method) => methods.includes(method)) ?? 'none';
    return { usable: enrolled && kind !== 'none', hardware: true, enrolled, kind };
  } catch {
    return NO_SUPPORT;
  }
}

export async function promptBiometric(message: string, cancelLabel: string): Promise<BiometricResult> {
  try {
    const answer = await checkBiometrics(message, cancelLabel);
    return answer.success ? 'success' : (RESULTS[answer.code] ?? 'failed');
  } catch {
    return 'failed';
  }
}

export function biometricNameKey(kind: BiometricKind) {
  return `auth.biometric.name.${kind === 'none' ? 'generic' : kind}` as const;
}
