import { isAborted } from '@/core/abort';
import { getKpiCategories, getKpiMetrics, getKpis } from '@/data/kpis/calls';
import { useAddKpi, useKpiCategories, useUpdateKpi } from '@/data/kpis/hooks';
import type { Kpi } from '@/data/kpis/records';
import { recordIn, writtenName } from '@/data/shared/rows';
import { useRefused } from '@/data/shared/useRefused';
import { sportChoice } from '@/data/sports/records';
import type { Sport } from '@/data/sports/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  askFirst,
  ChoiceSelect,
  failureTitle,
  FormModal,
  FormTextInput,
  isGiven,
  isKept,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { linesOf, metricsIn, metricsLeftOut, NEW_KPI, toUpdateInput } from './kpiFields';
import type { KpiFields } from './kpiFields';
import { MetricLines } from './MetricLines';

/** A KPI to edit, or one to add. */
export interface KpiForm {
  kpi?: Kpi;
  /** It opens by itself, since the club has refused one. */
  comesBack?: true;
}

interface Props {
  /** The form is open while there is one. */
  form: KpiForm | undefined;
  sports: readonly Sport[];
  /** The sport whose KPIs are on the screen. */
  sport: Sport;
  onClose: () => void;
  /** Hears it once the user has read why. */
  onRefused: () => void;
}

/** A new one closes at once. What the club refuses comes back, one after the other. */
export function AddKpiModal({ form, sports, sport, onClose, onRefused }: Props) {
  const { t } = useTranslation();
  const toText = useApiErrorText();
  const open = form !== undefined;
  const kpi = form?.kpi;
  const categories = useKpiCategories(open);

  const readFields = async (id: string): Promise<KpiFields> => {
    const [kpis, stored, all] = await Promise.all([
      getKpis({ sports: [sport.id] }),
      getKpiMetrics(id),
      getKpiCategories(),
    ]);
    const { name, sport: sportName, category } = recordIn(kpis, id);
    // The club lists it under this sport, also where it calls that otherwise.
    const itsSport = (sportName !== sport.name && named(sports, sportName)) || sport;
    return {
      name: writtenName(name),
      sportId: itsSport.id,
      categoryId: named(all, category)?.id ?? '',
      lines: linesOf(stored),
      shown: stored,
    };
  };
  const [refused = [], keepRefused] = useRefused<readonly KpiFields[]>('kpis');
  const entries = useFormValues(
    open,
    (!kpi && refused[0]) || { ...NEW_KPI, sportId: sport.id },
    kpi ? () => readFields(kpi.id) : 'new',
    [['lines', 'shown']],
  );
  const { values: fields, change } = entries;
  const { name, sportId, categoryId, lines } = fields;
  const close = () => {
    keepRefused((kept) => (kept ?? []).filter((one) => one !== entries.start));
    onClose();
  };

  const { mutateAsync: add } = useAddKpi();
  const updating = useUpdateKpi();
  const saving = useFormSave(entries, t('sports.updateKpiError'), close, { textOf: toText });
  const update = (id: string) => saving.send(updating, { id, input: toUpdateInput(fields) });
  const save = () => {
    const gone = metricsLeftOut(fields).map((metric) => metric.name);
    if (kpi && gone.length > 0) {
      const message = t('teams.deleteMetricsBody', { names: inOneLine(gone) });
      return askFirst({ title: t('teams.deleteMetrics'), message, act: () => update(kpi.id) });
    }
    if (kpi) return update(kpi.id);
    close();
    add({
      name: name.trim(),
      sportId,
      categoryId: categoryId || null,
      metrics: metricsIn(lines).map((metric) => metric.name),
    }).catch((failure) => {
      if (isAborted(failure)) return;
      keepRefused((kept) => [...(kept ?? []), fields]);
      Alert.alert(failureTitle(t('sports.addKpiError'), failure), toText(failure), [{ onPress: onRefused }], {
        onDismiss: onRefused,
      });
    });
  };

  const complete =
    isGiven(entries, 'name', 'sportId') && (metricsIn(lines).length > 0 || isKept(entries, 'lines'));
  return (
    <FormModal
      // What was refused is stored nowhere.
      form={refused.includes(entries.start) ? { ...entries, isChanged: () => true } : entries}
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
        unlisted={kpi?.category}
        onChange={(id) => change({ categoryId: id })}
      />
      <MetricLines lines={lines} onChange={(next) => change({ lines: next })} />
    </FormModal>
  );
}

const named = <Row extends { name: string }>(rows: readonly Row[], name: string) =>
  rows.find((row) => row.name === name);
