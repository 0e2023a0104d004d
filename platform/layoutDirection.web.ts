import { deviceLanguage } from './locales';

const KEY = 'layout-direction';

// As on a phone, a direction holds from the start of the page on and outlives a reload.
document.documentElement.dir = forcedDirection() ?? (deviceLanguage() === 'ar' ? 'rtl' : 'ltr');

function forcedDirection(): string | null {
  try {
    return localStorage.getItem(KEY);
  } catch {
    // A browser may forbid storage; the app still starts.
    return null;
  }
}

/** The direction in which the running interface is laid out. */
export function isLayoutRTL(): boolean {
  return document.documentElement.dir === 'rtl';
}

/** Sets the direction of the next start, so reload the app after it. */
export function forceLayoutDirection(rtl: boolean): void {
  localStorage.setItem(KEY, rtl ? 'rtl' : 'ltr');
}

/** Tells the browser which language the page speaks, for screen readers and fonts. */
export function setDocumentLanguage(code: string): void {
  document.documentElement.lang = code;
}
