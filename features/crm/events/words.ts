import type { Translate } from '@/i18n/translator';

import type { CrmEvent } from './records';

export const seatsOf = ({ registeredCount: taken, capacity: total }: CrmEvent, t: Translate): string =>
  total > 0 ? t('crm.events.seatsOf', { taken, total }) : t('crm.events.seatsOpen', { taken });

export const feeOf = ({ fee }: CrmEvent, t: Translate): string =>
  fee > 0 ? t('crm.events.feeValue', { fee }) : t('crm.events.free');
