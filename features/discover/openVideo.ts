import { translator } from '@/i18n/translator';
import { openWebUrl } from '@/platform/openUrl';
import { Alert } from '@/shell/uiKit';

/** The way to a video, where there is one. */
export const videoOpener = (url: string): (() => void) | undefined =>
  url
    ? () => void openWebUrl(url).catch(() => Alert.alert(translator.t('discover.videoOpenError'), url))
    : undefined;
