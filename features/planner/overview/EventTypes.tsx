import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { PlannerEventType, PlannerOverview } from '../records/overview';
import { Donut } from './Donut';
import { FigureRow } from './FigureRow';

interface Props {
  types: PlannerOverview['eventTypes'];
  total: number;
}

export function EventTypes({ types, total }: Props) {
  const { t } = useTranslation();
  return (
    <PressableCard icon="donut_large" title={t('planner.eventTypesDistribution')}>
      <View style={styles.content}>
        <Donut
          slices={types.map(({ type, count }) => ({
            label: t(`planner.types.${type}`),
            value: count,
            color: typeColor(type),
          }))}
          figure={total}
          unit={t('planner.eventUnit', { count: total })}
        />
        <View style={styles.legend}>
          {types.map(({ type, share }) => (
            <FigureRow
              key={type}
              name={t(`planner.types.${type}`)}
              figure={`${share}%`}
              color={typeColor(type)}
            />
          ))}
        </View>
      </View>
    </PressableCard>
  );
}

function typeColor(type: PlannerEventType): string {
  switch (type) {
    case 'championships':
      return colors.gold;
    case 'training_sessions':
      return colors.orange;
    case 'camps':
      return colors.green;
    case 'special_events':
      return colors.brandInk;
  }
}

const styles = themedStyleSheet(() => ({
  // On a narrow phone the names stand below, where each has a line.
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginTop: 12,
  },
  legend: { flexGrow: 1, flexBasis: 150 },
}));
