/** The language code that the device prefers, without region or script. */
export function deviceLanguage(): string | null {
  return navigator.language.split('-')[0]?.toLowerCase() || null;
}
