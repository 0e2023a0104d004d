import { westernDigits } from '@/core/words/digits';
import { translator } from '@/i18n/translator';
import { openUrl } from '@/platform/openUrl';
import { Alert } from '@/ui/alerts/queue';

/** What follows the first of two numbers in one field: "01001234567 / 01112345678". In "02/27356789" nothing does. */
const OTHERS = /(\d{7})\D+\d{7}.*|((?:\d\D*){7})\/.*/;

/** Calls a "tel:" number or writes to a "mailto:" address, where the device can. */
export function reach(url: string): void {
  const { t } = translator;
  // Phones don't call a number that is written with blanks.
  const address = /^tel:/i.test(url)
    ? westernDigits(url)
        .replace(OTHERS, '$1$2')
        .replace(/[^\w:;=,+*#]/g, '')
    : url;
  openUrl(address).catch(() =>
    Alert.alert(t('members.contactUnavailableTitle'), t('members.contactUnavailableBody')),
  );
}
