import { COUNTRIES, DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { internationalNumber } from '@/core/countries/phoneNumbers';
import { isPhoneBegun } from '@/core/words/digits';

/** Takes a stored phone number apart for a field that holds its dialling code and its number by themselves. */
export function splitPhone(phone: string): { dial: string; number: string } {
  const typed = phone.trim();
  const codes = COUNTRIES.map(({ dial }) => dial).filter((dial) => typed.startsWith(dial));
  // The longest one, should a country's code ever begin with another's.
  const dial = codes.sort((a, b) => b.length - a.length)[0];
  if (dial) return { dial, number: typed.slice(dial.length) };
  // Without its plus the number of any other country would become one of this.
  return { dial: DEFAULT_DIAL_CODE, number: typed === '+' ? '' : typed };
}

/**
 * Puts it together again; empty for what is no phone number. One that nobody has touched stays as it is stored, however
 * it was written.
 */
export function joinPhone(dial: string, number: string, stored = ''): string {
  const before = splitPhone(stored);
  const untouched = stored !== '' && before.dial === dial && before.number.trim() === number.trim();
  return untouched ? stored : internationalNumber(dial, number);
}

/** Whether a number that may be missing isn't, but is no phone number. */
export const isWrongPhone = (dial: string, number: string, stored?: string): boolean =>
  !isPhoneBegun(number) && joinPhone(dial, number, stored) === '';
