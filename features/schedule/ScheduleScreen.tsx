import { memo, useState } from 'react';
import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { writtenDate } from '@/i18n/writtenDate';
import { EmptyState, ErrorState, MetaLine, Page, PagedList, SegmentedControl, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import { daysWithin } from './days';
import { EntryCard } from './EntryCard';
import { useSchedule } from './hooks';
import type { ScheduleGroup } from './records';

const RANGES = ['7', '14', '30'] as const;
/** The days that are read, of which the screen shows as many as the user wants. */
const DAYS_READ = 30;

/** What the user has to be at in the coming days. */
export function ScheduleScreen() {
  const { t } = useTranslation();
  const [range, setRange] = useState<(typeof RANGES)[number]>('14');
  const schedule = useSchedule({ days: DAYS_READ });
  const { startDate, days } = schedule.data ?? { startDate: '', days: [] };
  const { shown, endDate, entries, beyond } = daysWithin({ startDate, days }, Number(range));
  const counts = t('schedule.entriesAcrossDays', {
    entries: t('schedule.entryCount', { count: entries }),
    days: t('schedule.dayCount', { count: shown.length }),
  });
  const dates = endDate && `${dayText(startDate)} – ${dayText(endDate)}`;
  return (
    <Page title={t('schedule.title')}>
      <SegmentedControl
        scrollable
        items={RANGES.map((key) => ({ key, label: t('schedule.nextDays', { count: Number(key) }) }))}
        value={range}
        onChange={setRange}
      />
      {shown.length > 0 && <MetaLine icon="date_range" text={inOneLine([dates, counts])} />}
      {schedule.isLoadingError ? (
        <ErrorState
          error={schedule.error}
          title={t('schedule.couldNotLoad')}
          hint={t('schedule.pullToRetry')}
          onRetry={schedule.refetch}
        />
      ) : (
        <PagedList
          list={{ rows: shown, query: schedule }}
          gap={18}
          loadingLabel={t('common.loading')}
          empty={
            <EmptyState
              icon="event_available"
              title={t('schedule.nothingScheduled')}
              hint={
                beyond > 0
                  ? t('schedule.beyondRange', { range, count: beyond, fetchDays: DAYS_READ })
                  : t('schedule.noneInWindow', { days: DAYS_READ })
              }
            />
          }
        >
          {(day) => <Day day={day} />}
        </PagedList>
      )}
    </Page>
  );
}

const Day = memo(function Day({ day: { date, label, entries } }: { day: ScheduleGroup }) {
  return (
    <View style={{ gap: 8 }}>
      <Text accessibilityRole="header" size="small" weight="extrabold" tracking={0.6} color={colors.inkSoft}>
        {(label || date).replace(/\s+-\s+/, ' · ')}
      </Text>
      {entries.map((entry, place) => (
        <EntryCard key={place} entry={entry} />
      ))}
    </View>
  );
});

const dayText = (date: string) => writtenDate(date, { day: 'numeric', month: 'long' });
