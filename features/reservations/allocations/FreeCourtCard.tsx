import { Pressable, View } from 'react-native';

import type { Court } from '@/data/courts/records';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, MetaLine, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { courtWindow, isClosed } from '../occupancy/courtWindow';
import type { CourtWindow } from '../occupancy/courtWindow';
import { isShared, slotCapacity } from '../occupancy/freeGaps';
import type { FreeGap } from '../occupancy/freeGaps';
import { CourtHead } from '../parts/CourtHead';
import { rangeText, spanLabel, windowText } from '../parts/words';

interface Props {
  court: Court;
  day: string;
  gaps: readonly FreeGap[];
  /** How much of the day is over. */
  passed: number;
  /** Absent for those who may not. */
  onReserve?: (gap: FreeGap) => void;
}

/** When a court is free on a day; a tap books part of it. */
export function FreeCourtCard({ court, day, gaps, passed, onReserve }: Props) {
  const { t } = useTranslation();
  const window = courtWindow(court, day);
  const closed = isClosed(window);
  const capacity = slotCapacity(court);
  return (
    <Card lifted padding={14} style={styles.card}>
      <CourtHead court={court}>
        <View>
          <TonePill {...statusOf(window, passed, gaps.length, t)} />
        </View>
      </CourtHead>
      {!closed && (
        <View style={styles.facts}>
          <MetaLine icon="schedule" text={windowText(window, t)} />
          {isShared(capacity) && <MetaLine icon="groups" text={t('planner.perSlot', { count: capacity })} />}
        </View>
      )}
      {closed && <MetaLine icon="lock" text={t('planner.closedAllDay')} />}
      {!closed && gaps.length === 0 && window.end > passed && (
        <MetaLine icon="event_busy" text={t('planner.noOpenSlots')} />
      )}
      {gaps.map((gap) => (
        <GapRow
          key={gap.startMin}
          gap={gap}
          court={court.name}
          onPress={onReserve && (() => onReserve(gap))}
        />
      ))}
    </Card>
  );
}

function statusOf(window: CourtWindow, passed: number, gaps: number, t: Translate) {
  if (isClosed(window)) return { tone: 'neutral', label: t('planner.closedAllDay') } as const;
  if (window.end <= passed) return { tone: 'neutral', label: t('reservations.over') } as const;
  if (gaps === 0) return { tone: 'negative', label: t('planner.fullyBooked') } as const;
  return { tone: 'positive', label: t('planner.openRuns', { count: gaps }) } as const;
}

function GapRow({ gap, court, onPress }: { gap: FreeGap; court: string; onPress?: () => void }) {
  const { t } = useTranslation();
  const { startMin, endMin, minLeft, capacity } = gap;
  const partlyTaken = minLeft < capacity;
  const range = rangeText(startMin, endMin);
  return (
    <Pressable
      onPress={onPress}
      disabled={!onPress}
      accessible
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={t('planner.gapReserve', { court, range })}
      style={({ pressed }) => [styles.gap, !onPress && styles.closed, pressed && styles.pressed]}
    >
      <View style={[styles.bar, { backgroundColor: partlyTaken ? colors.accentInk : colors.greenDeep }]} />
      <View style={styles.words}>
        <Text weight="extrabold">{range}</Text>
        {partlyTaken && isShared(capacity) && (
          <Text size="caption" color={colors.muted}>
            {t('planner.placesLeft', { left: minLeft, capacity })}
          </Text>
        )}
      </View>
      <View>
        <TonePill tone={partlyTaken ? 'warning' : 'positive'} label={spanLabel(endMin - startMin, t)} />
      </View>
      {onPress && (
        <View style={styles.add}>
          <Icon name="add" size={18} color={colors.onGold} />
        </View>
      )}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 10 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
  gap: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  closed: { opacity: 0.6 },
  pressed: { opacity: 0.7 },
  bar: { alignSelf: 'stretch', width: 4, borderRadius: 2 },
  words: { flex: 1, gap: 2 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: palette.gold,
  },
}));
