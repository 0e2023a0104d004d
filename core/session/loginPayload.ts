import { DEFAULT_COUNTRY, validatePhone } from '@/core/countries/phoneNumbers';

/** Apart from the session's other calls, so that the phone tables load with the sign-in screens only. */
export function buildLoginPayload(
  identifier: string,
  password: string,
  kind: 'email' | 'phone' = 'phone',
  region: string = DEFAULT_COUNTRY,
): Record<string, string> {
  const typed = identifier.trim();
  if (kind === 'email') return { email: typed, password };
  return { mobile: validatePhone(typed, region).e164 ?? typed, password };
}
