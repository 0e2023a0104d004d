import { memo } from 'react';
import { View } from 'react-native';

import type { PlannerEvent } from '@/data/calendar/events';
import { dateRange } from '@/i18n/dateRange';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Pill, RowCard, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { colorForEvent, inkOn } from '../eventColor';
import { timesOf, wordFor } from './facts';

interface Props {
  event: PlannerEvent;
  onPress: (event: PlannerEvent) => void;
}

export const EventRow = memo(function EventRow({ event, onPress }: Props) {
  const { t } = useTranslation();
  const { title, type, sport, team } = event;
  const about = inOneLine([sport, team]);
  const times = timesOf(event);
  const color = colorForEvent(event);
  return (
    <RowCard
      onPress={() => onPress(event)}
      accessibilityHint={t('planner.eventDetailsA11y', { title })}
      style={styles.row}
    >
      <View style={[styles.bar, { backgroundColor: color }]} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={2}>
          {title}
        </Text>
        <View style={styles.line}>
          {type !== '' && (
            <Pill label={wordFor('type', type, t).toUpperCase()} color={inkOn(color)} background={color} />
          )}
          {about !== '' && (
            <Text size="small" color={colors.muted} style={styles.about}>
              {about}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.when}>
        <Text size="small" weight="bold" align="end">
          {dateRange(event.date, event.endDate)}
        </Text>
        {times !== '' && (
          <Text size="caption" color={colors.muted} align="end">
            {times}
          </Text>
        )}
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { alignSelf: 'stretch', width: 4, borderRadius: radius.pill },
  words: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  about: { flexShrink: 1 },
  when: { maxWidth: '38%', gap: 3 },
}));
