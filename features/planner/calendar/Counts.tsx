import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Skeleton, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { PlannerCalendarData } from '../records/calendar';

interface Props {
  /** None while it comes. */
  calendar: PlannerCalendarData | undefined;
  year: number;
}

export function Counts({ calendar, year }: Props) {
  const { t } = useTranslation();
  const { thisMonth, thisYear } = calendar ?? {};
  const counts = [
    { label: thisMonth?.changeText || t('planner.thisMonth'), count: thisMonth?.count },
    { label: t('planner.eventsInYear', { label: thisYear?.label || String(year) }), count: thisYear?.count },
  ];
  return (
    <View style={styles.row}>
      {counts.map(({ label, count }, place) => (
        <Card key={place} accessible padding={14} style={styles.count}>
          {count === undefined ? (
            <Skeleton width={44} height={20} label={label} style={styles.coming} />
          ) : (
            <Text size="figure" weight="extrabold" style={styles.figure}>
              {count}
            </Text>
          )}
          <Text size="caption" weight="semibold" color={colors.muted}>
            {label}
          </Text>
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  count: { flex: 1, gap: 4 },
  figure: { lineHeight: 24 },
  // As high as the figure.
  coming: { marginVertical: 2 },
});
