import { groupedAmount } from '@/core/words/numbers';

import type { Translate } from './translator';

/** "1,250.00 EGP", with the sign that the language has for it; another currency keeps its code. */
export function writtenMoney(value: number, t: Translate, currency = 'EGP'): string {
  const amount = groupedAmount(value);
  return currency === 'EGP' ? t('facilities.price', { amount }) : `${amount} ${currency}`.trim();
}
