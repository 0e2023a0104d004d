import { recordIn } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  FormModal,
  FormTextInput,
  isGiven,
  isKept,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getAchievementCategories } from '../board/calls';
import { useAchievementCategories } from '../board/hooks';
import { medalWord, scopeWord } from '../words';
import { getConfigurationOptions, getConfigurations } from './calls';
import type { ConfigurationEntries } from './calls';
import { useConfigurationOptions, useCreateConfiguration, useUpdateConfiguration } from './hooks';
import { isAchievement, MEDAL_NAMES } from './records';
import type { PointsConfiguration } from './records';

interface Entries extends ConfigurationEntries {
  stored?: PointsConfiguration;
}

const NEW: Entries = { optionId: '', categoryId: '', medal: '', points: '' };

/** The server names what a rule is for, and takes it by its id. */
async function readConfiguration(id: string): Promise<Entries> {
  const [rules, options, categories] = await Promise.all([
    getConfigurations(),
    getConfigurationOptions(),
    getAchievementCategories(),
  ]);
  const stored = recordIn(rules, id);
  return {
    stored,
    optionId: options.find(({ name }) => name === stored.optionType)?.id ?? '',
    categoryId: stored.categoryId || (categories.find(({ name }) => name === stored.category)?.id ?? ''),
    medal: stored.medal,
    points: Number.isNaN(Number(stored.storedPoints ?? NaN)) ? '' : String(stored.points),
    storedPoints: stored.storedPoints,
  };
}

interface Props {
  /** The form is open while there is one; it adds a rule unless it is given one to edit. */
  form: { rule?: PointsConfiguration } | undefined;
  onClose: () => void;
}

export function ConfigModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const rule = form?.rule;
  const entries = useFormValues(form !== undefined, NEW, rule ? () => readConfiguration(rule.id) : 'new');
  const { values, change } = entries;
  const { stored, ...written } = values;
  const options = useConfigurationOptions();
  const categories = useAchievementCategories();
  const failTitle = t(rule ? 'rewards.rules.updateFailed' : 'rewards.rules.addFailed');
  const creating = useCreateConfiguration();
  const updating = useUpdateConfiguration();
  const saving = useFormSave(entries, failTitle, onClose);

  const option = options.data?.find(({ id }) => id === values.optionId);
  const forMedal = isAchievement(option?.name ?? stored?.optionType ?? '');
  const isAsIs = isKept(entries, 'optionId', 'medal');
  const isComplete =
    option &&
    values.categoryId &&
    isGiven(entries, ['points', 'optionId']) &&
    (!forMedal || values.medal || isAsIs);
  const save = () => {
    const sent = { ...written, medal: forMedal || isAsIs ? written.medal : '' };
    if (rule) saving.send(updating, { id: rule.id, entries: sent });
    else saving.send(creating, sent);
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon="tune"
      title={t(rule ? 'rewards.rules.editTitle' : 'rewards.rules.addTitle')}
      subtitle={t(rule ? 'rewards.rules.editSubtitle' : 'rewards.rules.addSubtitle')}
      submitAccessibilityLabel={t('rewards.rules.save')}
      canSubmit={!!isComplete}
      needs={[options, categories]}
    >
      <ChoiceSelect
        label={t('rewards.rules.option')}
        placeholder={t('rewards.rules.selectOption')}
        choices={(options.data ?? []).map(({ id, name }) => ({
          id,
          name: t.code('rewards.rules.options', name),
        }))}
        value={values.optionId}
        unlisted={t.code('rewards.rules.options', stored?.optionType ?? '')}
        onChange={(optionId) => change({ optionId })}
      />
      {forMedal && (
        <ChoiceSelect
          label={t('rewards.rules.medal')}
          placeholder={t('rewards.rules.selectMedal')}
          choices={MEDAL_NAMES.map((id) => ({ id, name: medalWord(id, t) }))}
          value={values.medal}
          storedName={stored?.medal}
          onChange={(medal) => change({ medal })}
        />
      )}
      <ChoiceSelect
        label={t('rewards.rules.category')}
        placeholder={t('rewards.rules.selectCategory')}
        choices={(categories.data ?? []).map(({ id, name }) => ({ id, name: scopeWord(name, t) }))}
        value={values.categoryId}
        storedName={scopeWord(stored?.category ?? '', t)}
        unlisted={scopeWord(stored?.category ?? '', t)}
        onChange={(categoryId) => change({ categoryId })}
      />
      <FormTextInput
        label={t('rewards.rules.points')}
        placeholder="0"
        keyboardType="number-pad"
        value={values.points}
        onChangeText={(points) => change({ points })}
      />
    </FormModal>
  );
}
