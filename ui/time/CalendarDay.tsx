import { Pressable, View } from 'react-native';

import type { CalendarCell } from '@/core/dates/weeks';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Text } from '@/ui/base/Text';

const MOST_DOTS = 3;

interface Props extends CalendarCell {
  isToday: boolean;
  selected: boolean;
  /** The colour of each event of the day; the first few are drawn. */
  dots: readonly string[];
  onPress: () => void;
}

export function CalendarDay({ date, day, inMonth, isToday, selected, dots, onPress }: Props) {
  const { t } = useTranslation();
  const ink = selected ? colors.onBrand : inMonth ? colors.ink : colors.faint;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={
        dots.length > 0 ? t('planner.dayWithEventsA11y', { date, count: dots.length }) : date
      }
      {...chosenState(selected)}
      style={({ pressed }) => [styles.day, pressed && styles.pressed]}
    >
      <View style={[styles.face, isToday && styles.today, selected && styles.selected]}>
        <Text size="small" weight={isToday || selected ? 'extrabold' : 'semibold'} color={ink}>
          {day}
        </Text>
        <View style={styles.dots}>
          {dots.slice(0, MOST_DOTS).map((color, index) => (
            <View key={index} style={[styles.dot, { backgroundColor: selected ? colors.onBrand : color }]} />
          ))}
        </View>
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  day: { flex: 1, height: 44 },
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
