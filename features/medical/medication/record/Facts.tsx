import type { MedicationPatient } from '@/data/medication/records';
import { measureText } from '@/data/players/words';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailGrid } from '@/shell/uiKit';

/** What a doctor asks first. */
export function Facts({ age, bloodType, weight, height }: MedicationPatient) {
  const { t } = useTranslation();
  return (
    <DetailGrid
      items={[
        { icon: 'cake', label: t('medical.medication.age'), value: age || '—' },
        {
          icon: 'bloodtype',
          label: t('medical.medication.bloodType.label'),
          value: bloodType ?? t('medical.medication.bloodType.unset'),
          tone: bloodType ? 'negative' : undefined,
        },
        {
          icon: 'monitor_weight',
          label: t('medical.medication.weight'),
          value: measureText(weight, t) || '—',
        },
        { icon: 'height', label: t('medical.medication.height'), value: measureText(height, t) || '—' },
      ]}
    />
  );
}
