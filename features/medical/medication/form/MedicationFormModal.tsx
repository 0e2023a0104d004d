import { useDayNow } from '@/core/dates/useToday';
import type { Medication } from '@/data/medication/records';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DateField,
  FieldPair,
  FormModal,
  FormSection,
  FormTextArea,
  LockedField,
  useFormValues,
} from '@/shell/uiKit';

import { DrugFields } from './DrugFields';
import { fieldsOf, isComplete, newMedication, MERGED_AS_ONE } from './medicationFields';
import { PlayersField } from './PlayersField';
import { useMedicationSave } from './useMedicationSave';

/** What the form is opened for: a new prescription, unless it is given one to edit. */
export interface MedicationTask {
  /** Whose record it belongs to; without one players are chosen. */
  player?: NamedOption;
  /** Several players may be chosen. */
  group?: boolean;
  /** Reads the prescription as it is stored now. */
  read?: () => Promise<Medication>;
}

interface Props {
  /** The form is open while there is one. */
  task: MedicationTask | undefined;
  onClose: () => void;
}

export function MedicationFormModal({ task, onClose }: Props) {
  const { t } = useTranslation();
  const { player, group = false, read } = task ?? {};
  const form = useFormValues(
    task !== undefined,
    newMedication(useDayNow(), player),
    read ? async () => fieldsOf(await read()) : 'new',
    MERGED_AS_ONE,
  );
  const { values: fields, change } = form;
  const { saving, save } = useMedicationSave(form, onClose);
  const { prescribedDate, expiryDate, instructions, sideEffects } = fields;
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={save}
      icon="medication"
      eyebrow={t('medical.medication.eyebrow')}
      title={t(read ? 'medical.medication.form.editTitle' : 'medical.medication.form.addTitle')}
      subtitle={t(read ? 'medical.medication.form.editSubtitle' : 'medical.medication.form.addSubtitle')}
      submitLabel={t(read ? 'common.save' : 'medical.medication.form.prescribe')}
      canSubmit={isComplete(form)}
    >
      {!read && (
        <>
          <FormSection
            icon="person"
            title={t(
              group ? 'medical.medication.form.playersSection' : 'medical.medication.form.playerSection',
            )}
            subtitle={group ? t('medical.medication.form.playersHint') : undefined}
          />
          {player ? (
            <LockedField label={t('medical.medication.form.player')} value={player.name} />
          ) : (
            <PlayersField group={group} chosen={fields.players} onChange={(players) => change({ players })} />
          )}
        </>
      )}
      <DrugFields fields={fields} change={change} />
      <FormSection icon="event" title={t('medical.medication.form.periodSection')} />
      <FieldPair>
        <DateField
          compact
          label={t('medical.medication.form.prescribedDate')}
          value={prescribedDate}
          onChange={(date) => change({ prescribedDate: date })}
        />
        <DateField
          compact
          required={false}
          label={t('medical.medication.form.expiryDate')}
          notBefore={prescribedDate}
          value={expiryDate}
          onChange={(date) => change({ expiryDate: date })}
        />
      </FieldPair>
      <FormSection icon="notes" title={t('medical.medication.form.notesSection')} />
      <FormTextArea
        required={false}
        label={t('medical.medication.form.instructions')}
        placeholder={t('medical.medication.form.instructionsPlaceholder')}
        value={instructions}
        onChangeText={(text) => change({ instructions: text })}
      />
      <FormTextArea
        required={false}
        label={t('medical.medication.form.sideEffects')}
        value={sideEffects}
        onChangeText={(text) => change({ sideEffects: text })}
      />
    </FormModal>
  );
}
