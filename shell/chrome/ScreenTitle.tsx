import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { announce } from '@/platform/announce';
import { setDocumentTitle } from '@/platform/documentTitle';

import { configOf } from '../access';
import type { Path } from '../routes';

/** The first screen comes with the app, which is told by its own name. */
let isFirst = true;

/** Says by its title which screen has come into view. Drawn with the screen, when its words are there. */
export function ScreenTitle({ path }: { path: Path }) {
  const { t } = useTranslation();
  // At once: who goes back twice in quick succession returns to a screen that has yet to rest.
  const inView = useIsFocused();
  const title = t(configOf(path).title);
  useEffect(() => {
    if (!inView) return;
    setDocumentTitle(title);
    if (!isFirst) announce(title);
    isFirst = false;
  }, [inView, title]);
  return null;
}
