import { activeThemeFor } from './brands';
import type { Theme } from './buildTheme';
import { fontBrandState, fontLangState } from './fontViews';

/** The version moves whenever something that styles are made of has changed. */
export const themeState = { theme: activeThemeFor('light'), version: 0 };
fontBrandState.families = themeState.theme.fonts;

export function setActiveTheme(theme: Theme): void {
  if (theme === themeState.theme) return;
  themeState.theme = theme;
  fontBrandState.families = theme.fonts;
  themeState.version += 1;
}

/** "ar" when the interface is written right to left, else "en". */
export function setActiveLanguage(lang: string): void {
  if (lang === fontLangState.lang) return;
  fontLangState.lang = lang;
  themeState.version += 1;
}
