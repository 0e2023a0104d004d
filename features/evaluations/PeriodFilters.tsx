import { MONTH_KEYS } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterPicker } from '@/shell/uiKit';

import { selectableYears } from './years';

interface YearProps {
  value: number | undefined;
  onChange: (year: number | undefined) => void;
}

export function YearFilter({ value, onChange }: YearProps) {
  const { t } = useTranslation();
  return (
    <FilterPicker
      label={t('coachEvaluations.filters.year')}
      allLabel={t('coachEvaluations.filters.allYears')}
      options={selectableYears().map((year) => ({ id: year, label: String(year) }))}
      value={value ?? null}
      onChange={(year) => onChange(year ?? undefined)}
    />
  );
}

interface MonthProps {
  value: number | undefined;
  onChange: (month: number | undefined) => void;
}

export function MonthFilter({ value, onChange }: MonthProps) {
  const { t } = useTranslation();
  return (
    <FilterPicker
      label={t('coachEvaluations.filters.month')}
      allLabel={t('coachEvaluations.filters.allMonths')}
      options={MONTH_KEYS.map((key, index) => ({ id: index + 1, label: t(`dates.months.${key}`) }))}
      value={value ?? null}
      onChange={(month) => onChange(month ?? undefined)}
    />
  );
}
