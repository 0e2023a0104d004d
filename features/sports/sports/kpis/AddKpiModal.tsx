import { useAddKpi, useKpiCategories, useKpiMetrics, useUpdateKpi } from '@/data/kpis/hooks';
import type { Kpi } from '@/data/kpis/records';
import type { Sport } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, FormModal, FormTextInput, useApiErrorText } from '@/shell/uiKit';
import { ChoiceSelect } from '@/ui/form/ChoiceSelect';
import { useFormSave } from '@/ui/form/useFormSave';
import { useFormValues } from '@/ui/form/useFormValues';

import { linesOf, metricsIn, NEW_KPI, toUpdateInput } from './kpiFields';
import type { KpiFields } from './kpiFields';
import { MetricLines } from './MetricLines';

/** A KPI to edit, or one to add: a fresh one, or one that the server has refused before. */
export interface KpiForm {
  kpi?: Kpi;
  refused?: KpiFields;
}

interface Props {
  /** The form is open while there is one. */
  form: KpiForm | undefined;
  sports: readonly Sport[];
  /** The sport whose KPIs are on the screen. */
  sport: Sport;
  onClose: () => void;
  onRefused: (fields: KpiFields) => void;
}

export function AddKpiModal({ form, sports, sport, onClose, onRefused }: Props) {
  const { t } = useTranslation();
  const toText = useApiErrorText();
  const open = form !== undefined;
  const kpi = form?.kpi;
  const metrics = useKpiMetrics(kpi?.id ?? '');
  const categories = useKpiCategories(open);

  const storedFields = (): KpiFields | undefined => {
    if (!kpi) return form?.refused ?? { ...NEW_KPI, sportId: sport.id };
    if (!metrics.data || !categories.data) return undefined;
    const itsSport = kpi.sport && kpi.sport !== sport.name ? named(sports, kpi.sport) : sport;
    return {
      name: kpi.name,
      sportId: itsSport?.id ?? '',
      categoryId: named(categories.data, kpi.category)?.id ?? '',
      lines: linesOf(metrics.data),
      shown: metrics.data,
    };
  };
  const [fields, change] = useFormValues(open, storedFields(), NEW_KPI);
  const { name, sportId, categoryId, lines } = fields;

  const { mutateAsync: add } = useAddKpi();
  const updating = useFormSave(useUpdateKpi(), t('sports.updateKpiError'), onClose, toText);
  const save = () => {
    if (kpi) return updating.save({ id: kpi.id, input: toUpdateInput(fields, metrics.data ?? []) });
    onClose();
    add({
      name: name.trim(),
      sportId,
      categoryId: categoryId || null,
      metrics: metricsIn(lines).map((metric) => metric.name),
    }).catch((failure) => {
      Alert.alert(t('sports.addKpiError'), toText(failure));
      onRefused(fields);
    });
  };

  const complete = name.trim() !== '' && sportId !== '' && metricsIn(lines).length > 0;
  return (
    <FormModal
      visible={open}
      onClose={updating.close}
      onSubmit={save}
      icon="show_chart"
      eyebrow={t('sports.kpis')}
      title={t(kpi ? 'sports.kpiForm.editTitle' : 'sports.addKpi')}
      subtitle={t(kpi ? 'sports.kpiForm.editSubtitle' : 'sports.kpiForm.subtitle')}
      submitLabel={kpi && t('common.save')}
      submitAccessibilityLabel={t(kpi ? 'sports.kpiForm.a11ySaveChanges' : 'sports.kpiForm.a11ySave')}
      canSubmit={complete && !updating.isSaving}
      submitting={updating.isSaving}
      stored={kpi ? [metrics, categories] : categories}
    >
      <FormTextInput
        label={t('sports.kpiForm.name')}
        placeholder={t('sports.kpiForm.namePlaceholder')}
        value={name}
        onChangeText={(text) => change({ name: text })}
      />
      <ChoiceSelect
        label={t('sports.sport')}
        placeholder={t('sports.selectSport')}
        choices={sports.map((one) => ({ id: one.id, name: one.name, detail: one.branch }))}
        value={sportId}
        onChange={(id) => change({ sportId: id })}
      />
      <ChoiceSelect
        required={false}
        label={t('sports.kpiForm.category')}
        placeholder={t('sports.kpiForm.categoryPlaceholder')}
        choices={categories.data ?? []}
        value={categoryId}
        onChange={(id) => change({ categoryId: id })}
      />
      <MetricLines lines={lines} onChange={(next) => change({ lines: next })} />
    </FormModal>
  );
}

const named = <Row extends { name: string }>(rows: readonly Row[], name: string) =>
  rows.find((row) => row.name === name);
