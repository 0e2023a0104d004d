import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { StatTile } from '@/shell/uiKit';

import type { PlannerCalendarData } from '../records/calendar';

interface Props {
  calendar: PlannerCalendarData | undefined;
  loading: boolean;
  year: number;
}

export function Counts({ calendar, loading, year }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <StatTile
        label={calendar?.thisMonth.changeText || t('planner.thisMonth')}
        value={calendar?.thisMonth.count}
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

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
