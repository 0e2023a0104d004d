import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import {
  changesIn,
  FormChoice,
  FormHint,
  FormModal,
  FormSection,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { DetectorCard, DetectorField } from './DetectorField';
import { fieldsOf, isComplete, NEW_RULE, readFields, toInput } from './fields';
import type { Fields } from './fields';
import { useCreateRule, useUpdateRule } from './hooks';
import { IdentityFields } from './IdentityFields';
import { LimitFields } from './LimitFields';

interface Props {
  /** The form is open while there is one; it adds a rule unless it is given one to edit. */
  form: { id?: string } | undefined;
  onClose: () => void;
}

export function RuleFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const id = form?.id;
  const entries = useFormValues(form !== undefined, NEW_RULE, id ? () => readFields(id) : 'new', [
    ['windowValue', 'windowUnit', 'windowType'],
  ]);
  const { values: fields, change } = entries;
  const { base, isEnabled } = fields;

  const failTitle = t('errors.saveFailedTitle');
  const adding = useCreateRule();
  const updating = useUpdateRule();
  const saving = useFormSave(entries, failTitle, onClose, { tellsInForm: true });
  const save = () => {
    if (!base) return;
    const inputOf = (from: Fields) => toInput(from, base, !id);
    const window = ['time_window_value', 'time_window_unit', 'window_type'] as const;
    if (id)
      saving.send(updating, { id, input: changesIn(inputOf(entries.start), inputOf(fields), [window]) });
    else saving.send(adding, inputOf(fields));
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon={id ? 'edit_note' : 'rule'}
      eyebrow={t('coachEvaluations.anomalies.rules.eyebrow')}
      title={t(`coachEvaluations.anomalies.rules.${id ? 'editTitle' : 'createTitle'}`)}
      subtitle={t(`coachEvaluations.anomalies.rules.${id ? 'editSubtitle' : 'createSubtitle'}`)}
      submitLabel={t('common.save')}
      submitAccessibilityLabel={t('coachEvaluations.anomalies.rules.a11ySave')}
      canSubmit={isComplete(entries)}
    >
      <FormSection icon="radar" title={t('coachEvaluations.anomalies.rules.detectorSection')} />
      {id && base ? (
        <DetectorCard
          rule={base}
          title={t(`coachEvaluations.category.${base.category}`)}
          note={t('coachEvaluations.anomalies.rules.detectorFixed')}
        />
      ) : (
        <DetectorField
          value={base}
          // Whether the rule runs is the user's choice, whatever it looks for.
          onChange={(detector) => change({ ...fieldsOf(detector), isEnabled })}
        />
      )}
      <FormSection icon="badge" title={t('coachEvaluations.anomalies.rules.identitySection')} />
      <IdentityFields fields={fields} change={change} />
      <FormSection icon="tune" title={t('coachEvaluations.anomalies.rules.thresholdSection')} />
      {base ? (
        <LimitFields base={base} fields={fields} change={change} />
      ) : (
        <FormHint>{t('coachEvaluations.anomalies.rules.pickDetectorFirst')}</FormHint>
      )}
      <FormSection icon="power_settings_new" title={t('coachEvaluations.anomalies.rules.stateSection')} />
      <View style={{ marginTop: 14 }}>
        <FormChoice
          options={[
            {
              value: 'on',
              icon: 'play_arrow',
              label: t('coachEvaluations.anomalies.rules.enabled'),
              subtitle: t('coachEvaluations.anomalies.rules.enabledHint'),
            },
            {
              value: 'off',
              icon: 'pause',
              label: t('coachEvaluations.anomalies.rules.disabled'),
              subtitle: t('coachEvaluations.anomalies.rules.disabledHint'),
            },
          ]}
          value={isEnabled ? 'on' : 'off'}
          onChange={(state) => change({ isEnabled: state === 'on' })}
        />
      </View>
    </FormModal>
  );
}
