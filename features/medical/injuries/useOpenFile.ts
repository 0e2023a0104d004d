import { useState } from 'react';

import { downloadAndShare } from '@/core/server/download';
import { useTranslation } from '@/i18n/useTranslation';
import { apiErrorText, tellFailure } from '@/shell/uiKit';

import type { InjuryFile } from './records/detail';

/** Hands the user one file at a time. */
export function useOpenFile() {
  const { t } = useTranslation();
  const [opening, setOpening] = useState('');
  const open = async ({ url, name }: InjuryFile) => {
    if (opening) return;
    setOpening(url);
    try {
      await downloadAndShare(url, { name, dialogTitle: name });
    } catch (failure) {
      tellFailure(t('medical.alert.openFileFailed'), failure, apiErrorText);
    }
    setOpening('');
  };
  return { opening, open };
}
