import { translator } from '@/i18n/translator';
import { MOST_MEGABYTES } from '@/platform/formBody';
import type { PickedAsset } from '@/platform/imagePicker';
import { Alert } from '@/ui/alerts/queue';

/** Says so when a file is larger than this device can send. */
export function mayBeSent({ fileSize = 0 }: PickedAsset): boolean {
  if (fileSize <= MOST_MEGABYTES * 1024 * 1024) return true;
  const { t } = translator;
  Alert.alert(t('common.fileTooLargeTitle'), t('common.fileTooLargeMessage', { most: MOST_MEGABYTES }));
  return false;
}
