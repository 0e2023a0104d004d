/*
 * Draws one month as a grid of days to tap. `monthWeeks` supplies the weeks, and `WeekGrid` lays
 * them out and calls back for each day that isn't blank. Comparing that day with the value, the
 * start, today and the bounds decides how it looks and whether it can be pressed. Nothing is kept
 * here: a tap hands the day's ISO date to `onChoose`.
 */
import { Pressable, View } from 'react-native';

import { isIsoWithin } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import type { MonthOfYear } from '@/core/dates/months';
import { monthWeeks } from '@/core/dates/weeks';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { opensDialog } from '@/ui/base/keyboardFocus';
import { Text } from '@/ui/base/Text';

import { WeekGrid } from './WeekGrid';

interface MonthDaysProps extends MonthOfYear {
  value: IsoDate;
  /** Where the keyboard begins. */
  start: IsoDate;
  today: IsoDate;
  min?: IsoDate;
  max?: IsoDate;
  onChoose: (date: IsoDate) => void;
}

/**
 * The flags rest on plain text equality, so `value`, `start` and `today` must be written just as
 * the cells write their dates. An empty value matches no day, and nothing is then selected.
 */
export function MonthDays({ year, month, value, start, today, min, max, onChoose }: MonthDaysProps) {
  return (
    <View style={styles.grid}>
      <WeekGrid weeks={monthWeeks(month, year)}>
        {({ date, day }) => (
          <Day
            date={date}
            day={day}
            selected={date === value}
            isStart={date === start}
            isToday={date === today}
            disabled={!isIsoWithin(date, min, max)}
            onPress={() => onChoose(date)}
          />
        )}
      </WeekGrid>
    </View>
  );
}

interface DayProps {
  date: IsoDate;
  day: number;
  selected: boolean;
  /**
   * Only this day receives the `opensDialog` ref; a month that doesn't contain the start has no
   * such day.
   */
  isStart: boolean;
  /**
   * When today is also the selected day, the fill replaces the gold border, and the heavy weight
   * stays.
   */
  isToday: boolean;
  disabled: boolean;
  onPress: () => void;
}

function Day({ date, day, selected, isStart, isToday, disabled, onPress }: DayProps) {
  // `selected` is tested first because a value outside the bounds is both selected and disabled:
  // its ink must suit the navy fill, even though the day can't be pressed.
  const ink = selected ? colors.onBrand : disabled ? colors.faint : colors.ink;
  return (
    <Pressable
      ref={isStart ? opensDialog : undefined}
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={date}
      {...chosenState(selected)}
      aria-disabled={disabled}
      style={styles.day}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.face,
            pressed && styles.pressed,
            selected && styles.selected,
            isToday && !selected && styles.today,
          ]}
        >
          <Text weight={selected || isToday ? 'extrabold' : 'medium'} color={ink}>
            {day}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  grid: { paddingHorizontal: 14, paddingBottom: 12 },
  day: { flex: 1, aspectRatio: 1 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 2, borderRadius: radius.md },
  pressed: { backgroundColor: palette.tintNeutral },
  selected: { backgroundColor: palette.navy },
  today: { borderWidth: 1.5, borderColor: palette.gold },
}));
