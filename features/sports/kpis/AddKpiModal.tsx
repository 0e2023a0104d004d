import { isAborted } from '@/core/abort';
import { getKpiCategories, getKpiMetrics, getKpis } from '@/data/kpis/calls';
import { useAddKpi, useKpiCategories, useKpiMetrics, useUpdateKpi } from '@/data/kpis/hooks';
import type { Kpi } from '@/data/kpis/records';
import { recordIn, writtenName } from '@/data/shared/rows';
import { sportChoice } from '@/data/sports/records';
import type { Sport } from '@/data/sports/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  askFirst,
  ChoiceSelect,
  FormModal,
  FormTextInput,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { linesOf, metricsIn, metricsLeftOut, NEW_KPI, toUpdateInput } from './kpiFields';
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

  const readFields = async (id: string): Promise<KpiFields> => {
    const [kpis, stored, all] = await Promise.all([
      getKpis({ sports: [sport.id] }),
      getKpiMetrics(id),
      getKpiCategories(),
    ]);
    const { name, sport: sportName, category } = recordIn(kpis, id);
    const itsSport = sportName && sportName !== sport.name ? named(sports, sportName) : sport;
    return {
      name: writtenName(name),
      sportId: itsSport?.id ?? '',
      categoryId: named(all, category)?.id ?? '',
      lines: linesOf(stored),
      shown: stored,
    };
  };
  const entries = useFormValues(
    open,
    form?.refused ?? { ...NEW_KPI, sportId: sport.id },
    kpi ? () => readFields(kpi.id) : 'new',
    [['lines', 'shown']],
  );
  const { values: fields, change } = entries;
  const { name, sportId, categoryId, lines } = fields;

  const { mutateAsync: add } = useAddKpi();
  const updating = useUpdateKpi();
  const saving = useFormSave(entries, t('sports.updateKpiError'), onClose, { textOf: toText });
  const update = (id: string) =>
    saving.send(updating, { id, input: toUpdateInput(fields, metrics.data ?? []) });
  const save = () => {
    const gone = metricsLeftOut(fields).map((metric) => metric.name);
    if (kpi && gone.length > 0) {
      const message = t('teams.deleteMetricsBody', { names: inOneLine(gone) });
      return askFirst({ title: t('teams.deleteMetrics'), message, act: () => update(kpi.id) });
    }
    if (kpi) return update(kpi.id);
    onClose();
    add({
      name: name.trim(),
      sportId,
      categoryId: categoryId || null,
      metrics: metricsIn(lines).map((metric) => metric.name),
    }).catch((failure) => {
      if (isAborted(failure)) return;
      const comeBack = () => onRefused(fields);
      Alert.alert(t('sports.addKpiError'), toText(failure), [{ onPress: comeBack }], { onDismiss: comeBack });
    });
  };

  const complete = name.trim() !== '' && sportId !== '' && metricsIn(lines).length > 0;
  return (
    <FormModal
      // What was refused is stored nowhere.
      form={form?.refused ? { ...entries, isChanged: () => true } : entries}
      saving={saving}
      onSubmit={save}
      icon="show_chart"
      eyebrow={t('sports.kpis')}
      title={t(kpi ? 'sports.kpiForm.editTitle' : 'sports.addKpi')}
      subtitle={t(kpi ? 'sports.kpiForm.editSubtitle' : 'sports.kpiForm.subtitle')}
      submitLabel={kpi && t('common.save')}
      submitAccessibilityLabel={t(kpi ? 'sports.kpiForm.a11ySaveChanges' : 'sports.kpiForm.a11ySave')}
      canSubmit={complete}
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
        choices={sports.map(sportChoice)}
        value={sportId}
        onChange={(id) => change({ sportId: id })}
      />
      <ChoiceSelect
        required={false}
        label={t('sports.kpiForm.category')}
        placeholder={t('sports.kpiForm.categoryPlaceholder')}
        choices={categories.data ?? []}
        query={categories}
        value={categoryId}
        onChange={(id) => change({ categoryId: id })}
      />
      <MetricLines lines={lines} onChange={(next) => change({ lines: next })} />
    </FormModal>
  );
}

const named = <Row extends { name: string }>(rows: readonly Row[], name: string) =>
  rows.find((row) => row.name === name);
