import { COUNTRY_NAMES, countryCode } from '@/core/countries/dialCountries';
import { REGION_NAMES } from '@/core/countries/regionNames';
import { translator } from '@/i18n/translator';

const ARABIC = new Map([
  ...Object.values(REGION_NAMES),
  ...COUNTRY_NAMES.map((name) => [name, REGION_NAMES[countryCode(name)]?.[1] ?? name] as const),
]);

/** A country's name in the interface's language: the tables and the server have it in English. */
export function countryName(english: string): string {
  return (translator.language === 'ar' && ARABIC.get(english)) || english;
}

/** Rows of a country table with the names that the interface shows, in their order. */
export function namedCountries<Country extends { name: string }>(countries: readonly Country[]): Country[] {
  const { compare } = new Intl.Collator(translator.language);
  return countries
    .map((country) => ({ ...country, name: countryName(country.name) }))
    .sort((a, b) => compare(a.name, b.name));
}

/** What pickers of a country or a nationality offer; the server knows each by its English name, the id. */
export const countryOptions = (names: readonly string[] = COUNTRY_NAMES) =>
  namedCountries(names.map((name) => ({ id: name, name })));
