import { useRoles } from '@/data/roles/hooks';
import type { NamedOption } from '@/data/shared/options';
import { writtenName } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import {
  FormModal,
  isGiven,
  isKept,
  Stepper,
  Text,
  useFormSave,
  useFormValues,
  useSteps,
} from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';
import { colors } from '@/theme';

import { getWorkflow } from '../calls';
import { useCreateWorkflow, useUpdateWorkflow } from '../hooks';
import { isAsked } from '../records/workflow';
import type { Workflow, WorkflowInput } from '../records/workflow';
import { RequiredData } from './RequiredData';
import { Roles } from './Roles';
import { Summary } from './Summary';

const EMPTY: WorkflowInput & { before?: Workflow } = {
  name: '',
  category: '',
  description: '',
  approvalType: 'flat',
  approvalRule: 'all',
  approverRoles: [],
  availableForRoles: [],
  notifyRoles: [],
  customFields: [],
};

interface Props {
  visible: boolean;
  /** The template that is changed. */
  before: Workflow | undefined;
  onClose: () => void;
}

/** A template in three steps: what is asked, who asks and who decides, and all of it once more. */
export function CreateWorkflowModal({ visible, before, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, EMPTY, before ? () => readStored(before.id) : 'new', [
    ['customFields'],
  ]);
  const { values, change } = form;
  const roles = useRoles();
  const failTitle = t(before ? 'workflows.couldNotUpdateWorkflow' : 'workflows.couldNotCreateWorkflow');
  const createWorkflow = useCreateWorkflow();
  const updateWorkflow = useUpdateWorkflow();
  const saving = useFormSave(form, failTitle, onClose);
  const hasName = isGiven(form, 'name');
  const hasFields = values.customFields.some(isAsked) || isKept(form, 'customFields');
  const hasRoles = isGiven(form, 'availableForRoles', 'approverRoles');
  const steps = [
    { title: t('workflows.stepRequiredData'), subtitle: t('workflows.stepRequiredDataSub') },
    { title: t('workflows.stepDefiningRoles'), subtitle: t('workflows.stepDefiningRolesSub') },
    { title: t('workflows.stepSummary'), subtitle: t('workflows.stepSummarySub') },
  ];
  const { step, last, ...ways } = useSteps(visible, steps.length, () =>
    values.before
      ? saving.send(updateWorkflow, { input: values, before: values.before })
      : saving.send(createWorkflow, values),
  );
  const isReady = step === 0 ? hasName && hasFields : hasRoles;
  const named = <Option extends NamedOption>(role: Option) => ({ ...role, name: roleName(role.name, t) });
  const choices = {
    values,
    change,
    roles: (roles.data ?? []).filter(({ noId }) => !noId).map(named),
    stored: (values.before?.namedRoles ?? []).map(named),
  };
  return (
    <FormModal
      form={form}
      step={step}
      // The first step asks for no roles.
      needs={step === 0 ? [] : [roles]}
      icon={before ? 'edit' : 'add'}
      title={t(before ? 'workflows.editWorkflow' : 'workflows.createNewWorkflow')}
      submitLabel={last ? t(before ? 'common.save' : 'workflows.createWorkflow') : t('common.next')}
      submitAccessibilityLabel={last && before ? t('workflows.saveWorkflow') : undefined}
      submittingLabel={t(before ? 'workflows.saving' : 'workflows.creating')}
      canSubmit={isReady}
      saving={saving}
      {...ways}
    >
      <Stepper bare labels={steps.map(({ title }) => title)} current={step} />
      <Text accessibilityRole="header" align="center" size="title" weight="extrabold">
        {steps[step]?.title}
      </Text>
      <Text align="center" size="small" color={colors.muted}>
        {steps[step]?.subtitle}
      </Text>
      {step === 0 && <RequiredData values={values} change={change} hasName={hasName} hasFields={hasFields} />}
      {step === 1 && <Roles {...choices} />}
      {last && <Summary {...choices} />}
    </FormModal>
  );
}

async function readStored(id: string) {
  const before = await getWorkflow(id);
  return { ...before, name: writtenName(before.name), before };
}
