import { startLanguage } from '@/i18n/startLanguage';
import { saveStoredLanguage } from '@/i18n/storedLanguage';
import { loadAppFonts } from '@/shell/root/loadAppFonts';
import { loadStoredAppearance, saveStoredAppearance } from '@/theme/storedAppearance';

/** In a browser the address may say it: `?lang=ar&theme=dark`. */
async function takeFromAddress() {
  const wishes = new URLSearchParams(globalThis.location?.search);
  const language = wishes.get('lang');
  const appearance = wishes.get('theme');
  if (language) await saveStoredLanguage(language);
  if (appearance) await saveStoredAppearance(appearance === 'dark' ? 'dark' : 'light');
}

/** The appearance to begin with, or null while the app starts again in the other direction. */
export async function start() {
  await takeFromAddress();
  if (!(await startLanguage(loadAppFonts))) return null;
  return (await loadStoredAppearance()) ?? 'light';
}
