import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { FigureLine } from '@/shell/uiKit';

import type { PlannerCalendarData } from '../records/calendar';

interface Props {
  calendar: PlannerCalendarData | undefined;
  loading: boolean;
  year: number;
}

export function Counts({ calendar, loading, year }: Props) {
  const { t } = useTranslation();
  return (
    <FigureLine
      figures={[
        {
          label: inOneLine([t('planner.thisMonth'), calendar?.thisMonth.changeText]),
          value: calendar?.thisMonth.count,
          loading,
        },
        {
          label: t('planner.eventsInYear', { label: calendar?.thisYear.label || String(year) }),
          value: calendar?.thisYear.count,
          loading,
        },
      ]}
    />
  );
}
