import { StyleSheet, View } from 'react-native';

import type { ShownMonth } from '@/core/dates/useShown';
import { useTranslation } from '@/i18n/useTranslation';
import { MonthHeader, SegmentedControl } from '@/shell/uiKit';

import type { CalendarFilter } from './choice';

interface Props {
  shown: ShownMonth;
  onShow: (shown: ShownMonth) => void;
  view: CalendarFilter['view'];
  onView: (view: CalendarFilter['view']) => void;
}

/** Which month it is, and how much of it shows. */
export function CalendarHead({ shown: { month, year }, onShow, view, onView }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.head}>
      <View style={styles.month}>
        <MonthHeader month={month} year={year} onChange={(next) => onShow({ ...next, day: null })} />
      </View>
      <View style={styles.view}>
        <SegmentedControl
          items={[
            { key: 'month', label: t('planner.viewMonth') },
            { key: 'week', label: t('planner.viewWeek') },
          ]}
          value={view}
          onChange={onView}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the second one gets a line, and fills it.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  month: { flexGrow: 1000, flexBasis: 210 },
  view: { flexGrow: 1, flexBasis: 124 },
});
