import { useEffect } from 'react';

import { useScreenInView } from '@/core/screenInView';
import { useTranslation } from '@/i18n/useTranslation';
import { setDocumentTitle } from '@/platform/documentTitle';

import { lineOf } from '../access';
import type { Path } from '../routes';

/** Gives the browser's page the title of the screen in view. Drawn with the screen, when its words are there. */
export function ScreenTitle({ path }: { path: Path }) {
  const { t } = useTranslation();
  const inView = useScreenInView();
  const title = t(lineOf(path).title);
  useEffect(() => {
    if (inView) setDocumentTitle(title);
  }, [inView, title]);
  return null;
}
