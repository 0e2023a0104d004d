/*
 * Draws a row of day chips that scrolls sideways and brings today into view. Layout events drive
 * the scrolling: onLayout stores the visible width, and a change of the content's width then works
 * out where today lies. Each chip takes its colours from its tone unless it is selected, and a
 * press hands the day's key back to the owner, who keeps the selection.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { sidewaysOffset } from '@/ui/base/sidewaysOffset';
import { Text } from '@/ui/base/Text';

import { PressableRow } from './PressableRow';

export type DayTone = 'neutral' | 'upcoming' | 'good' | 'warning' | 'danger';

export interface DayChip {
  key: string;
  weekdayLabel: string;
  dayLabel: string;
  tone: DayTone;
  /**
   * The strip scrolls to the first item that has this set; without one it stays where it is.
   */
  isToday: boolean;
  isSelected: boolean;
  /** Its name: the whole date, and in words what the colour tells. */
  a11yLabel?: string;
}

export interface DayStripProps {
  items: DayChip[];
  /**
   * Without it the days are plain containers, not buttons.
   */
  onPressDay?: (key: string) => void;
}

/**
 * Half of it lies on either side of a chip, and the strip's negative margin takes the outer halves
 * back, so the first and last chip line up with the strip's edges.
 */
const GAP = scale(7);

/** A strip of days that opens with today third in view. */
export function DayStrip({ items, onPressDay }: DayStripProps) {
  const strip = useRef<ScrollView>(null);
  // A ref and not state, since a new width needs no new render, only a value for the next scroll.
  const visibleWidth = useRef(0);

  // Runs when the content's width changes, not when another day is selected, so a press does not
  // move the strip.
  const showToday = (contentWidth: number) => {
    const today = items.findIndex((item) => item.isToday);
    // Past this line the list has at least one item, so the division below cannot be by zero.
    if (today < 0) return;
    // Chips are equally wide, so a day's width is the content's share. With 14 days in 1400 and
    // today at index 5 this gives 100 * 3 = 300, which leaves two days before today. At index 0 or
    // 1 the result would be negative and becomes 0.
    const offset = Math.max(0, (contentWidth / items.length) * (today - 2));
    // The second argument is how far the strip can scroll at all: the content less what is
    // visible.
    strip.current?.scrollTo({
      x: sidewaysOffset(offset, contentWidth - visibleWidth.current),
      animated: false,
    });
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={(event) => {
        visibleWidth.current = event.nativeEvent.layout.width;
      }}
      onContentSizeChange={showToday}
      contentContainerStyle={styles.strip}
    >
      {items.map((item) => (
        <Day key={item.key} item={item} onPress={onPressDay && (() => onPressDay(item.key))} />
      ))}
    </ScrollView>
  );
}

function toneColors(tone: DayTone): { background: string; ink: string } {
  switch (tone) {
    case 'upcoming':
      return { background: colors.tintGold, ink: colors.accentInk };
    case 'good':
      return { background: colors.tintGreen, ink: colors.green };
    case 'warning':
      return { background: colors.tintOrange, ink: colors.orange };
    case 'danger':
      return { background: colors.tintRed, ink: colors.red };
    // Takes 'neutral'.
    default:
      return { background: colors.tintNeutral, ink: colors.muted };
  }
}

function Day({ item, onPress }: { item: DayChip; onPress?: () => void }) {
  const { background, ink } = toneColors(item.tone);
  // Selection outranks the tone and today: a selected day is navy with light text. Today
  // unselected keeps its tone's background and gets the ring and a darker figure.
  const { isSelected, isToday } = item;
  return (
    <PressableRow onPress={onPress} name={item.a11yLabel} selected={isSelected} style={styles.day}>
      <View
        style={[
          styles.chip,
          { backgroundColor: isSelected ? colors.navy : background },
          (isSelected || isToday) && styles.ringed,
        ]}
      >
        <Text size={scale(9)} weight="bold" color={isSelected ? colors.onBrandMuted : ink}>
          {item.weekdayLabel}
        </Text>
        <Text
          size={scale(13)}
          weight="extrabold"
          color={isSelected ? colors.onBrand : isToday ? colors.brandInk : ink}
        >
          {item.dayLabel}
        </Text>
      </View>
    </PressableRow>
  );
}

const styles = themedStyleSheet((palette) => ({
  // The room between the chips belongs to their buttons, which a thumb then finds.
  strip: { marginHorizontal: -GAP / 2 },
  day: { paddingHorizontal: GAP / 2, borderRadius: radius.md, outlineOffset: -2 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(38),
    height: scale(48),
    borderRadius: radius.md,
  },
  ringed: { borderWidth: 2, borderColor: palette.gold },
}));
