import type { NutritionPlan } from '@/data/plans/nutrition/records';
import type { Translate } from '@/i18n/translator';

export const periodOf = ({ period }: NutritionPlan, t: Translate): string =>
  typeof period === 'number' ? t('aiPlans.days', { count: period }) : (period ?? '');

/** As a text, so that a minus stays before its number in Arabic. */
export const kilos = (amount: number | null, t: Translate): string =>
  amount === null ? '' : t('aiPlans.kilos', { amount: String(amount) });

/** The server says some things in English words, whatever language they are read in. */
export const wordFor = (group: 'activity' | 'calories' | 'status', word: string, t: Translate): string =>
  t.code(`aiPlans.${group}`, word.toLowerCase().replaceAll(' ', '_'), { defaultValue: word });
