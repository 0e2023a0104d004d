/*
 * Checks country names in both interface languages. The names are looked up at each call, so
 * changing the translator's language within a test takes effect at once.
 */
import '@/i18n/testing';

import { countryName, countryOptions, namedCountries } from '@/core/countries/countryNames';
import { COUNTRY_NAMES } from '@/core/countries/dialCountries';
import { COUNTRIES } from '@/core/countries/phoneCountries';
import { translator } from '@/i18n/translator';

test('English keeps the names and order of the table', () => {
  expect(countryOptions().map(({ name }) => name)).toEqual(COUNTRY_NAMES);
});

test('in Arabic every country has a name of its own, and the server still gets the English one', async () => {
  await translator.changeLanguage('ar');
  expect(countryOptions()).toContainEqual({ id: 'Egypt', name: 'مصر' });
  for (const countries of [countryOptions(), namedCountries(COUNTRIES)]) {
    const names = countries.map(({ name }) => name);
    // A Latin letter would betray a name that fell back to English for want of an Arabic one.
    expect(names.filter((name) => /[a-z]/i.test(name))).toEqual([]);
    expect(new Set(names).size).toBe(names.length);
  }
  // A record may hold a code, or what somebody once typed.
  expect(countryName('EG')).toBe('EG');
  // The translator is shared, so English is put back for whatever runs next.
  await translator.changeLanguage('en');
});
