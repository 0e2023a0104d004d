import { setApiLanguage } from '@/core/server/api';
import { setDocumentLanguage } from '@/platform/layoutDirection';
import { setActiveLanguage } from '@/theme/themeState';

import { isRTLLanguage, translator } from './translator';
import type { Language } from './translator';

/** Faces and the server's answers change at once, texts as soon as they are loaded: then the result resolves. */
export function applyLanguage(code: Language): Promise<void> {
  setActiveLanguage(isRTLLanguage(code) ? 'ar' : 'en');
  setApiLanguage(code);
  setDocumentLanguage(code);
  return translator.changeLanguage(code);
}
