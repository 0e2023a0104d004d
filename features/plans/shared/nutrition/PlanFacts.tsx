import { numberIn } from '@/core/words/numbers';
import type { NutritionPlan } from '@/data/plans/nutrition/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Facts } from '@/shell/uiKit';

import { kilos, periodOf, wordFor } from './words';

/** What the plan is for, and what it counts with. */
export function PlanFacts({ plan }: { plan: NutritionPlan }) {
  const { t } = useTranslation();
  const { goal, planType, mealsPerDay, waterIntake, activityLevel, bmr } = plan.detail;
  const facts = [
    { label: t('aiPlans.nutrition.goal'), value: goal },
    { label: t('aiPlans.nutrition.planType'), value: planType },
    { label: t('aiPlans.card.period'), value: periodOf(plan, t) || '—' },
    { label: t('aiPlans.card.current'), value: kilos(plan.currentWeight, t) || '—' },
    { label: t('aiPlans.card.target'), value: kilos(plan.targetWeight, t) || '—' },
    { label: t('aiPlans.nutrition.mealsPerDay'), value: mealsPerDay ? String(mealsPerDay) : '' },
    {
      label: t('aiPlans.nutrition.water'),
      value: waterIntake && t('aiPlans.nutrition.litres', { amount: waterIntake }),
    },
    { label: t('aiPlans.nutrition.activity'), value: activityLevel && wordFor('activity', activityLevel, t) },
    {
      label: t('aiPlans.nutrition.bmr'),
      value: bmr && t('aiPlans.nutrition.kcal', { amount: numberIn(bmr) ?? bmr }),
    },
  ];
  return (
    <Card>
      <Facts bare whole items={facts.filter(({ value }) => value !== '')} />
    </Card>
  );
}
