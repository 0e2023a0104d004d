import { Pressable, View } from 'react-native';

import { isIsoWithin } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { monthGrid } from '@/core/dates/monthGrid';
import type { DayCell } from '@/core/dates/monthGrid';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Text } from '@/ui/base/Text';

const WEEKDAYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

interface MonthDaysProps {
  year: number;
  month: number;
  value: IsoDate;
  today: IsoDate;
  min?: IsoDate;
  max?: IsoDate;
  onChoose: (date: IsoDate) => void;
}

export function MonthDays({ year, month, value, today, min, max, onChoose }: MonthDaysProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.grid}>
      <View style={styles.week}>
        {WEEKDAYS.map((weekday) => (
          <Text
            key={weekday}
            align="center"
            size="caption"
            weight="bold"
            color={colors.mutedAlt}
            style={styles.weekday}
          >
            {t(`dates.weekdays.${weekday}`)}
          </Text>
        ))}
      </View>
      {monthGrid(year, month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((cell, weekday) =>
            cell ? (
              <Day
                key={weekday}
                cell={cell}
                selected={cell.date === value}
                isToday={cell.date === today}
                disabled={!isIsoWithin(cell.date, min, max)}
                onPress={() => onChoose(cell.date)}
              />
            ) : (
              <View key={weekday} style={styles.day} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

interface DayProps {
  cell: DayCell;
  selected: boolean;
  isToday: boolean;
  disabled: boolean;
  onPress: () => void;
}

function Day({ cell, selected, isToday, disabled, onPress }: DayProps) {
  const ink = selected ? colors.onBrand : disabled ? colors.faint : colors.ink;
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={cell.date}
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
            {cell.day}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  grid: { paddingHorizontal: 14, paddingBottom: 12 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 8 },
  day: { flex: 1, aspectRatio: 1, padding: 2 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.md },
  pressed: { backgroundColor: palette.tintNeutral },
  selected: { backgroundColor: palette.navy },
  today: { borderWidth: 1.5, borderColor: palette.gold },
}));
