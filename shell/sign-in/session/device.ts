import Constants from 'expo-constants';
import { getRandomBytes } from 'expo-crypto';

import { deleteSecret, getSecret, setSecret } from '@/platform/secureStore';

/** What the server is told about this device, so that it can be trusted the next time. */
export interface DeviceIdentity {
  /** 32 hexadecimal digits. */
  fingerprint: string;
  label: string;
  platform: 'android';
}

const FINGERPRINT = 'maltrevo.device.fingerprint';
const TRUSTED_TOKEN = 'maltrevo.device.trustedToken';

// None of this may stop a sign-in: without its store the device is simply asked for a code again.
const read = (key: string) => getSecret(key).catch(() => null);
const ignoreFailure = () => undefined;

let identity: Promise<DeviceIdentity> | undefined;

export function getDeviceIdentity(): Promise<DeviceIdentity> {
  return (identity ??= identifyDevice());
}

async function identifyDevice(): Promise<DeviceIdentity> {
  const stored = await read(FINGERPRINT);
  const fingerprint = stored || mintFingerprint();
  if (!stored) await setSecret(FINGERPRINT, fingerprint).catch(ignoreFailure);
  return { fingerprint, label: Constants.deviceName?.trim() || 'Android device', platform: 'android' };
}

function mintFingerprint(): string {
  return Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

export function loadTrustedDeviceToken(): Promise<string | null> {
  return read(TRUSTED_TOKEN);
}

export async function saveTrustedDeviceToken(token: string | null): Promise<void> {
  await (token ? setSecret(TRUSTED_TOKEN, token) : deleteSecret(TRUSTED_TOKEN)).catch(ignoreFailure);
}

/** Fails when the token stays: then the device is still trusted. */
export function forgetTrustedDevice(): Promise<void> {
  return deleteSecret(TRUSTED_TOKEN);
}
