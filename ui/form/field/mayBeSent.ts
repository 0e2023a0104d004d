import { translator } from '@/i18n/translator';
import type { PickedAsset } from '@/platform/imagePicker';
import { Alert } from '@/ui/alerts/queue';

const MOST_MEGABYTES = 50;

/** A phone holds what it sends three times in its memory. Says so when a file is too large for that. */
export function mayBeSent({ fileSize = 0 }: PickedAsset): boolean {
  if (fileSize <= MOST_MEGABYTES * 1024 * 1024) return true;
  const { t } = translator;
  Alert.alert(t('common.fileTooLargeTitle'), t('common.fileTooLargeMessage', { most: MOST_MEGABYTES }));
  return false;
}
