import { setApiLanguage } from '@/core/api';
import { setDocumentLanguage } from '@/platform/layoutDirection';
import { setActiveLanguage } from '@/theme/themeState';

import { isRTLLanguage, translator } from './translator';
import type { Language } from './translator';

/** Texts, faces and the server's answers change in one go, once the texts are loaded. */
export function applyLanguage(code: Language): void {
  setActiveLanguage(isRTLLanguage(code) ? 'ar' : 'en');
  setApiLanguage(code);
  setDocumentLanguage(code);
  void translator.changeLanguage(code);
}
