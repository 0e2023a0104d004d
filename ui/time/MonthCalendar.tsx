import { View } from 'react-native';

import type { Span } from '@/core/dates/spans';
import type { ShownMonth } from '@/core/dates/useShown';
import { themedStyleSheet } from '@/theme';
import { LoadingOverlay } from '@/ui/screen/LoadingOverlay';
import { Card } from '@/ui/surface/Card';

import { MonthHeader } from './MonthHeader';
import { PlannerCalendar } from './PlannerCalendar';

interface Props<Event> {
  shown: ShownMonth;
  onShow: (shown: ShownMonth) => void;
  /** A week of the month: that of the chosen day, else of today, else the first. */
  view?: 'month' | 'week';
  /** The month is named, and left, elsewhere. */
  headless?: boolean;
  /** What the dots mean. */
  hint?: string;
  /** Undefined without an answer: then there are no days to show, not even free ones. */
  events: readonly Event[] | undefined;
  loading: boolean;
  colorForEvent: (event: Event) => string;
}

/** The card of a month: the way to its neighbours, and its days to choose from. */
export function MonthCalendar<Event extends Span>({
  shown,
  onShow,
  view = 'month',
  headless = false,
  hint,
  events,
  loading,
  colorForEvent,
}: Props<Event>) {
  const { month, year, day } = shown;
  return (
    <Card style={styles.card}>
      {!headless && (
        <MonthHeader
          month={month}
          year={year}
          hint={hint}
          onChange={(next) => onShow({ ...next, day: null })}
        />
      )}
      {(events || loading) && (
        <View>
          <PlannerCalendar
            view={view}
            year={year}
            month={month - 1}
            events={events ?? []}
            selectedDate={day}
            onSelectDate={(date) => onShow({ ...shown, day: date })}
            colorForEvent={colorForEvent}
          />
          <LoadingOverlay visible={loading} size={64} style={styles.loading} />
        </View>
      )}
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 8 },
  loading: { backgroundColor: palette.surface },
}));
