import type { Translate } from '@/i18n/translator';
import { longDate } from '@/i18n/writtenDate';

/** An answer in the user's language: whether something is so is stored in English, and a day as a mere date. */
export function answerText(answer: string, t: Translate): string {
  if (answer === 'Yes') return t('common.yes');
  return answer === 'No' ? t('common.no') : longDate(answer);
}
