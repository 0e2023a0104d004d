import { parsePhoneNumberFromString } from 'libphonenumber-js/mobile';
import type { CountryCode } from 'libphonenumber-js/mobile';

import { isPhoneNumber, typedDigits } from '@/core/words/digits';

import { DEFAULT_DIAL_CODE } from './dialCountries';
import { flagOf } from './flags';
import { COUNTRIES } from './phoneCountries';
import type { PhoneCountry } from './phoneCountries';

// The number rules weigh about 100 KB: what the first screen needs must not import this module.

export interface IdentityCheck {
  valid: boolean;
  /** What to tell the user; null also for an empty field, which is no mistake yet. */
  errorKey: IdentityErrorKey | null;
  e164: string | null;
}

export type IdentityErrorKey =
  | 'auth.validation.invalidEmail'
  | 'auth.validation.invalidMobile'
  | 'auth.validation.switchToEmail'
  | 'auth.validation.switchToPhone';

export const DEFAULT_COUNTRY = 'EG';

/** Known without the table, which takes a while to make: the sign-in form shows no other at first. */
const DEFAULT_ROW: PhoneCountry = {
  code: DEFAULT_COUNTRY,
  name: 'Egypt',
  dialCode: DEFAULT_DIAL_CODE,
  flag: flagOf(DEFAULT_COUNTRY),
};

/** The row of a region; an unknown code gets the default region's. */
export function getCountry(code: string): PhoneCountry {
  const other = code !== DEFAULT_COUNTRY && COUNTRIES.find((country) => country.code === code);
  return other || DEFAULT_ROW;
}

/** Accepts numbers that can receive a text message. The library's rules for mobile numbers know no others. */
export function validatePhone(text: string, region: string = DEFAULT_COUNTRY): IdentityCheck {
  if (text.trim() === '') return { valid: false, errorKey: null, e164: null };
  const number = parsePhoneNumberFromString(text.trim(), region as CountryCode);
  if (!number?.isValid()) return { valid: false, errorKey: 'auth.validation.invalidMobile', e164: null };
  return { valid: true, errorKey: null, e164: number.number };
}

/**
 * A typed number and the dial code beside it, as sign-in will send them. Many write the country's code once more, or that
 * of another country. Empty without a number: a dial code alone reaches nobody.
 */
export function internationalNumber(dial: string, text: string): string {
  if (!isPhoneNumber(text)) return '';
  const digits = typedDigits(text, 20);
  if (/^\D*\+/.test(text)) return `+${digits}`;
  // The two zeros of a call abroad.
  if (/^00\d{8}/.test(digits)) return `+${digits.slice(2)}`;
  const here = parsePhoneNumberFromString(digits, { defaultCallingCode: dial.slice(1) });
  if (here?.isValid()) return here.number;
  const abroad = here?.isPossible() ? null : validatePhone(`+${digits}`).e164;
  return abroad ?? dial + digits.replace(/^0+/, '');
}

/** A whole number for a field that holds its region and the rest by themselves. What can't be read stays as it is. */
export function splitNumber(text: string): { region: string; number: string } {
  const read = text ? parsePhoneNumberFromString(text, DEFAULT_COUNTRY) : undefined;
  return read?.country
    ? { region: read.country, number: read.nationalNumber }
    : { region: DEFAULT_COUNTRY, number: text };
}
