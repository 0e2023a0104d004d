import { getCountries, getCountryCallingCode, parsePhoneNumberFromString } from 'libphonenumber-js/mobile';
import type { CountryCode } from 'libphonenumber-js/mobile';

import { flagOf } from '@/core/countries/flags';
import { REGION_NAMES } from '@/core/countries/regionNames';
import { isPhoneNumber, typedDigits } from '@/core/words/digits';
import { comparable } from '@/core/words/searchText';

// The number rules weigh about 100 KB: what the first screen needs must not import this module.

/** A region in which a phone number can be read. */
export interface PhoneCountry {
  code: string;
  name: string;
  dialCode: string;
  flag: string;
}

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

const { compare } = new Intl.Collator('en');

export const COUNTRIES: PhoneCountry[] = getCountries()
  .flatMap((code) => {
    const name = REGION_NAMES[code]?.[0];
    return name ? [{ code, name, dialCode: `+${getCountryCallingCode(code)}`, flag: flagOf(code) }] : [];
  })
  .sort((a, b) => compare(a.name, b.name));

const BY_CODE = new Map(COUNTRIES.map((country) => [country.code, country]));

/** The row of a region; an unknown code gets the default region's. */
export function getCountry(code: string): PhoneCountry {
  const country = BY_CODE.get(code) ?? BY_CODE.get(DEFAULT_COUNTRY);
  if (!country) throw new Error('The default region is missing from the phone table.');
  return country;
}

/** Matches names, codes and, when the query has digits, dialling codes. */
export function searchCountries(query: string): PhoneCountry[] {
  const text = comparable(query).trim();
  const digits = text.replace(/\D/g, '');
  return COUNTRIES.filter(
    ({ name, code, dialCode }) =>
      comparable(name).includes(text) ||
      code.toLowerCase().includes(text) ||
      (digits !== '' && dialCode.includes(digits)),
  );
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
  const read = parsePhoneNumberFromString(text, DEFAULT_COUNTRY);
  return read?.country
    ? { region: read.country, number: read.nationalNumber }
    : { region: DEFAULT_COUNTRY, number: text };
}
