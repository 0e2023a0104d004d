import { useState } from 'react';
import { View } from 'react-native';

import { todayIso, toIsoDate } from '@/core/dates/dateValues';
import { WEEKDAY_KEYS } from '@/core/dates/names';
import { eventDays } from '@/core/dates/spans';
import type { Span } from '@/core/dates/spans';
import { monthWeeks, weekAround } from '@/core/dates/weeks';
import type { CalendarCell } from '@/core/dates/weeks';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import { CalendarDay } from './CalendarDay';

interface Props<Event> {
  view: 'month' | 'week';
  year: number;
  /** 0 (January) to 11. */
  month: number;
  events: readonly Event[];
  /** "YYYY-MM-DD" */
  selectedDate: string | null | undefined;
  /** Gets null when the chosen day is tapped again. */
  onSelectDate: (date: string | null) => void;
  colorForEvent: (event: Event) => string;
}

/** A month or a week with a dot for each event. Its owner decides what it shows. */
export function PlannerCalendar<Event extends Span>({
  view,
  year,
  month,
  events,
  selectedDate,
  onSelectDate,
  colorForEvent,
}: Props<Event>) {
  const { t } = useTranslation();
  const [today] = useState(todayIso);
  const weeks =
    view === 'month'
      ? monthWeeks(year, month)
      : [weekAround(anchorOf(selectedDate, today, year, month), month)];
  const eventsByDay = byDay(events, weeks);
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
          {week.map((cell, weekday) =>
            cell ? (
              <CalendarDay
                key={cell.date}
                cell={cell}
                isToday={cell.date === today}
                selected={cell.date === selectedDate}
                dots={(eventsByDay.get(cell.date) ?? []).map(colorForEvent)}
                onPress={() => onSelectDate(cell.date === selectedDate ? null : cell.date)}
              />
            ) : (
              <View key={weekday} style={styles.blank} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

export default PlannerCalendar;

function anchorOf(selected: string | null | undefined, today: string, year: number, month: number): string {
  const first = toIsoDate(year, month, 1);
  return selected || (today.slice(0, 7) === first.slice(0, 7) ? today : first);
}

/** Only the days in view, however far an event reaches. */
function byDay<Event extends Span>(events: readonly Event[], weeks: readonly (CalendarCell | null)[][]) {
  const cells = weeks.flat().filter((cell) => cell !== null);
  const [from, to] = [cells[0]?.date, cells.at(-1)?.date];
  const days = new Map<string, Event[]>();
  for (const event of events) {
    for (const day of eventDays(event, from, to)) {
      const there = days.get(day);
      if (there) there.push(event);
      else days.set(day, [event]);
    }
  }
  return days;
}

const styles = themedStyleSheet(() => ({
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 8 },
  blank: { flex: 1, aspectRatio: 1 },
}));
