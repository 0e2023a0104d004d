import { useDeletePlayerMedication } from '@/data/medication/hooks';
import type { Medication } from '@/data/medication/records';
import { MedicationRow } from '@/features/medical/shared/medication/MedicationRow';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { askFirst } from '@/shell/uiKit';

interface Props {
  medications: readonly Medication[];
  onEdit?: (medication: Medication) => void;
  mayDelete: boolean;
}

export function Prescriptions({ medications, onEdit, mayDelete }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeletePlayerMedication();
  // The same drug may be prescribed in two strengths.
  const askToDelete = ({ id, name, strength }: Medication) =>
    askFirst({
      title: t('medical.medication.form.deleteTitle'),
      message: t('medical.medication.form.deleteBody', { name: `${name} ${inOneLine([strength])}`.trim() }),
      act: () => remove(id),
      failTitle: t('medical.medication.form.deleteFailed'),
    });
  return medications.map((medication) => (
    <MedicationRow
      key={medication.id}
      medication={medication}
      onEdit={onEdit && !medication.noId ? () => onEdit(medication) : undefined}
      onDelete={mayDelete && !medication.noId ? () => askToDelete(medication) : undefined}
    />
  ));
}
