/*
 * Holds the current language for the components and carries out a change of it. setLanguage is the
 * way in for a user's choice: it asks first if the layout has to turn, then hands over to
 * applyLanguageChange. That loads the texts, stores the choice, applies it, and either restarts
 * the app or redraws it in place.
 */
import { createContext, use, useState } from 'react';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/server/queryClient';
import { Alert } from '@/ui/alerts/queue';

import { applyLanguage } from './applyLanguage';
import { fitsLayout, restartInDirectionOf } from './direction';
import { saveStoredLanguage } from './storedLanguage';
import { isRTLLanguage, translator } from './translator';
import type { Language } from './translator';

export type LanguageStore = {
  language: Language;
  isRTL: boolean;
  /** Asks first when the layout would turn, since that takes a restart. */
  setLanguage: (code: Language) => void;
  needsRestart: (code: Language) => boolean;
  applyLanguageChange: (code: Language) => Promise<void>;
};

/**
 * Without a provider the language of the translator at load time holds, and the setters do
 * nothing.
 */
const LanguageContext = createContext<LanguageStore>({
  language: translator.language,
  isRTL: isRTLLanguage(translator.language),
  setLanguage: () => {},
  needsRestart: () => false,
  applyLanguageChange: async () => {},
});

const needsRestart = (code: Language) => !fitsLayout(code);

export function LanguageProvider({ children }: { children: ReactNode }) {
  const [language, setState] = useState(translator.language);

  // Loading comes first, so a failure leaves the stored and the active language as they were.
  const applyLanguageChange = async (code: Language) => {
    const turns = needsRestart(code);
    try {
      await translator.load(code);
    } catch {
      // Only a browser without a connection: it fetches the texts when they are first needed.
      return Alert.alert(translator.t('errors.offlineTitle'), translator.t('errors.offlineBody'));
    }
    // Must be kept before the restart, since the next start reads its language from there.
    await saveStoredLanguage(code);
    void applyLanguage(code);
    if (turns && (await restartInDirectionOf(code))) return;
    // Reached only without a restart. The request language is already set, so answers fetched
    // again come in the new one.
    void queryClient.invalidateQueries();
    setState(code);
  };

  const setLanguage = (code: Language) => {
    if (code === language) return;
    if (!needsRestart(code)) return void applyLanguageChange(code);
    // The question is put in the language still in use, as the new one isn't applied yet.
    const { t } = translator;
    Alert.alert(t('common.restartRequired'), t('common.restartRtlBody'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.restart'), onPress: () => void applyLanguageChange(code) },
    ]);
  };

  const store = { language, isRTL: isRTLLanguage(language), setLanguage, needsRestart, applyLanguageChange };
  return <LanguageContext value={store}>{children}</LanguageContext>;
}

export const useLanguageStore = (): LanguageStore => use(LanguageContext);
export default useLanguageStore;
