import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, IconChip, Pill, QueryBoundary, Skeleton, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

import { MonthHeader } from '../../calendar/MonthHeader';
import { PlannerCalendar } from '../../calendar/PlannerCalendar';
import { trainingEvents } from '../trainingEvents';
import { useTeamCalendar } from '../hooks';
import type { TeamSession } from '../records/sessions';

interface Shown {
  year: number;
  /** 0 (January) to 11. */
  month: number;
  day: string | null;
}

interface Props {
  teamId: string;
  shown: Shown;
  onShow: (shown: Shown) => void;
}

export function TrainingMonth({ teamId, shown, onShow }: Props) {
  const { t } = useTranslation();
  const { year, month, day } = shown;
  const calendar = useTeamCalendar(teamId, { year, month: month + 1 });
  const sessions = calendar.data?.sessions.filter(({ date }) => !day || date === day) ?? [];
  return (
    <>
      <Card style={styles.card}>
        <Heading
          icon="calendar_month"
          title={t('attendanceTabs.trainingCalendar')}
          hint={t('attendanceTabs.trainingCalendarHint')}
        />
        <MonthHeader year={year} month={month} onChange={(next) => onShow({ ...next, day: null })} />
        <QueryBoundary
          query={calendar}
          compact
          loadingLabel={t('attendanceTabs.loadingCalendar')}
          skeleton={<Skeleton height={280} label={t('attendanceTabs.loadingCalendar')} />}
        >
          <PlannerCalendar
            view="month"
            year={year}
            month={month}
            events={calendar.data ? trainingEvents(calendar.data) : []}
            selectedDate={day}
            onSelectDate={(date) => onShow({ ...shown, day: date })}
            colorForEvent={() => colors.brandInk}
          />
        </QueryBoundary>
      </Card>
      {calendar.data && (
        <Card style={styles.card}>
          <Heading
            icon="event_note"
            title={t('attendanceTabs.trainingSessions')}
            hint={day ? t('attendanceTabs.sessionsOf', { date: day }) : t('attendanceTabs.sessionsOfMonth')}
          />
          {sessions.map((session) => (
            <SessionRow key={session.key} session={session} />
          ))}
          {sessions.length === 0 && (
            <Text align="center" color={colors.muted}>
              {t('attendanceTabs.noSessions')}
            </Text>
          )}
        </Card>
      )}
    </>
  );
}

function Heading({ icon, title, hint }: { icon: IconName; title: string; hint: ReactNode }) {
  return (
    <View style={styles.row}>
      <IconChip name={icon} background={colors.tintNavy} color={colors.brandInk} />
      <View style={styles.words}>
        <Text weight="extrabold" accessibilityRole="header">
          {title}
        </Text>
        <Text size={12} color={colors.muted}>
          {hint}
        </Text>
      </View>
    </View>
  );
}

function SessionRow({ session: { startTime, endTime, type } }: { session: TeamSession }) {
  return (
    <View style={styles.session}>
      <Icon name="schedule" size={18} color={colors.mutedAlt} />
      <Text weight="bold" style={styles.words}>
        {`${startTime || '—'} – ${endTime || '—'}`}
      </Text>
      <Pill label={type} background={colors.tintBlue} color={colors.blueDeep} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
  session: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    borderTopWidth: 1,
    borderColor: palette.borderSoft,
  },
}));
