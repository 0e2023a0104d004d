import { MONTH_KEYS, monthOf } from '@/core/dates/months';
import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormSelect } from '@/shell/uiKit';

import { selectableYears } from '../../years';
import { FORM_STATUSES } from './fields';
import type { Fields } from './fields';

interface Props {
  fields: Fields;
  change: (changes: Partial<Fields>) => void;
}

export function PeriodFields({ fields: { year, month, status }, change }: Props) {
  const { t } = useTranslation();
  const months = MONTH_KEYS.map((key) => t(`dates.months.${key}`));
  return (
    <>
      <FieldPair>
        <FormSelect
          label={t('coachEvaluations.filters.year')}
          options={selectableYears(monthOf(useDayNow()).year).map(String)}
          value={year ? String(year) : null}
          onChange={(text) => change({ year: Number(text) })}
        />
        <FormSelect
          label={t('coachEvaluations.filters.month')}
          options={months}
          value={months[month - 1] ?? null}
          onChange={(name) => change({ month: months.indexOf(name) + 1 })}
        />
      </FieldPair>
      <ChoiceSelect
        required={false}
        label={t('coachEvaluations.form.status')}
        hint={t('coachEvaluations.form.statusHint')}
        choices={FORM_STATUSES.map((id) => ({ id, name: t(`coachEvaluations.evaluationStatus.${id}`) }))}
        value={status}
        onChange={(chosen) => change({ status: chosen })}
      />
    </>
  );
}
