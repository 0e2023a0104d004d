import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { NutritionDay } from '@/data/plans/nutrition/records';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, Text, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { energyText, weekdayOf } from './words';

interface Props {
  day: NutritionDay;
  /** Its place in the plan, from 1. */
  number: number;
  unit: string;
  /** The meals. */
  children: ReactNode;
}

export function DayCard({ day, number, unit, children }: Props) {
  const { t } = useTranslation();
  const { date, totalCalories, explanation } = day;
  return (
    <Card style={{ gap: 14 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <View style={{ flex: 1, gap: 2 }}>
          <Text accessibilityRole="header" size="heading" weight="extrabold">
            {weekdayOf(day) || t('aiPlans.nutrition.dayNumber', { n: number })}
          </Text>
          {date !== '' && (
            <Text size="caption" weight="semibold" color={colors.muted}>
              {longDate(date)}
            </Text>
          )}
        </View>
        {totalCalories !== '' && (
          <TonePill tone="warning" icon="local_fire_department" label={energyText(totalCalories, unit, t)} />
        )}
      </View>
      {explanation !== '' && (
        <Text size="small" color={colors.inkSoft}>
          {explanation}
        </Text>
      )}
      {children}
    </Card>
  );
}
