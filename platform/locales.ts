import { getLocales } from 'expo-localization';

/** The language code that the device prefers, without region or script. */
export function deviceLanguage(): string | null {
  return getLocales()[0]?.languageCode ?? null;
}
