import { View } from 'react-native';

import { MONTH_KEYS } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { MiniBars, PressableCard } from '@/shell/uiKit';

/** January first. */
export function EventsByMonth({ months }: { months: readonly number[] }) {
  const { t } = useTranslation();
  return (
    <PressableCard icon="calendar_month" title={t('planner.eventsByMonth')}>
      <View style={{ marginTop: 12 }}>
        <MiniBars
          data={MONTH_KEYS.map((key, index) => ({
            label: t(`dashboard.month.${key}`),
            value: months[index] ?? 0,
          }))}
        />
      </View>
    </PressableCard>
  );
}
