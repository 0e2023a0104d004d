import { View } from 'react-native';

import type { MonthOfYear } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DASHBOARD_PREVIEW_COUNT,
  EmptyNote,
  FailureLine,
  scale,
  SkeletonList,
  Text,
  TextButton,
  ViewMoreList,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { shortDate } from '../landing/days';
import { useCoachSessions } from './hooks';
import type { CoachLanding } from './records';
import { SessionRow } from './SessionRow';

interface Props extends MonthOfYear {
  landing: CoachLanding;
  /** "YYYY-MM-DD", or empty for the whole month. */
  day: string;
  onShowAll: () => void;
}

export function SessionList({ landing, month, year, day, onShowAll }: Props) {
  const { t } = useTranslation();
  const { teams, calendar } = landing;
  const { sessions, isLoading, isError, error, refetch } = useCoachSessions(teams, month, year);
  const shown = day ? sessions.filter(({ date }) => date === day) : sessions;
  const expected = calendar.days.filter(({ hasSession }) => hasSession).length;
  return (
    <View style={styles.sessions}>
      <View style={styles.head}>
        <Text
          size="caption"
          weight="extrabold"
          tracking={0.8}
          color={colors.muted}
          accessibilityRole="header"
          style={styles.title}
        >
          {day
            ? t('dashboard.coachHome.sessionsOnDay', { date: shortDate(day) })
            : t('dashboard.coachHome.scheduledSessions').toUpperCase()}
        </Text>
        {day !== '' && (
          <TextButton
            size="caption"
            weight="extrabold"
            label={t('dashboard.coachHome.showWholeMonth')}
            onPress={onShowAll}
          />
        )}
      </View>
      {shown.length > 0 && (
        <ViewMoreList
          key={day}
          items={shown}
          renderItem={(session) => (
            <SessionRow key={session.key} session={session} namesDay={!day} namesTeam={teams.length > 1} />
          )}
          listStyle={styles.rows}
        />
      )}
      {isError && <FailureLine error={error} onRetry={refetch} />}
      {shown.length === 0 && isLoading && (
        <SkeletonList
          rows={Math.min(day ? 1 : Math.max(expected, 2), DASHBOARD_PREVIEW_COUNT)}
          label={t('common.loading')}
        />
      )}
      {shown.length === 0 && !isLoading && !isError && (
        <EmptyNote>
          {t(day ? 'dashboard.coachHome.noSessionsOnDay' : 'dashboard.coachHome.noScheduledSessions')}
        </EmptyNote>
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  sessions: {
    gap: scale(10),
    marginTop: scale(12),
    paddingTop: scale(12),
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: { flex: 1 },
  rows: { gap: scale(8) },
}));
