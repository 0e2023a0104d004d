import { memo } from 'react';

import type { NutritionPlan } from '@/data/plans/nutrition/records';
import { kilos, periodOf, wordFor } from '@/features/plans/shared/nutrition/words';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Facts, TonePill } from '@/shell/uiKit';

import { PlanCard } from './PlanCard';

interface Props {
  plan: NutritionPlan;
  onOpen: (plan: NutritionPlan) => void;
}

export const NutritionCard = memo(function NutritionCard({ plan, onOpen }: Props) {
  const { t } = useTranslation();
  const { status } = plan;
  return (
    <PlanCard
      plan={plan}
      meta={listed(plan.sports)}
      date={plan.creationDate}
      status={
        status && (
          <TonePill
            tone={/achiev|complete/i.test(status) ? 'positive' : 'negative'}
            label={wordFor('status', status, t)}
          />
        )
      }
      hint={t('aiPlans.card.openNutrition', { name: plan.playerName })}
      onPress={() => onOpen(plan)}
    >
      <Facts
        columns={4}
        items={[
          { label: t('aiPlans.card.period'), value: periodOf(plan, t) },
          { label: t('aiPlans.card.target'), value: kilos(plan.targetWeight, t) },
          { label: t('aiPlans.card.current'), value: kilos(plan.currentWeight, t) },
          { label: t('aiPlans.card.progress'), value: kilos(plan.progress, t) },
        ]}
      />
    </PlanCard>
  );
});
