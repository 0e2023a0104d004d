import { COUNTRIES, DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { internationalNumber } from '@/core/countries/phoneNumbers';

/** Takes a stored phone number apart for a field that holds its dialling code and its number by themselves. */
export function splitPhone(phone: string): { dial: string; number: string } {
  const typed = phone.trim();
  if (!typed.startsWith('+')) return { dial: DEFAULT_DIAL_CODE, number: typed };
  const codes = COUNTRIES.map(({ dial }) => dial).filter((dial) => typed.startsWith(dial));
  // The longest one, should a country's code ever begin with another's.
  const dial = codes.sort((a, b) => b.length - a.length)[0];
  return dial
    ? { dial, number: typed.slice(dial.length) }
    : { dial: DEFAULT_DIAL_CODE, number: typed.slice(1) };
}

/** Puts it together again. A number that nobody has touched stays as it is stored, however it was written. */
export function joinPhone(dial: string, number: string, stored = ''): string {
  const before = splitPhone(stored);
  const untouched = stored !== '' && before.dial === dial && before.number.trim() === number.trim();
  return untouched ? stored : internationalNumber(dial, number);
}
