import { COMPETITION_CATEGORIES } from '@/data/competitions/types';
import { ATTENDANCE_PER } from '@/data/teams/choices';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormHint, FormTextInput, RecordsSelect } from '@/shell/uiKit';

import { useKpisBySport } from '../hooks';
import type { PartProps } from './part';

const GENDERS = ['M', 'F', 'B'] as const;

/** Who may take part, and what is written down of them. */
export function EligibilityFields({ fields, change, asks }: PartProps) {
  const { t } = useTranslation();
  const { category, gender, fromAge, toAge } = fields;
  const fits = toAge === '' || !(Number(fromAge) > Number(toAge));
  return (
    <>
      {asks.category && (
        <ChoiceSelect
          label={t('competitions.form.category')}
          placeholder={t('competitions.form.categoryPlaceholder')}
          required={asks.categoryIsNeeded}
          choices={COMPETITION_CATEGORIES.map((id) => ({
            id: id as string,
            name: t(`competitions.category.${id}`),
          }))}
          value={category}
          storedName={category}
          onChange={(id) => change({ category: id })}
          hint={asks.categoryIsNeeded && !category ? t('competitions.form.categoryRequiredHint') : undefined}
        />
      )}
      {asks.gender && (
        <ChoiceSelect
          label={t('competitions.form.gender')}
          placeholder={t('competitions.form.genderPlaceholder')}
          choices={GENDERS.map((id) => ({ id: id as string, name: t(`competitions.gender.${id}`) }))}
          value={gender}
          storedName={gender}
          onChange={(id) => change({ gender: id })}
        />
      )}
      {asks.ages && (
        <>
          <FieldPair>
            <FormTextInput
              label={t('competitions.form.fromAge')}
              placeholder="0"
              keyboardType="number-pad"
              value={fromAge}
              onChangeText={(age) => change({ fromAge: age })}
            />
            <FormTextInput
              label={t('competitions.form.toAge')}
              placeholder="99"
              keyboardType="number-pad"
              value={toAge}
              onChangeText={(age) => change({ toAge: age })}
              error={fits ? undefined : t('competitions.form.ageOrderError')}
            />
          </FieldPair>
          {fits && <FormHint>{t('competitions.form.ageHint')}</FormHint>}
        </>
      )}
      {asks.attendance && (
        <ChoiceSelect
          label={t('competitions.form.attendPer')}
          placeholder={t('competitions.form.attendPerPlaceholder')}
          choices={ATTENDANCE_PER.map((id) => ({ id, name: t(`teams.attendancePer.${id}`) }))}
          value={fields.attendPer}
          onChange={(id) => change({ attendPer: id })}
        />
      )}
      {asks.kpis && <KpiField fields={fields} change={change} />}
    </>
  );
}

function KpiField({ fields: { sportId, kpiIds }, change }: Omit<PartProps, 'asks'>) {
  const { t } = useTranslation();
  const kpis = useKpisBySport(sportId);
  const placeholder = kpis.isLoading ? 'competitions.form.loadingKpis' : 'competitions.form.kpisPlaceholder';
  return (
    <RecordsSelect
      required
      label={t('competitions.form.kpis')}
      placeholder={t(sportId ? placeholder : 'competitions.form.pickSportFirst')}
      emptyLabel={sportId ? undefined : t('competitions.form.pickSportFirst')}
      records={kpis.data ?? []}
      query={kpis}
      chosen={kpiIds}
      onChange={(chosen) => change({ kpiIds: chosen.map(({ id }) => id) })}
    />
  );
}
