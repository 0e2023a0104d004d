import { View } from 'react-native';

import type { PlannerCalendarData } from '@/data/planner/calendar';
import { useTranslation } from '@/i18n/useTranslation';
import { StatTile } from '@/shell/uiKit';

interface Props extends Pick<PlannerCalendarData, 'thisMonth' | 'thisYear'> {
  year: number;
}

export function Counts({ thisMonth, thisYear, year }: Props) {
  const { t } = useTranslation();
  return (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <StatTile label={t('planner.thisMonth')} value={thisMonth.count} sub={thisMonth.changeText} />
      <StatTile
        label={t('planner.eventsInYear', { label: thisYear.label || String(year) })}
        value={thisYear.count}
      />
    </View>
  );
}
