import type { MealScanInput } from '@/data/plans/nutrition/calls';
import { useScanMealPhoto } from '@/data/plans/nutrition/hooks';
import type { ScannedMeal } from '@/data/plans/nutrition/scan';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, FormTextArea, useFormSave, useFormValues } from '@/shell/uiKit';
import type { PickedPhoto } from '@/shell/uiKit';

import { MealPhotoField } from './MealPhotoField';

export interface MealToScan extends Pick<MealScanInput, 'playerId' | 'date' | 'mealIndex'> {
  label: string;
  /** It has been read before. */
  again: boolean;
}

interface Props {
  /** The form is open while there is one. */
  meal: MealToScan | undefined;
  onClose: () => void;
  onScanned: (meal: MealToScan, scan: ScannedMeal) => void;
}

const NOTHING = { photo: null as PickedPhoto | null, plate: '' };

/** Has the server read what is on a plate. */
export function ScanMealModal({ meal, onClose, onScanned }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(meal !== undefined, NOTHING, 'new');
  const { photo, plate } = form.values;
  const scanMealPhoto = useScanMealPhoto();
  const saving = useFormSave(form, t('aiPlans.scan.failed'), onClose);
  const submit = () => {
    if (!meal || !photo) return;
    const { playerId, date, mealIndex } = meal;
    saving.send(scanMealPhoto, { playerId, date, mealIndex, mealChoices: plate, image: photo }, (scan) =>
      onScanned(meal, scan),
    );
  };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={submit}
      icon="photo_camera"
      eyebrow={t('aiPlans.scan.eyebrow')}
      title={t(meal?.again ? 'aiPlans.scan.againTitle' : 'aiPlans.scan.title')}
      subtitle={meal?.label}
      submitLabel={t(meal?.again ? 'aiPlans.scan.submitAgain' : 'aiPlans.scan.submit')}
      submitAccessibilityLabel={t('aiPlans.scan.heard')}
      submittingLabel={t('aiPlans.scan.submitting')}
      canSubmit={photo !== null && plate.trim() !== ''}
    >
      <MealPhotoField photo={photo} onChange={(picked) => form.change({ photo: picked })} />
      <FormTextArea
        label={t('aiPlans.scan.plate')}
        placeholder={t('aiPlans.scan.platePlaceholder')}
        hint={t('aiPlans.scan.plateHint')}
        value={plate}
        onChangeText={(text) => form.change({ plate: text })}
      />
    </FormModal>
  );
}
