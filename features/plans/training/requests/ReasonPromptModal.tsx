import { useUpdateRequestStatus } from '@/data/plans/training/hooks';
import type { PlanRequest } from '@/data/plans/training/records/requests';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, FormTextArea } from '@/shell/uiKit';
import { useFormValues } from '@/ui/form/useFormValues';

import { useFiling } from '../useFiling';
import { titleOf } from '../words';

export interface Refusal {
  request: PlanRequest;
  status: 'Rejected' | 'Returned';
}

interface Props {
  /** The prompt is open while there is one. */
  refusal: Refusal | undefined;
  onClose: () => void;
}

const WORDS = {
  Rejected: {
    title: 'trainingPlanner.requests.rejectTitle',
    field: 'trainingPlanner.requests.rejectionReason',
    submit: 'trainingPlanner.requests.reject',
  },
  Returned: {
    title: 'trainingPlanner.requests.returnTitle',
    field: 'trainingPlanner.requests.returnReason',
    submit: 'trainingPlanner.requests.returnAction',
  },
} as const;

/** Whoever sends a request back says why. */
export function ReasonPromptModal({ refusal, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(refusal !== undefined, { text: '' });
  const { save, close, isSaving, failure } = useFiling(useUpdateRequestStatus(), onClose);
  const reason = form.values.text.trim();
  const words = WORDS[refusal?.status ?? 'Returned'];
  return (
    <FormModal
      form={form}
      onClose={close}
      onSubmit={() =>
        refusal && save({ request: refusal.request, decision: { status: refusal.status, reason } })
      }
      icon="rate_review"
      eyebrow={t('trainingPlanner.title')}
      title={t(words.title)}
      subtitle={refusal && titleOf(refusal.request, t)}
      submitLabel={t(words.submit)}
      canSubmit={reason !== '' && !isSaving}
      submitting={isSaving}
      failure={failure}
    >
      <FormTextArea
        label={t(words.field)}
        placeholder={t(words.field)}
        value={form.values.text}
        onChangeText={(text) => form.change({ text })}
      />
    </FormModal>
  );
}
