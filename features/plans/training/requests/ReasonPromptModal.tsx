import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, FormTextArea, useApiErrorText, useFormSave, useFormValues } from '@/shell/uiKit';

import { useUpdateRequestStatus } from '../hooks';
import type { PlanRequest } from '../records/requests';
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
  const form = useFormValues(refusal !== undefined, { text: '' }, 'new');
  const updateStatus = useUpdateRequestStatus();
  const saving = useFormSave(form, t('errors.saveFailedTitle'), onClose, {
    textOf: useApiErrorText(),
    tellsInForm: true,
  });
  const reason = form.values.text.trim();
  const words = WORDS[refusal?.status ?? 'Returned'];
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() =>
        refusal &&
        saving.send(updateStatus, { request: refusal.request, decision: { status: refusal.status, reason } })
      }
      icon="rate_review"
      eyebrow={t('trainingPlanner.title')}
      title={t(words.title)}
      subtitle={refusal && titleOf(refusal.request, t)}
      submitLabel={t(words.submit)}
      canSubmit={reason !== ''}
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
