import { MONTH_KEYS } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterSelect, FormSelect } from '@/shell/uiKit';

import { selectableYears } from './years';

interface Props {
  value: number | undefined;
  onChange: (value: number | undefined) => void;
}

export function YearFilter({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterSelect
      label={t('coachEvaluations.filters.year')}
      allLabel={t('coachEvaluations.filters.allYears')}
      choices={selectableYears().map((year) => ({ id: String(year), name: String(year) }))}
      value={value?.toString()}
      onChange={(year) => onChange(year ? Number(year) : undefined)}
    />
  );
}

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
  return (
    <FormSelect
      required={false}
      label={t('coachEvaluations.filters.year')}
      options={selectableYears().map(String)}
      value={String(value)}
      onChange={(year) => onChange(Number(year))}
    />
  );
}
