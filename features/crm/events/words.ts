import type { Translate } from '@/i18n/translator';
import { longDate } from '@/i18n/writtenDate';

import type { CrmEvent } from './records';

export const startOf = ({ startDate, startTime }: CrmEvent): string =>
  [longDate(startDate), startTime].filter(Boolean).join(' · ') || '—';

export const seatsOf = ({ registeredCount: taken, capacity: total }: CrmEvent, t: Translate): string =>
  total > 0 ? t('crm.events.seatsOf', { taken, total }) : t('crm.events.seatsOpen', { taken });

export const feeOf = ({ fee }: CrmEvent, t: Translate): string =>
  fee > 0 ? t('crm.events.feeValue', { fee }) : t('crm.events.free');
