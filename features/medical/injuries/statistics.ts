import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { firstGiven } from '@/data/shared/rows';

/** How often something happened, as a share of all injuries too where the server says so. */
export interface TopInjury {
  name: string;
  pct: number;
  count: number;
}

export interface MonthValue {
  label: (typeof MONTHS)[number];
  value: number;
}

export interface MedicalTrends {
  topInjuries: TopInjury[];
  byMonth: MonthValue[];
}

/** As the server writes them. */
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'] as const;
const COUNTS = ['count', 'injuries_count', 'value', 'total'];

export function toTrends(answer: unknown): MedicalTrends {
  const body = asRecord(unwrap(answer));
  return {
    topInjuries: pickArray(firstGiven(body, ['top_injuries', 'injury_types', 'by_type']), []).map((row) => ({
      name: pickString(row, ['name', 'injury_type', 'type', 'label'], '—'),
      pct: pickNumber(row, ['percentage', 'pct', 'percent']),
      count: pickNumber(row, COUNTS),
    })),
    byMonth: toMonthly(firstGiven(body, ['by_month', 'injuries_by_month', 'monthly', 'trends'])),
  };
}

export const toAnalytics = (answer: unknown): MonthValue[] =>
  toMonthly(firstGiven(unwrap(answer), ['by_month', 'injuries_by_month', 'monthly', 'data']));

/** A year's twelve months, from a list of months or a record by month. */
export function toMonthly(given: unknown): MonthValue[] {
  if (given instanceof Array) {
    const values = new Map(given.map((row, place) => [monthOf(row, place), pickNumber(row, COUNTS)]));
    return MONTHS.map((label, month) => ({ label, value: values.get(month) ?? 0 }));
  }
  return MONTHS.map((label, month) => {
    const value = firstGiven(given, [label, String(month + 1), label.toLowerCase()]);
    return { label, value: typeof value === 'number' ? value : 0 };
  });
}

/** 0 is January. A row that names no month stands for the one of its place. */
function monthOf(row: unknown, place: number): number {
  const name = pickString(row, ['month', 'month_name', 'label']).toLowerCase();
  const named = MONTHS.findIndex((label) => name.startsWith(label.toLowerCase()));
  return named >= 0 ? named : pickNumber(asRecord(row), ['month', 'month_number'], place + 1) - 1;
}
