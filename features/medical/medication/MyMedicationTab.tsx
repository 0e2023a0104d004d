import { isNoLinkedPlayerProfile } from '@/data/medication/failures';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, ModuleHero, NoteLine } from '@/shell/uiKit';

import { MedicationRecordBody } from './record/MedicationRecordBody';
import { useMedicationRecord } from './record/useMedicationRecord';

/** The medication of whoever is signed in. */
export function MyMedicationTab() {
  const { t } = useTranslation();
  const record = useMedicationRecord('me');
  const { detail, data, day } = record;
  if (isNoLinkedPlayerProfile(detail.error)) {
    return (
      <EmptyState
        icon="badge"
        title={t('medical.myMedication.noProfileTitle')}
        hint={t('medical.myMedication.noProfileHint')}
      />
    );
  }
  // While another month loads, its day isn't known yet.
  const { isLoading, isPlaceholderData } = detail;
  const stats = [
    { key: 'medications', value: data?.player.totalMedications, loading: isLoading },
    { key: 'doses', value: day?.summary.total, loading: isLoading || isPlaceholderData },
    { key: 'taken', value: day?.summary.taken, loading: isLoading || isPlaceholderData },
  ] as const;
  return (
    <>
      <ModuleHero
        icon="medication"
        eyebrow={t('medical.myMedication.eyebrow')}
        title={data?.player.name || t('medical.myMedication.title')}
        subtitle={t('medical.myMedication.subtitle')}
        stats={stats.map(({ key, value = 0, loading }) => ({
          key,
          label: t(`medical.myMedication.stat.${key}`),
          value: String(value),
          loading,
        }))}
      />
      {data && <NoteLine icon="lock">{t('medical.myMedication.readOnly')}</NoteLine>}
      <MedicationRecordBody record={record} monthNav />
    </>
  );
}
