import { applyLanguage } from './applyLanguage';
import { settleDirection } from './direction';
import { loadStoredLanguage } from './storedLanguage';
import { isLanguage, translator } from './translator';

/**
 * Loads the texts of the stored language, else the device's, and sets
 * faces, request header and layout direction. False means that the app is restarting: draw nothing.
 * What depends on the language, such as its faces, may be loaded beside its texts.
 */
export async function startLanguage(loadBeside?: () => Promise<unknown>): Promise<boolean> {
  const stored = await loadStoredLanguage();
  const code = isLanguage(stored) ? stored : translator.language;
  if (await settleDirection(code)) return false;
  await Promise.all([applyLanguage(code), loadBeside?.()]);
  return true;
}
