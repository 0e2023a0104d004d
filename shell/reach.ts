import { westernDigits } from '@/core/words/digits';
import { translator } from '@/i18n/translator';
import { openUrl } from '@/platform/openUrl';
import { Alert } from '@/ui/alerts/queue';

/** "0100 123 4567" is one number, and "01001234567 / 01112345678" are two: only the first is called. */
const GAP = /(\d)[ -](?=\d{1,8}(?!\d))/g;
const OTHERS = /(\d{7})\D+\d{7}.*/;

/** Calls a "tel:" number or writes to a "mailto:" address, where the device can. */
export function reach(url: string): void {
  const { t } = translator;
  // Phones don't call a number that is written with blanks.
  const address = /^tel:/i.test(url)
    ? westernDigits(url)
        .replace(GAP, '$1')
        .replace(OTHERS, '$1')
        .replace(/[^\w:;=,+*#]/g, '')
    : url;
  openUrl(address).catch(() =>
    Alert.alert(t('members.contactUnavailableTitle'), t('members.contactUnavailableBody')),
  );
}
