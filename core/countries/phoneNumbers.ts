import { parsePhoneNumberFromString, validatePhoneNumberLength } from 'libphonenumber-js/mobile';
import type { CountryCode } from 'libphonenumber-js/mobile';

import { isPhoneNumber, westernDigits } from '@/core/words/digits';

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
 * of another country. Empty for what is no number: a dial code alone reaches nobody, nor do two numbers in one field.
 */
export function internationalNumber(dial: string, text: string): string {
  const digits = westernDigits(text).replace(/\D/g, '');
  if (!/[1-9]/.test(digits)) return '';
  const number = readNumber(dial, digits, /^\D*\+/.test(text));
  return isPhoneNumber(number) ? number : '';
}

/** Why a whole number can't be one of its country, landlines too; undefined for one that may be. */
export const numberFault = (number: string) => validatePhoneNumberLength(number);

/** The rules for mobile numbers know no landlines, but what a country dials before both. */
function readNumber(dial: string, digits: string, hasPlus: boolean): string {
  // Two zeros are those of a call abroad, or a slip.
  const hasZeros = /^00\d{8}/.test(digits);
  const whole = `+${digits.replace(/^00/, '')}`;
  const abroad = parsePhoneNumberFromString(whole);
  const here = parsePhoneNumberFromString(digits.replace(/^00+/, ''), { defaultCallingCode: dial.slice(1) });
  const withoutLast = parsePhoneNumberFromString(digits.slice(0, -1), { defaultCallingCode: dial.slice(1) });
  // An Egyptian number with a digit too many may be one of America.
  const fitsHere = whole.startsWith(dial) ? here?.isValid() : here?.isPossible() || withoutLast?.isValid();
  const isWhole = abroad?.isValid() ? hasZeros || !fitsHere : hasZeros && !here?.isValid();
  if (hasPlus || isWhole) return abroad?.number ?? whole;
  return here?.isPossible() ? here.number : dial + digits.replace(/^0+/, '');
}

/** A whole number for a field that holds its region and the rest by themselves. What can't be read stays as it is. */
export function splitNumber(text: string): { region: string; number: string } {
  const read = text ? parsePhoneNumberFromString(text, DEFAULT_COUNTRY) : undefined;
  return read?.country
    ? { region: read.country, number: read.nationalNumber }
    : { region: DEFAULT_COUNTRY, number: text };
}
