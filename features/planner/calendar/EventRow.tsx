import { memo } from 'react';
import { View } from 'react-native';

import type { PlannerEvent } from '@/data/calendar/events';
import { dateRange } from '@/i18n/dateRange';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, Pill, RowCard, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { colorForEvent } from '../eventColor';
import { timesOf, wordFor } from './facts';

interface Props {
  event: PlannerEvent;
  onPress: (event: PlannerEvent) => void;
}

export const EventRow = memo(function EventRow({ event, onPress }: Props) {
  const { t } = useTranslation();
  const { title, type, sport, team } = event;
  const about = inOneLine([sport, team]);
  return (
    <RowCard
      onPress={() => onPress(event)}
      accessibilityHint={t('planner.eventDetailsA11y', { title })}
      style={styles.row}
    >
      <View style={[styles.bar, { backgroundColor: colorForEvent(event) }]} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text weight="extrabold" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {type !== '' && (
            <Pill label={wordFor('type', type, t)} color={colors.inkSoft} background={colors.tintNeutral} />
          )}
        </View>
        {about !== '' && (
          <Text size="small" color={colors.muted} numberOfLines={1}>
            {about}
          </Text>
        )}
        <MetaLine
          icon="calendar_today"
          text={inOneLine([dateRange(event.date, event.endDate), timesOf(event)])}
        />
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row' },
  bar: { width: 4, borderRadius: radius.pill },
  words: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
}));
