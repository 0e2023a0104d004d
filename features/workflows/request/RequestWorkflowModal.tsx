import { pickNamed, pickString } from '@/core/server/readers';
import { useAuthStore } from '@/core/session/authStore';
import { personName } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormModal, LockedField, NoteLine, useFormSave, useFormValues } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';

import { getTeamRequest, getWorkflow } from '../calls';
import { useSubmitWorkflowRequest, useUpdateWorkflowRequest, useWorkflows } from '../hooks';
import { isOffered } from '../parts/isOffered';
import { storedValues, withChosen } from '../records/answers';
import { isFilled } from '../records/fields';
import type { FieldValues } from '../records/fields';
import type { TeamRequest } from '../records/request';
import type { Workflow } from '../records/workflow';
import { Fields } from './Fields';

interface Props {
  visible: boolean;
  /** The template that was tapped. */
  initial?: Workflow;
  /** The request that is changed. */
  editId?: string;
  onClose: () => void;
  onFiled?: () => void;
}

interface Values {
  workflow?: Workflow;
  answers: FieldValues;
  /** The request that is changed, as it is stored. */
  stored?: TeamRequest;
}

/** What a template is filled in with: nothing, or what was said before. */
function filledWith(workflow: Workflow | undefined, stored?: TeamRequest): Values {
  const said = stored?.fields ?? [];
  const isOwn = workflow !== undefined && workflow.id === stored?.workflowId;
  const asked = isOwn ? { ...workflow, fields: withChosen(workflow.fields, said) } : workflow;
  return { workflow: asked, answers: storedValues(asked?.fields ?? [], said, isOwn), stored };
}

/** A request: the fields of its template, filled in. */
export function RequestWorkflowModal({ visible, initial, editId, onClose, onFiled }: Props) {
  const { t } = useTranslation();
  const { user } = useAuthStore();
  const name = personName(user, ['full_name', 'name'], pickString(user, ['username'])).trim();
  const role = useRoleName(pickNamed(user, ['role', 'role_name', 'persona', 'user_type']));
  const { rows, query } = useWorkflows();
  const offered = rows.filter(isOffered);
  const form = useFormValues(visible, filledWith(initial), editId ? () => readStored(editId) : 'new', [
    ['workflow', 'answers'],
  ]);
  const { workflow, answers, stored } = form.values;
  const fields = workflow?.fields ?? [];
  const submitWorkflowRequest = useSubmitWorkflowRequest();
  const updateWorkflowRequest = useUpdateWorkflowRequest();
  const saving = useFormSave(form, t('workflows.couldNotSubmitRequest'), onClose);
  const isReady = fields.every((field) => !field.required || isFilled(field, answers[field.id]));
  const choose = (id: string) => {
    const chosen = offered.find((one) => one.id === id);
    if (chosen && id !== workflow?.id) form.change(filledWith(chosen, stored));
  };
  const texts = editId
    ? {
        title: t('workflows.editRequest'),
        subtitle: t('workflows.editRequestSubtitle'),
        submitLabel: t('common.save'),
        submitAccessibilityLabel: t('workflows.saveRequestChanges'),
        submittingLabel: t('workflows.saving'),
      }
    : {
        title: t('workflows.newRequest'),
        subtitle: t('workflows.newRequestSubtitle'),
        submitLabel: t('workflows.submitRequest'),
        submitAccessibilityLabel: t('workflows.submitRequestA11y'),
        submittingLabel: t('workflows.submitting'),
      };
  return (
    <FormModal
      form={form}
      icon="account_tree"
      eyebrow={t('workflows.title')}
      {...texts}
      canSubmit={workflow !== undefined && isReady}
      saving={saving}
      onSubmit={() =>
        workflow &&
        saving.send(
          editId ? updateWorkflowRequest : submitWorkflowRequest,
          { requestId: editId, workflow, answers },
          onFiled,
        )
      }
    >
      <ChoiceSelect
        label={t('workflows.workflow')}
        placeholder={t('workflows.selectAWorkflow')}
        choices={offered}
        query={query}
        value={workflow?.id ?? ''}
        storedName={workflow?.name}
        onChange={choose}
      />
      <LockedField label={t('common.name')} value={name} />
      <LockedField icon="badge" label={t('workflows.role')} value={role} />
      {fields.length === 0 && <NoteLine>{t('workflows.noExtraFields')}</NoteLine>}
      <Fields fields={fields} values={answers} onChange={(changed) => form.change({ answers: changed })} />
    </FormModal>
  );
}

async function readStored(id: string): Promise<Values> {
  const stored = await getTeamRequest(id);
  return filledWith(await getWorkflow(stored.workflowId), stored);
}
