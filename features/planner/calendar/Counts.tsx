import { View } from 'react-native';

import type { PlannerCalendarData } from '@/data/planner/calendar';
import { useTranslation } from '@/i18n/useTranslation';
import { StatTile } from '@/shell/uiKit';

interface Props {
  calendar: PlannerCalendarData | undefined;
  loading: boolean;
  year: number;
}

export function Counts({ calendar, loading, year }: Props) {
  const { t } = useTranslation();
  return (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <StatTile
        label={t('planner.thisMonth')}
        value={calendar?.thisMonth.count}
        // Its place is kept, so that the calendar doesn't move while months are leafed through.
        sub={calendar?.thisMonth.changeText ?? '…'}
        loading={loading}
      />
      <StatTile
        label={t('planner.eventsInYear', { label: calendar?.thisYear.label || String(year) })}
        value={calendar?.thisYear.count}
        loading={loading}
      />
    </View>
  );
}
