import { useInsights } from '@/data/attendance/hooks';
import type { SportAttendance } from '@/data/attendance/records/insights';
import { useTranslation } from '@/i18n/useTranslation';
import { AttendanceBars, EmptyNote, OverviewCard, Pill, scale } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

const TARGET = 70;
const MOST_BARS = 6;

/** The sports that attend best, without those that haven't trained. */
const attendanceBars = (sports: readonly SportAttendance[]) =>
  sports
    .filter(({ presentPct }) => presentPct > 0)
    .sort((a, b) => b.presentPct - a.presentPct)
    .slice(0, MOST_BARS)
    .map(({ sport, presentPct }) => ({ label: sport, value: presentPct }));

export function TrainingAttendance({ year }: { year: number }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const insights = useInsights({ year });
  const bars = attendanceBars(insights.data?.bySport ?? []);
  const lowest = bars.at(-1);
  return (
    <OverviewCard
      icon="event_available"
      title={t('dashboard.trainingAttendance')}
      trailing={t('dashboard.bySport')}
      headerRight={
        lowest && (
          <Pill
            icon="trending_down"
            label={lowest.label}
            color={colors.red}
            background={colors.tintRed}
            numberOfLines={1}
            style={{ alignSelf: 'center', maxWidth: '40%' }}
          />
        )
      }
      onPress={wayTo('/attendance')}
      a11yLabel={t('dashboard.a11y.openAttendance')}
      query={insights}
      height={scale(188)}
    >
      {() =>
        lowest ? (
          <AttendanceBars
            data={bars}
            target={TARGET}
            targetLabel={t('dashboard.attendanceTarget', { value: TARGET })}
          />
        ) : (
          <EmptyNote>{t('dashboard.noAttendance')}</EmptyNote>
        )
      }
    </OverviewCard>
  );
}
