import { useDayNow } from '@/core/dates/useToday';
import type { NamedOption } from '@/data/shared/options';
import { AttachmentsField, MOST_FILES } from '@/features/medical/shared/AttachmentsField';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DateField,
  FormModal,
  FormTextArea,
  LockedField,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getInjury } from './calls';
import { fieldsOf, injuryChanges, isComplete, NEW_INJURY, toInput } from './fields';
import { useAddInjury, useUpdateInjury } from './hooks';
import { InjuryChoices } from './InjuryChoices';
import { PlayerField } from './PlayerField';
import { RecoveryFields } from './RecoveryFields';

interface Props {
  /** The form is open while there is one; it adds an injury unless it is given one to edit. */
  form: { injuryId?: string; player?: NamedOption } | undefined;
  onClose: () => void;
}

/** Records an injury, or changes what is on record. */
export function InjuryFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const today = useDayNow();
  const { injuryId, player } = form ?? {};
  const entries = useFormValues(
    form !== undefined,
    NEW_INJURY,
    injuryId && player ? async () => fieldsOf(await getInjury(player.id, injuryId), player) : 'new',
  );
  const { values: fields, change } = entries;

  const adding = useAddInjury();
  const updating = useUpdateInjury();
  const saving = useFormSave(
    entries,
    t(injuryId ? 'medical.alert.updateFailed' : 'medical.alert.addFailed'),
    onClose,
    { textOf: errorText },
  );
  const save = () => {
    if (injuryId)
      saving.send(entries.upToDate(updating), (now) => ({ id: injuryId, input: injuryChanges(now) }));
    else saving.send(adding, toInput(fields));
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon="medical_services"
      eyebrow={t('medical.eyebrow')}
      title={t(injuryId ? 'medical.form.updateTitle' : 'medical.form.addTitle')}
      subtitle={t(injuryId ? 'medical.form.updateSubtitle' : 'medical.form.addSubtitle')}
      submitLabel={t(injuryId ? 'common.save' : 'medical.form.addTitle')}
      submitAccessibilityLabel={t(injuryId ? 'medical.form.updateTitle' : 'medical.addInjury')}
      canSubmit={isComplete(entries)}
    >
      {fields.stored ? (
        <LockedField label={t('medical.field.player')} value={fields.player?.name ?? ''} />
      ) : (
        <PlayerField value={fields.player} onChange={(chosen) => change({ player: chosen })} />
      )}
      <InjuryChoices fields={fields} change={change} />
      <DateField
        label={t('medical.field.injuryDate')}
        maxDate={today}
        value={fields.injuryDate}
        onChange={(date) => change({ injuryDate: date })}
      />
      <FormTextArea
        label={t('medical.field.injuryDescription')}
        placeholder={t('medical.field.describeInjury')}
        value={fields.description}
        onChangeText={(text) => change({ description: text })}
      />
      <FormTextArea
        label={t('medical.field.medicalRecordNote')}
        placeholder={t('medical.field.addMedicalNotes')}
        value={fields.medicalRecordNote}
        onChangeText={(text) => change({ medicalRecordNote: text })}
      />
      <FormTextArea
        label={t('medical.field.specialTreatment')}
        placeholder={t('medical.field.addSpecialTreatment')}
        value={fields.specialTreatment}
        onChangeText={(text) => change({ specialTreatment: text })}
      />
      <RecoveryFields
        step={fields}
        change={change}
        status={{
          label: t('medical.field.injuryStatus'),
          placeholder: t('medical.field.selectInjuryStatus'),
          storedName: fields.stored?.status.name,
        }}
        from={{ recovery: fields.injuryDate, expected: fields.injuryDate }}
      />
      <AttachmentsField
        title={t('medical.field.attachFiles')}
        hint={t('medical.field.attachFilesHint', { count: MOST_FILES })}
        files={fields.files}
        change={change}
      />
    </FormModal>
  );
}
