/*
 * Two selects, one for the month and one for the year, that edit a single value. Each reports a
 * whole month and year, taking the part it doesn't change from the current value.
 */
import { filterYears } from '@/core/dates/dateValues';
import { MONTH_KEYS } from '@/core/dates/months';
import type { MonthOfYear } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { FieldPair } from '@/ui/form/field/FieldPair';
import { FormSelect } from '@/ui/form/select/FormSelect';

const YEARS = filterYears();

interface Props {
  value: MonthOfYear;
  onChange: (value: MonthOfYear) => void;
  yearFirst?: boolean;
  required?: boolean;
}

export function MonthFields({ value: { month, year }, onChange, yearFirst = false, required }: Props) {
  const { t } = useTranslation();
  // The select deals in names, so positions translate both ways: month 3 shows `months[2]`, and
  // picking that name gives index 2 + 1 = 3. The names must therefore differ from each other in
  // every language.
  const months = MONTH_KEYS.map((key) => t(`dates.months.${key}`));
  const fields = [
    <FormSelect
      key="month"
      required={required}
      label={t('kit.month')}
      options={months}
      value={months[month - 1] ?? null}
      onChange={(name) => onChange({ month: months.indexOf(name) + 1, year })}
    />,
    <FormSelect
      key="year"
      required={required}
      label={t('kit.year')}
      options={YEARS}
      value={String(year)}
      onChange={(text) => onChange({ month, year: Number(text) })}
    />,
  ];
  // `reverse` changes the array in place, which works only because the array is built anew on each
  // render.
  return <FieldPair>{yearFirst ? fields.reverse() : fields}</FieldPair>;
}
