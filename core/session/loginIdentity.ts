import { DEFAULT_COUNTRY, validatePhone } from '@/core/countries/phoneNumbers';
import type { IdentityCheck, IdentityErrorKey } from '@/core/countries/phoneNumbers';
import { isEmail } from '@/core/words/email';

export type IdentifierKind = 'empty' | 'email' | 'phone';

/** What somebody seems to be typing in the field that takes an e-mail address or a mobile number. */
export function detectIdentifierKind(text: string): IdentifierKind {
  if (text.trim() === '') return 'empty';
  return /[@a-z]/i.test(text) ? 'email' : 'phone';
}

/** Checks the identifier while the sign-in form is set to `kind`. */
export function validateLoginIdentity(
  text: string,
  kind: 'email' | 'phone',
  region: string = DEFAULT_COUNTRY,
): IdentityCheck {
  const typed = detectIdentifierKind(text);
  if (typed === 'empty') return refused(null);
  if (kind === 'phone') {
    return typed === 'email' ? refused('auth.validation.switchToEmail') : validatePhone(text, region);
  }
  if (isEmail(text)) return { valid: true, errorKey: null, e164: null };
  return refused(typed === 'phone' ? 'auth.validation.switchToPhone' : 'auth.validation.invalidEmail');
}

function refused(errorKey: IdentityErrorKey | null): IdentityCheck {
  return { valid: false, errorKey, e164: null };
}
