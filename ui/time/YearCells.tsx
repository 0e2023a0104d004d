/*
 * Draws a page of years as a grid to choose from. The owner supplies the years and the one in
 * view, and gets the tapped year back; nothing is kept here. Years outside the bounds stay visible
 * but can't be pressed.
 */
import { Pressable, View } from 'react-native';

import type { IsoDate } from '@/core/dates/dateValues';
import { isYearWithin } from '@/core/dates/years';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Text } from '@/ui/base/Text';

interface YearCellsProps {
  years: number[];
  shown: number;
  min?: IsoDate;
  max?: IsoDate;
  onChoose: (year: number) => void;
}

export function YearCells({ years, shown, min, max, onChoose }: YearCellsProps) {
  return (
    <View style={styles.grid}>
      {years.map((year) => {
        // Marks the year the calendar is showing, which may differ from that of the chosen date
        // once the user has moved on.
        const selected = year === shown;
        // The bounds are full dates, so `isYearWithin` has to weigh a bare year against them.
        const disabled = !isYearWithin(year, min, max);
        // Selected goes before disabled, so that the ink suits the navy fill when both hold.
        const ink = selected ? colors.onBrand : disabled ? colors.faint : colors.ink;
        return (
          <Pressable
            key={year}
            onPress={() => onChoose(year)}
            disabled={disabled}
            accessibilityRole="button"
            {...chosenState(selected)}
            aria-disabled={disabled}
            style={styles.cell}
          >
            {({ pressed }) => (
              <View style={[styles.face, pressed && styles.pressed, selected && styles.selected]}>
                <Text weight={selected ? 'extrabold' : 'medium'} color={ink}>
                  {year}
                </Text>
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * At 25% four cells fill a row and the fifth wraps; the padding of 3 counts within that width and
 * so doesn't break the row.
 */
const styles = themedStyleSheet((palette) => ({
  grid: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'space-evenly',
    paddingHorizontal: 14,
    paddingBottom: 14,
  },
  cell: { width: '25%', padding: 3 },
  face: { alignItems: 'center', justifyContent: 'center', height: 64, borderRadius: radius.md },
  pressed: { backgroundColor: palette.tintNeutral },
  selected: { backgroundColor: palette.navy },
}));
