import { applyLanguage } from './applyLanguage';
import { settleDirection } from './direction';
import { loadStoredLanguage } from './storedLanguage';
import { isLanguage, translator } from './translator';

/**
 * To be awaited before the first screen: loads the texts of the stored language, else the device's, and sets
 * faces, request header and layout direction. False means that the app is restarting: draw nothing.
 */
export async function startLanguage(): Promise<boolean> {
  const stored = await loadStoredLanguage();
  const code = isLanguage(stored) ? stored : translator.language;
  if (await settleDirection(code)) return false;
  await translator.load(code);
  applyLanguage(code);
  return true;
}
