/*
 * Puts a row of weekday headings above one row for each week and leaves the drawing of a day to
 * the caller. A null cell becomes a blank with the same flex, so that the days after it stay under
 * their own weekday.
 */
import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WEEKDAY_KEYS } from '@/core/dates/months';
import type { CalendarCell } from '@/core/dates/weeks';
import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';

interface Props {
  /**
   * Position alone puts a day under its heading, so a week needs an entry for each weekday. A
   * month that begins on a Wednesday starts with three nulls, and day 1 comes fourth.
   */
  weeks: readonly (readonly (CalendarCell | null)[])[];
  /** Draws a day, which takes a seventh of the width. */
  children: (day: CalendarCell) => ReactNode;
}

/** Weeks under the initials of their days, Sunday first. */
export function WeekGrid({ weeks, children }: Props) {
  const { t } = useTranslation();
  // Keys are positions and not dates, so another month updates the cells in place. What the caller
  // draws must itself take `flex: 1` to match the headings and blanks.
  return (
    <View>
      <View style={styles.week}>
        {WEEKDAY_KEYS.map((weekday) => (
          <Text
            key={weekday}
            align="center"
            size="caption"
            weight="bold"
            color={colors.muted}
            style={styles.weekday}
          >
            {t(`dates.weekdays.${weekday}`)}
          </Text>
        ))}
      </View>
      {weeks.map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) =>
            day ? (
              <Fragment key={weekday}>{children(day)}</Fragment>
            ) : (
              <View key={weekday} style={styles.blank} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 4 },
  blank: { flex: 1 },
});
