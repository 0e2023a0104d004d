import { MONTH_KEYS } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterSelect, FormSelect } from '@/shell/uiKit';

import { selectableYears, useThisYear } from './years';

interface Props {
  value: number | undefined;
  onChange: (value: number | undefined) => void;
}

export function YearFilter({ value, onChange }: Props) {
  const { t } = useTranslation();
  const years = selectableYears(useThisYear());
  return (
    <FilterSelect
      label={t('coachEvaluations.filters.year')}
      allLabel={t('coachEvaluations.filters.allYears')}
      choices={years.map((year) => ({ id: String(year), name: String(year) }))}
      value={value?.toString()}
      onChange={(year) => onChange(year ? Number(year) : undefined)}
    />
  );
}

/** Whoever chooses a month means that of the year in view, also when the next one has come. */
export function MonthFilter({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterSelect
      label={t('coachEvaluations.filters.month')}
      allLabel={t('coachEvaluations.filters.allMonths')}
      choices={MONTH_KEYS.map((key, index) => ({ id: String(index + 1), name: t(`dates.months.${key}`) }))}
      value={value?.toString()}
      onChange={(month) => onChange(month ? Number(month) : undefined)}
    />
  );
}

interface YearProps {
  value: number;
  onChange: (year: number) => void;
}

/** For figures that are always those of one year. */
export function OneYear({ value, onChange }: YearProps) {
  const { t } = useTranslation();
  const years = selectableYears(useThisYear());
  return (
    <FormSelect
      required={false}
      label={t('coachEvaluations.filters.year')}
      options={years.map(String)}
      value={String(value)}
      onChange={(year) => onChange(Number(year))}
    />
  );
}
