import { addDays } from '@/core/dates/weeks';
import { figure, numberIn } from '@/core/words/numbers';
import type { NutritionDay, NutritionPlan } from '@/data/plans/nutrition/records';
import type { Translate } from '@/i18n/translator';
import { writtenDate } from '@/i18n/writtenDate';

export const periodOf = ({ period }: NutritionPlan, t: Translate): string =>
  typeof period === 'number' ? t('aiPlans.days', { count: period }) : (period ?? '');

/** As a text, so that a minus stays before its number in Arabic. */
export const kilos = (amount: number | null, t: Translate): string =>
  amount === null ? '' : t('aiPlans.kilos', { amount: String(amount) });

/** "1875 kcal" */
export const energyText = (amount: string, unit: string, t: Translate): string =>
  `${figure(numberIn(amount) ?? amount)} ${t.code('dashboard.unit', unit)}`;

/** "Monday", whichever language the plan was written in. */
export function weekdayOf({ weekday }: NutritionDay): string {
  const place = ENGLISH_DAYS.indexOf(weekday.toLowerCase());
  return place < 0 ? weekday : writtenDate(addDays('2023-01-01', place), { weekday: 'long' });
}
const ENGLISH_DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** The server says some things in English words, whatever language they are read in. */
export const wordFor = (group: 'activity' | 'calories' | 'status', word: string, t: Translate): string =>
  t.code(`aiPlans.${group}`, word.replaceAll(' ', '_'), { defaultValue: word });
