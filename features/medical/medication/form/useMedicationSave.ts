import type { BulkMedicationResult } from '@/data/medication/calls';
import {
  useBulkCreateMedications,
  useCreatePlayerMedication,
  useUpdatePlayerMedication,
} from '@/data/medication/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, useApiErrorText } from '@/shell/uiKit';
import { useFormSave } from '@/ui/form/useFormSave';

import { toInput } from './medicationFields';
import type { MedicationFields } from './medicationFields';

/** Saves a prescription: a changed one, a new one, or the same for several players. */
export function useMedicationSave(onClose: () => void) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const [update, create, assign] = [
    useUpdatePlayerMedication(),
    useCreatePlayerMedication(),
    useBulkCreateMedications(),
  ];
  const close = () => {
    // The next form begins without this one's failure.
    for (const { reset } of [update, create, assign]) reset();
    onClose();
  };
  const failTitle = t('medical.medication.form.saveFailed');
  const updating = useFormSave(update, failTitle, close, errorText);
  const creating = useFormSave(create, failTitle, close, errorText);
  const assigning = useFormSave(assign, failTitle, close, errorText);

  const tellResult = ({ createdCount, skippedCount }: BulkMedicationResult) =>
    Alert.alert(
      t('medical.medication.form.bulkDoneTitle'),
      skippedCount === 0
        ? t('medical.medication.form.bulkAllDone', { count: createdCount })
        : t('medical.medication.form.bulkPartial', { created: createdCount, skipped: skippedCount }),
    );
  const save = (fields: MedicationFields) => {
    const { stored, players } = fields;
    const input = toInput(fields);
    const [first, second] = players;
    if (stored) updating.save({ id: stored.id, input });
    else if (second) assigning.save({ playerIds: players.map(({ id }) => id), input }, tellResult);
    else if (first) creating.save({ playerId: first.id, input });
  };
  const failure = update.error ?? create.error ?? assign.error;
  return {
    save,
    close,
    isSaving: updating.isSaving || creating.isSaving || assigning.isSaving,
    failure: failure && errorText(failure),
  };
}
