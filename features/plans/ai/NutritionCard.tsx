import { memo } from 'react';
import { View } from 'react-native';

import type { NutritionPlan } from '@/data/plans/nutrition/records';
import { kilos, periodOf, wordFor } from '@/features/plans/shared/nutrition/words';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Facts, Icon, MetaLine, RowCard, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { PlanHead } from './PlanHead';

interface Props {
  plan: NutritionPlan;
  onOpen: (plan: NutritionPlan) => void;
}

export const NutritionCard = memo(function NutritionCard({ plan, onOpen }: Props) {
  const { t } = useTranslation();
  const { status, creationDate } = plan;
  return (
    <RowCard
      onPress={() => onOpen(plan)}
      accessibilityHint={t('aiPlans.card.openNutrition', { name: plan.playerName })}
    >
      <PlanHead
        plan={plan}
        meta={listed(plan.sports)}
        status={
          status && (
            <TonePill
              tone={/achiev|complete/i.test(status) ? 'positive' : 'negative'}
              label={wordFor('status', status, t)}
            />
          )
        }
      />
      <Facts
        columns={4}
        items={[
          { label: t('aiPlans.card.period'), value: periodOf(plan, t) },
          { label: t('aiPlans.card.target'), value: kilos(plan.targetWeight, t) },
          { label: t('aiPlans.card.current'), value: kilos(plan.currentWeight, t) },
          { label: t('aiPlans.card.progress'), value: kilos(plan.progress, t) },
        ]}
      />
      <View style={styles.foot}>
        <View style={styles.date}>
          {creationDate !== '' && <MetaLine icon="calendar_month" text={longDate(creationDate)} />}
        </View>
        <Text size="small" weight="extrabold" color={colors.brandInk}>
          {t('aiPlans.card.view')}
        </Text>
        <Icon name="chevron_right" size={18} color={colors.brandInk} />
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  foot: { flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1 },
}));
