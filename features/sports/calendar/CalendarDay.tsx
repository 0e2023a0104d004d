import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';

import type { PlannerEvent } from './events';
import type { CalendarCell } from './weeks';

const MOST_DOTS = 3;

interface Props {
  cell: CalendarCell;
  isToday: boolean;
  selected: boolean;
  events: readonly PlannerEvent[];
  colorForEvent: (event: PlannerEvent) => string;
  onPress: () => void;
}

export function CalendarDay({ cell, isToday, selected, events, colorForEvent, onPress }: Props) {
  const { t } = useTranslation();
  const { date, day, inMonth } = cell;
  const ink = selected ? colors.onBrand : inMonth ? colors.ink : colors.faint;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={
        events.length > 0 ? t('planner.dayWithEventsA11y', { date, count: events.length }) : date
      }
      {...chosenState(selected)}
      style={({ pressed }) => [styles.day, pressed && styles.pressed]}
    >
      <View style={[styles.face, isToday && styles.today, selected && styles.selected]}>
        <Text size="small" weight={isToday || selected ? 'extrabold' : 'semibold'} color={ink}>
          {day}
        </Text>
        <View style={styles.dots}>
          {events.slice(0, MOST_DOTS).map((event) => (
            <View
              key={event.id}
              style={[styles.dot, { backgroundColor: selected ? colors.onBrand : colorForEvent(event) }]}
            />
          ))}
        </View>
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  day: { flex: 1, aspectRatio: 1 },
  pressed: { opacity: 0.6 },
  face: {
    flex: 1,
    margin: 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  today: { borderWidth: 2, borderColor: palette.gold },
  selected: { backgroundColor: palette.navy },
  dots: { flexDirection: 'row', gap: 3, height: 5 },
  dot: { width: 5, height: 5, borderRadius: 3 },
}));
