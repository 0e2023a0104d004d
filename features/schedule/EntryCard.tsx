import { View } from 'react-native';

import { periodText } from '@/core/dates/timeValues';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, MetaLine, Pill, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { hourOf } from './days';
import type { ScheduleEntry, ScheduleKind } from './records';

/** One thing to be at. */
export function EntryCard({ entry }: { entry: ScheduleEntry }) {
  const { t } = useTranslation();
  const { kind, startTime, title, details, tags, playerName } = entry;
  const look = kindLook(kind);
  return (
    <Card lifted padding={13} style={styles.card}>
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
    </Card>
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
