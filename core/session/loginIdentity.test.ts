import { COUNTRIES, countryCode } from '@/core/countries/dialCountries';
import { searchCountries } from '@/core/countries/phoneCountries';
import { getCountry, splitNumber, validatePhone } from '@/core/countries/phoneNumbers';
import { detectIdentifierKind, validateLoginIdentity } from '@/core/session/loginIdentity';

test.each([
  ['  ', 'empty'],
  ['أحمد ٠١', 'phone'],
  ['010 0123 4567', 'phone'],
  ['010x', 'email'],
])('%j looks like %s', (text, kind) => {
  expect(detectIdentifierKind(text)).toBe(kind);
});

test.each([
  ['email', ' coach@club.com ', null],
  ['email', '01001234567', 'auth.validation.switchToPhone'],
  ['email', 'coach@club', 'auth.validation.invalidEmail'],
  ['email', 'coach @club.com', 'auth.validation.invalidEmail'],
  ['phone', 'coach@club.com', 'auth.validation.switchToEmail'],
  ['phone', '0100123', 'auth.validation.invalidMobile'],
] as const)('as %s, %j gives %s', (kind, text, errorKey) => {
  expect(validateLoginIdentity(text, kind)).toEqual({ valid: errorKey === null, errorKey, e164: null });
});

test('an empty field is no mistake yet', () => {
  expect(validateLoginIdentity(' ', 'phone')).toEqual({ valid: false, errorKey: null, e164: null });
});

test.each([
  ['010 0123 4567', 'EG', '+201001234567'],
  ['+44 7911 123456', 'EG', '+447911123456'],
  ['(212) 555-0123', 'US', '+12125550123'],
  // A landline and a free number receive no text message.
  ['02 2345 6789', 'EG', null],
  ['0800 123 4567', 'GB', null],
])('the number %s in %s is %s', (text, region, e164) => {
  expect(validatePhone(text, region).e164).toBe(e164);
});

test.each([
  ['+201001234567', { region: 'EG', number: '1001234567' }],
  ['+447400123456', { region: 'GB', number: '7400123456' }],
  ['coach@club.com', { region: 'EG', number: 'coach@club.com' }],
])('%s fills the two parts of a phone field', (text, parts) => {
  expect(splitNumber(text)).toEqual(parts);
});

test('an unknown region has the row of the usual one', () => {
  expect(getCountry('XX')).toEqual({ code: 'EG', name: 'Egypt', dialCode: '+20', flag: '🇪🇬' });
});

test('regions are found by name, code and dialling code', () => {
  const found = (query: string) => searchCountries(query).map(({ code }) => code);
  expect(found(' EG ')).toEqual(['BA', 'EG', 'ME', 'SN']);
  expect(found('+44')).toContain('GB');
  expect(found('+')).toHaveLength(0);
});

test('the dialling code, the flag and the code of each country belong together', () => {
  const wrong = COUNTRIES.filter(({ name, dial, flag }) => {
    const region = getCountry(countryCode(name));
    return region.dialCode !== dial || region.flag !== flag;
  });
  expect(wrong).toEqual([]);
});

test('a nationality leaves the forms as a code', () => {
  expect(countryCode(' egypt ')).toBe('EG');
  expect(countryCode('Atlantis')).toBe('');
});
