import { View } from 'react-native';

import { useDayNow } from '@/core/dates/useToday';
import type { MedicationDay } from '@/data/medication/doses';
import type { MedicationDetail } from '@/data/medication/records';
import { DoseRows } from '@/features/medical/shared/medication/DoseRows';
import { DOSE_LOOKS } from '@/features/medical/shared/medication/looks';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { OverlaySection, OverlayNote, TonePill } from '@/shell/uiKit';

interface Props {
  day: MedicationDay;
  mayMark: boolean;
  read: () => Promise<MedicationDetail>;
  patient: string;
}

/** What is taken on a day, and what of it has been. */
export function DaySchedule({ day: { date, summary, schedule }, mayMark, ...record }: Props) {
  const { t } = useTranslation();
  // Not `useToday`: whoever gives a dose after midnight may not have put the phone away since.
  const today = useDayNow();
  const counted = (['taken', 'pending', 'missed'] as const).filter((status) => summary[status] > 0);
  return (
    <>
      <OverlaySection
        icon="schedule"
        title={t('medical.medication.daySchedule', { date: longDate(date) })}
        count={schedule.length}
      />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 }}>
        {counted.map((status) => (
          <TonePill
            key={status}
            tone={DOSE_LOOKS[status].tone}
            label={t(`medical.medication.summary.${status}`, { count: summary[status] })}
          />
        ))}
      </View>
      {schedule.length === 0 && <OverlayNote icon="info">{t('medical.medication.noDoses')}</OverlayNote>}
      {/* Nothing takes a mark back, so nobody has taken a dose of days to come. */}
      <DoseRows doses={schedule} date={date} mayMark={mayMark && date <= today} {...record} />
    </>
  );
}
