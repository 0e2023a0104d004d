/*
 * Lets the user pick a month and a year side by side, as one value that the caller holds. The
 * selects work with texts, so each choice is turned back into a number and sent on together with
 * the unchanged other half.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { FormSelect } from '@/shell/uiKit';
import { filterYears } from '@/ui/time/dateValues';

import { MONTH_KEYS } from '../../calendar/names';
import { FieldPair } from './FieldPair';

/**
 * Worked out once, when the module loads, and shared by all renders.
 */
const YEARS = filterYears();

export interface MonthOfYear {
  /** 1 to 12. */
  month: number;
  year: number;
}

interface Props {
  value: MonthOfYear;
  onChange: (value: MonthOfYear) => void;
}

export function MonthFields({ value: { month, year }, onChange }: Props) {
  const { t } = useTranslation();
  // The position carries the meaning: month 3 shows months[2], and choosing that name gives 2 + 1
  // = 3 again.
  const months = MONTH_KEYS.map((key) => t(`dates.months.${key}`));
  return (
    <FieldPair>
      <FormSelect
        label={t('attendanceTabs.month')}
        options={months}
        value={months[month - 1] ?? null}
        onChange={(name) => onChange({ month: months.indexOf(name) + 1, year })}
      />
      <FormSelect
        label={t('attendanceTabs.year')}
        options={YEARS}
        value={String(year)}
        onChange={(text) => onChange({ month, year: Number(text) })}
      />
    </FieldPair>
  );
}

/**
 * Date counts months from 0, so a day in January gives 0 + 1 = 1. Both parts are read in the
 * device's time zone.
 */
export function monthOf(date: Date): MonthOfYear {
  return { month: date.getMonth() + 1, year: date.getFullYear() };
}
