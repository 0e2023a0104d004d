import { typedDigits, westernDigits } from '@/core/words/digits';
import { translator } from '@/i18n/translator';
import { openUrl } from '@/platform/openUrl';
import { Alert } from '@/ui/alerts/queue';

/** The first of "01001234567 / 01112345678". In "02/27356789" there is only one. */
function firstOf(numbers: string): string {
  const [first = ''] = numbers.split(/[/،&]| [-–] |, /);
  return typedDigits(first, 8).length < 8 ? numbers : first;
}

/** Calls a "tel:" number or writes to a "mailto:" address, where the device can. */
export function reach(url: string): void {
  const { t } = translator;
  // Phones don't call a number that is written with blanks.
  const address = /^tel:/i.test(url) ? firstOf(westernDigits(url)).replace(/[^\w:;=,+*#]/g, '') : url;
  openUrl(address).catch(() =>
    Alert.alert(t('members.contactUnavailableTitle'), t('members.contactUnavailableBody')),
  );
}
