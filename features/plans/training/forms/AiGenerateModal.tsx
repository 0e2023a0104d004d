import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, useApiErrorText, useFormSave, useFormValues } from '@/shell/uiKit';

import { getAiPlan } from '../calls';
import { useFileRequest, useFocusAreas, useGeneratePlan, usePlanTypes } from '../hooks';
import { PlanPreview } from './PlanPreview';
import { NEW_WISH, toWish, wishOf } from './wishFields';
import { WishForm } from './WishForm';

interface Props {
  /** The form is open while there is one; it files a new plan unless it is given a request to generate anew. */
  task: { requestId?: string } | undefined;
  onClose: () => void;
}

/** A plan is described, generated, looked over, and only then filed. */
export function AiGenerateModal({ task, onClose }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const id = task?.requestId;
  const form = useFormValues(
    task !== undefined,
    NEW_WISH,
    id ? async () => wishOf(await getAiPlan(id)) : 'new',
  );
  const [types, areas] = [usePlanTypes(form.open), useFocusAreas(form.open)];
  const catalogue = { planTypes: types.data ?? [], focusAreas: areas.data ?? [] };
  const wish = toWish(form.values, catalogue);
  const generation = useGeneratePlan();
  const plan = generation.data;
  const fileRequest = useFileRequest();
  const close = () => {
    // A plan that is still on its way is of no use any more.
    generation.reset();
    onClose();
  };
  const saving = useFormSave(form, t('errors.saveFailedTitle'), close, {
    textOf: errorText,
    tellsInForm: true,
  });
  const common = {
    form,
    icon: 'smart_toy',
    eyebrow: t('trainingPlanner.title'),
  } as const;

  if (plan) {
    return (
      <FormModal
        {...common}
        step="preview"
        // The plan itself would be lost, whatever has been changed to get it.
        form={{ ...form, isChanged: () => true }}
        saving={saving}
        onSubmit={() => saving.send(fileRequest, { id, input: plan.input })}
        title={t('trainingPlanner.ai.previewTitle')}
        subtitle={t('trainingPlanner.ai.previewSubtitle')}
        submitLabel={t(id ? 'trainingPlanner.ai.resubmit' : 'trainingPlanner.ai.submitForApproval')}
        submitAccessibilityLabel={t(id ? 'trainingPlanner.ai.a11yResubmit' : 'trainingPlanner.ai.a11ySubmit')}
        canSubmit
      >
        <PlanPreview plan={plan.content} onBack={generation.reset} />
      </FormModal>
    );
  }
  return (
    <FormModal
      {...common}
      // A plan is made of the whole wish, so what a returned one lacks is asked for, too.
      form={{ ...form, isNew: true, isChanged: () => generation.isPending || form.isChanged() }}
      saving={{
        close,
        isSaving: generation.isPending,
        onlyAsks: true,
        failure: generation.error ? errorText(generation.error) : undefined,
      }}
      onSubmit={() => wish && generation.mutate({ wish, opening: form.opening })}
      title={t(id ? 'trainingPlanner.ai.editConfigureTitle' : 'trainingPlanner.ai.configureTitle')}
      subtitle={t(id ? 'trainingPlanner.ai.editConfigureSubtitle' : 'trainingPlanner.ai.configureSubtitle')}
      submitLabel={t('trainingPlanner.ai.generate')}
      submitAccessibilityLabel={t('trainingPlanner.ai.a11yGenerate')}
      submittingLabel={t('trainingPlanner.ai.generating')}
      canSubmit={wish !== null}
    >
      <WishForm types={types} areas={areas} fields={form.values} change={form.change} />
    </FormModal>
  );
}
