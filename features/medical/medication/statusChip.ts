import type { MedicationPlayerRow } from '@/data/medication/records';
import type { Translate } from '@/i18n/translator';

/** What stands out about a player's day; nothing while it goes as it should. */
export function statusChip({ status, overdue }: MedicationPlayerRow, t: Translate) {
  if (status === 'overdue') {
    return { label: t('medical.medication.badge.overdue', { count: overdue }), tone: 'negative' } as const;
  }
  if (status === 'completed') {
    return { label: t('medical.medication.badge.done'), tone: 'positive' } as const;
  }
  return undefined;
}
