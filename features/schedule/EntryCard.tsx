import { View } from 'react-native';

import { periodText } from '@/core/dates/timeValues';
import { attendanceOf } from '@/features/home/shared/useTodaysSessions';
import type { CoachSession } from '@/features/home/shared/useTodaysSessions';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Icon, MetaLine, Pill, RowCard, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, radius, themedStyleSheet } from '@/theme';

import { hourOf } from './days';
import type { ScheduleEntry, ScheduleKind } from './records';

interface Props {
  entry: ScheduleEntry;
  /** The training that it stands for, where the user takes its attendance. */
  session?: CoachSession;
}

/** One thing to be at. */
export function EntryCard({ entry, session }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { kind, startTime, title, details, tags, playerName } = entry;
  const look = kindLook(kind);
  return (
    <RowCard
      onPress={session && wayTo('/team-detail', attendanceOf(session))}
      accessibilityHint={
        session && t('dashboard.a11y.recordSession', { team: session.teamName, date: longDate(session.date) })
      }
      style={styles.card}
    >
      <Time startTime={startTime} />
      <View style={[styles.rail, { backgroundColor: look.color }]} />
      <View style={styles.words}>
        <Text weight="extrabold">{title || t('schedule.untitled')}</Text>
        {details.length > 0 && (
          <Text size="small" color={colors.muted}>
            {inOneLine(details)}
          </Text>
        )}
        {playerName !== '' && <MetaLine icon="person" text={playerName} />}
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag, place) => (
              <Pill key={place} label={tag} {...look} />
            ))}
          </View>
        )}
      </View>
      {session && <Icon name="chevron_right" size={20} color={colors.faint} />}
    </RowCard>
  );
}

function Time({ startTime }: Pick<ScheduleEntry, 'startTime'>) {
  const { t } = useTranslation();
  const { hour, period } = hourOf(startTime);
  const below = startTime ? period && periodText(period) : t('schedule.allDay');
  return (
    <View style={styles.time}>
      <Text size={hour.length > 4 ? 'body' : 'title'} weight="extrabold" align="center">
        {hour || '—'}
      </Text>
      {below && (
        <Text size="micro" weight="bold" color={colors.muted} align="center">
          {below}
        </Text>
      )}
    </View>
  );
}

function kindLook(kind: ScheduleKind): { color: string; background: string } {
  switch (kind) {
    case 'training':
      return { color: colors.accentInk, background: colors.tintGold };
    case 'match':
      return { color: colors.red, background: colors.tintRed };
    case 'camp':
      return { color: colors.blueDeep, background: colors.tintBlue };
    case 'recovery':
      return { color: colors.purple, background: colors.tintPurple };
    case 'friendly':
      return { color: colors.greenDeep, background: colors.tintGreen };
    case 'event':
      return { color: colors.brandInk, background: colors.tintNavy };
  }
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { justifyContent: 'center', width: 54 },
  rail: { alignSelf: 'stretch', width: 3, borderRadius: radius.pill },
  words: { flex: 1, gap: 5, justifyContent: 'center' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
