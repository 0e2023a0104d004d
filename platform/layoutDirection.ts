import { I18nManager } from 'react-native';

/** The direction in which the running interface is laid out. */
export function isLayoutRTL(): boolean {
  return I18nManager.isRTL;
}

/** Sets the direction of the next start, so reload the app after it. */
export function forceLayoutDirection(rtl: boolean): void {
  I18nManager.allowRTL(rtl);
  I18nManager.forceRTL(rtl);
}

/** Tells a browser which language the page speaks, for screen readers and fonts. A phone needs no telling. */
export function setDocumentLanguage(_code: string): void {}
