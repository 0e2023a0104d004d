import type { Translate } from '@/i18n/translator';
import { toneColors } from '@/shell/uiKit';

import type { Receipt } from '../records/basket';

const TONES = { confirmed: 'positive', awaiting_payment: 'warning', declined: 'negative' } as const;

export const toneOf = ({ status }: Receipt) => toneColors(TONES[status]);

/** What is paid at the desk waits for the club, what is paid online for the payment. */
export function statusText({ status, gatewayCode, paymentMethodCode }: Receipt, t: Translate): string {
  if (status === 'confirmed') return t('facilities.receipt.status.approved');
  if (status === 'declined') return t('facilities.receipt.status.declined');
  const atDesk = !gatewayCode || paymentMethodCode === 'cash';
  return t(
    atDesk ? 'facilities.receipt.status.awaitingApproval' : 'facilities.receipt.status.awaitingPayment',
  );
}
