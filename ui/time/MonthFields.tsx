import { filterYears } from '@/core/dates/dateValues';
import { MONTH_KEYS } from '@/core/dates/names';
import { useTranslation } from '@/i18n/useTranslation';
import { FieldPair } from '@/ui/form/FieldPair';
import { FormSelect } from '@/ui/form/FormSelect';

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
  const months = MONTH_KEYS.map((key) => t(`dates.months.${key}`));
  return (
    <FieldPair>
      <FormSelect
        label={t('sports.teamDetail.month')}
        options={months}
        value={months[month - 1] ?? null}
        onChange={(name) => onChange({ month: months.indexOf(name) + 1, year })}
      />
      <FormSelect
        label={t('sports.teamDetail.year')}
        options={YEARS}
        value={String(year)}
        onChange={(text) => onChange({ month, year: Number(text) })}
      />
    </FieldPair>
  );
}

export function monthOf(date: Date): MonthOfYear {
  return { month: date.getMonth() + 1, year: date.getFullYear() };
}
