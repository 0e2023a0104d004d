import { View } from 'react-native';

import type { useTeamCalendar } from '@/data/attendance/hooks';
import { Card, LoadingOverlay, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { MonthHeader } from '@/ui/time/MonthHeader';
import { PlannerCalendar } from '@/ui/time/PlannerCalendar';

import { trainingEvents } from './trainingEvents';

export interface ShownMonth {
  year: number;
  /** 0 (January) to 11. */
  month: number;
  /** The chosen day, "YYYY-MM-DD". */
  day: string | null;
}

export function thisMonth(): ShownMonth {
  const today = new Date();
  return { year: today.getFullYear(), month: today.getMonth(), day: null };
}

interface Props {
  calendar: ReturnType<typeof useTeamCalendar>;
  hint: string;
  shown: ShownMonth;
  onShow: (shown: ShownMonth) => void;
}

/** The days on which a team trains. Without an answer there are none to show, not even free ones. */
export function TrainingDays({ calendar, hint, shown, onShow }: Props) {
  const { data, isLoading, isLoadingError: failed } = calendar;
  const { year, month, day } = shown;
  return (
    <Card style={styles.card}>
      <MonthHeader year={year} month={month} onChange={(next) => onShow({ ...next, day: null })} />
      {!failed && (
        <>
          <Text align="center" size="small" color={colors.mutedAlt}>
            {hint}
          </Text>
          <View>
            <PlannerCalendar
              view="month"
              year={year}
              month={month}
              events={data ? trainingEvents(data) : []}
              selectedDate={day}
              onSelectDate={(date) => onShow({ ...shown, day: date })}
              colorForEvent={() => colors.brandInk}
            />
            <LoadingOverlay visible={isLoading} size={64} style={styles.loading} />
          </View>
        </>
      )}
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 8 },
  loading: { backgroundColor: palette.surface },
}));
