import { deviceLanguage } from './locales';

const KEY = 'layout-direction';

// As on a phone, a direction holds from the start of the page on and outlives a reload.
const stored = localStorage.getItem(KEY);
document.documentElement.dir = stored ?? (deviceLanguage() === 'ar' ? 'rtl' : 'ltr');

/** The direction in which the running interface is laid out. */
export function isLayoutRTL(): boolean {
  return document.documentElement.dir === 'rtl';
}

/** Sets the direction of the next start, so reload the app after it. */
export function forceLayoutDirection(rtl: boolean): void {
  localStorage.setItem(KEY, rtl ? 'rtl' : 'ltr');
}

/** Tells a browser's reader aloud and its fonts which language the page speaks; a phone knows. */
export function setDocumentLanguage(code: string): void {
  document.documentElement.lang = code;
}
