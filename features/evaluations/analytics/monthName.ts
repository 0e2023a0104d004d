import { monthKey } from '@/core/dates/months';
import type { AnalyticsMonthPoint } from '@/data/evaluations/analytics';
import type { Translate } from '@/i18n/translator';

/** The server's names are English. */
export const monthName = ({ month }: Pick<AnalyticsMonthPoint, 'month'>, t: Translate): string =>
  t(`dashboard.month.${monthKey(month)}`);
