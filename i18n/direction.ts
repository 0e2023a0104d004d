import { deleteDocument, readDocument, writeDocument } from '@/platform/documents';
import { forceLayoutDirection, isLayoutRTL } from '@/platform/layoutDirection';
import { reloadApp } from '@/platform/updates';

import { isRTLLanguage } from './translator';
import type { Language } from './translator';

const TRIED = 'app-direction-tried';
const directionOf = (code: Language) => (isRTLLanguage(code) ? 'rtl' : 'ltr');

export const fitsLayout = (code: Language) => isLayoutRTL() === isRTLLanguage(code);

/** Starts the app again in the language's direction. False when that can't be done. */
export async function restartInDirectionOf(code: Language): Promise<boolean> {
  try {
    forceLayoutDirection(isRTLLanguage(code));
    // Without this note a device that never turns would restart for ever.
    await writeDocument(TRIED, directionOf(code));
    await reloadApp();
    return true;
  } catch {
    return false;
  }
}

/** Brings the layout into the start language's direction, with one restart at most. True while the app restarts. */
export async function settleDirection(code: Language): Promise<boolean> {
  if (fitsLayout(code)) {
    await deleteDocument(TRIED).catch(() => {});
    return false;
  }
  const tried = await readDocument(TRIED).catch(() => null);
  return tried !== directionOf(code) && restartInDirectionOf(code);
}
