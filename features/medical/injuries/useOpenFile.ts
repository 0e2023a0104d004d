import { downloadAndShare } from '@/core/server/download';
import { useDownload } from '@/data/shared/downloads';
import { useTranslation } from '@/i18n/useTranslation';
import { apiErrorText, tellFailure } from '@/shell/uiKit';

import type { InjuryFile } from './records/detail';

const openFile = ({ url, name }: InjuryFile) => downloadAndShare(url, { name, dialogTitle: name });

/** Hands the user one file of a player at a time. */
export function useOpenFile(playerId = '') {
  const { t } = useTranslation();
  const { mutate, underway } = useDownload(`injuries of ${playerId}`, openFile, (failure) =>
    tellFailure(t('medical.alert.openFileFailed'), failure, apiErrorText),
  );
  const [opening] = underway;
  return { opening, open: (file: InjuryFile) => !opening && mutate(file) };
}
