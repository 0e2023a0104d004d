import { getCountries, getCountryCallingCode } from 'libphonenumber-js/mobile';

import { flagOf } from '@/core/countries/flags';
import { REGION_NAMES } from '@/core/countries/regionNames';
import { comparable } from '@/core/words/searchText';

/** A region in which a phone number can be read. */
export interface PhoneCountry {
  code: string;
  name: string;
  dialCode: string;
  flag: string;
}

const { compare } = new Intl.Collator('en');

export const COUNTRIES: PhoneCountry[] = getCountries()
  .flatMap((code) => {
    const name = REGION_NAMES[code]?.[0];
    return name ? [{ code, name, dialCode: `+${getCountryCallingCode(code)}`, flag: flagOf(code) }] : [];
  })
  .sort((a, b) => compare(a.name, b.name));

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
