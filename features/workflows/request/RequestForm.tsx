import { useAuthStore } from '@/core/session/authStore';
import { sessionIdentity } from '@/core/session/identity';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormModal, LockedField, NoteLine, useFormSave, useFormValues } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';

import { useSubmitWorkflowRequest, useWorkflows } from '../hooks';
import { isOffered } from '../parts/isOffered';
import { blankValues, isFilled } from '../records/fields';
import type { Workflow } from '../records/workflow';
import { Fields } from './Fields';

interface Props {
  visible: boolean;
  /** The template that was tapped. */
  initial: Workflow;
  onClose: () => void;
  onFiled: () => void;
}

/** A request: the fields of its template, filled in. */
export function RequestForm({ visible, initial, onClose, onFiled }: Props) {
  const { t } = useTranslation();
  const { user } = useAuthStore();
  const { name, role } = sessionIdentity(user);
  const roleName = useRoleName(role);
  const { rows, query } = useWorkflows();
  const offered = rows.filter(isOffered);
  const form = useFormValues(visible, { workflow: initial, answers: blankValues(initial.fields) }, 'new');
  const { workflow, answers } = form.values;
  const failTitle = t('workflows.couldNotSubmitRequest');
  const submitWorkflowRequest = useSubmitWorkflowRequest();
  const saving = useFormSave(form, failTitle, onClose);
  const isReady = workflow.fields.every((field) => !field.required || isFilled(field, answers[field.key]));
  const choose = (id: string) => {
    const chosen = offered.find((one) => one.id === id);
    if (chosen && id !== workflow.id) {
      form.change({ workflow: chosen, answers: blankValues(chosen.fields) });
    }
  };
  return (
    <FormModal
      form={form}
      icon="account_tree"
      eyebrow={t('workflows.title')}
      title={t('workflows.newRequest')}
      subtitle={t('workflows.newRequestSubtitle')}
      submitLabel={t('workflows.submitRequest')}
      submittingLabel={t('workflows.submitting')}
      canSubmit={isReady}
      saving={saving}
      onSubmit={() => saving.send(submitWorkflowRequest, { workflow, answers }, onFiled)}
    >
      <ChoiceSelect
        label={t('workflows.workflow')}
        placeholder={t('workflows.selectAWorkflow')}
        choices={offered}
        query={query}
        value={workflow.id}
        storedName={workflow.name}
        onChange={choose}
      />
      <LockedField label={t('common.name')} value={name} />
      <LockedField icon="badge" label={t('workflows.role')} value={roleName} />
      {workflow.fields.length === 0 && <NoteLine>{t('workflows.noExtraFields')}</NoteLine>}
      <Fields
        fields={workflow.fields}
        values={answers}
        onChange={(changed) => form.change({ answers: changed })}
      />
    </FormModal>
  );
}
