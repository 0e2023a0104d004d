import type { NutritionPlan } from '@/data/plans/nutrition/records';
import type { Translate } from '@/i18n/translator';

export const periodOf = ({ period }: NutritionPlan, t: Translate): string =>
  typeof period === 'number' ? t('aiPlans.days', { count: period }) : (period ?? '');

export const kilos = (amount: number | null, t: Translate): string =>
  amount === null ? '' : t('aiPlans.kilos', { amount });
