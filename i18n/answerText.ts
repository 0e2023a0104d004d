import type { Translate } from './translator';
import { longDate } from './writtenDate';

/** A stored answer in the user's language: whether something is so is kept in English, and a day as a mere date. */
export function answerText(answer: string, t: Translate): string {
  if (/^(yes|true)$/i.test(answer)) return t('common.yes');
  return /^(no|false)$/i.test(answer) ? t('common.no') : longDate(answer);
}
