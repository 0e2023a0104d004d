import type { BulkMedicationResult } from '@/data/medication/calls';
import {
  useBulkCreateMedications,
  useCreatePlayerMedication,
  useUpdatePlayerMedication,
} from '@/data/medication/hooks';
import { noticeOf } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, useApiErrorText, useFormSave } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

import { medicationChanges, toInput } from './medicationFields';
import type { MedicationFields } from './medicationFields';

/** Saves a prescription: a changed one, a new one, or the same for several players. */
export function useMedicationSave(form: Form<MedicationFields>, onClose: () => void) {
  const { t } = useTranslation();
  const [update, create, assign] = [
    useUpdatePlayerMedication(),
    useCreatePlayerMedication(),
    useBulkCreateMedications(),
  ];
  const saving = useFormSave(form, t('medical.medication.form.saveFailed'), onClose, {
    textOf: useApiErrorText(),
    tellsInForm: 'too',
    tellsWhenClosed: true,
  });

  const tellResult = ({ createdCount, skippedCount }: BulkMedicationResult, isHere: boolean) => {
    const isForNobody = createdCount === 0 && skippedCount > 0;
    Alert.alert(
      t(isForNobody ? 'medical.medication.form.saveFailed' : 'medical.medication.form.bulkDoneTitle'),
      noticeOf(
        isHere,
        [form.values.name],
        skippedCount === 0
          ? t('medical.medication.form.bulkAllDone', { count: createdCount })
          : t('medical.medication.form.bulkPartial', { created: createdCount, skipped: skippedCount }),
      ),
    );
  };
  const save = () => {
    const { stored, players } = form.values;
    const input = toInput(form.values);
    const [first, second] = players;
    if (stored) saving.send(update, { id: stored.id, input: medicationChanges(form) });
    else if (second) saving.send(assign, { playerIds: players.map(({ id }) => id), input }, tellResult);
    else if (first) saving.send(create, { playerId: first.id, input });
  };
  return { saving, save };
}
