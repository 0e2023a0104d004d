import type { ShownMonth } from '@/core/dates/useShown';
import type { useTeamCalendar } from '@/data/attendance/hooks';
import { MonthCalendar } from '@/shell/uiKit';
import { colors } from '@/theme';

import { trainingEvents } from '../teamCalendar/trainingEvents';

interface Props {
  calendar: ReturnType<typeof useTeamCalendar>;
  hint?: string;
  shown: ShownMonth;
  onShow: (shown: ShownMonth) => void;
}

/** The days on which a team trains. */
export function TrainingDays({ calendar: { data, isLoading }, ...month }: Props) {
  return (
    <MonthCalendar
      {...month}
      events={data && trainingEvents(data)}
      loading={isLoading}
      colorForEvent={() => colors.brandInk}
    />
  );
}
