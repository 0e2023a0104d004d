import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DateField,
  FieldPair,
  FormModal,
  FormSection,
  FormTextArea,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getManualPlan } from '../calls';
import { useFileRequest } from '../hooks';
import { AmountField } from './AmountField';
import { CoachAndTeam } from './CoachAndTeam';
import { ExerciseRows } from './ExerciseRows';
import { fieldsOf, isComplete, newSession, toEdit, toInput } from './manualFields';
import type { ManualFields } from './manualFields';

interface Props {
  /** The form is open while there is one; it writes a new session unless it is given a request to change. */
  task: { requestId?: string } | undefined;
  onClose: () => void;
}

/** One training session, written by hand. */
export function ManualRequestFormModal({ task, onClose }: Props) {
  const { t } = useTranslation();
  const id = task?.requestId;
  const form = useFormValues(
    task !== undefined,
    newSession(useDayNow()),
    id ? async () => fieldsOf(await getManualPlan(id)) : 'new',
    [['exercises']],
  );
  const { values: fields, change } = form;
  const fileRequest = useFileRequest();
  const saving = useFormSave(form, t('errors.saveFailedTitle'), onClose, {
    textOf: useApiErrorText(),
    tellsInForm: true,
  });
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() =>
        saving.send(fileRequest, { id, input: { isAi: false, plan: id ? toEdit(form) : toInput(fields) } })
      }
      icon={id ? 'edit_note' : 'fact_check'}
      eyebrow={t('trainingPlanner.title')}
      title={t(id ? 'trainingPlanner.form.editTitle' : 'trainingPlanner.form.createTitle')}
      subtitle={t(id ? 'trainingPlanner.form.editSubtitle' : 'trainingPlanner.form.createSubtitleManual')}
      submitLabel={t('common.save')}
      submitAccessibilityLabel={t('trainingPlanner.form.a11ySave')}
      canSubmit={isComplete(form)}
    >
      <CoachAndTeam explains fields={fields} change={change} />
      <FormSection icon="event" title={t('trainingPlanner.form.periodSection')} />
      <DateField
        label={t('trainingPlanner.form.date')}
        value={fields.date}
        onChange={(date) => change({ date })}
      />
      <AmountField
        label={t('trainingPlanner.form.duration')}
        usual="60"
        value={fields.duration}
        onChange={(duration) => change({ duration })}
      />
      <FormSection icon="flag_circle" title={t('trainingPlanner.form.objectivesSection')} />
      <FormTextArea
        label={t('trainingPlanner.form.objectives')}
        placeholder={t('trainingPlanner.form.objectivesPlaceholder')}
        value={fields.objectives}
        onChangeText={(objectives) => change({ objectives })}
      />
      <Structure fields={fields} change={change} />
      <ExerciseRows exercises={fields.exercises} onChange={(exercises) => change({ exercises })} />
    </FormModal>
  );
}

interface StructureProps {
  fields: ManualFields;
  change: (changes: Partial<ManualFields>) => void;
}

function Structure({ fields, change }: StructureProps) {
  const { t } = useTranslation();
  return (
    <>
      <FormSection icon="self_improvement" title={t('trainingPlanner.form.structureSection')} />
      <FieldPair>
        <AmountField
          label={t('trainingPlanner.form.warmupDuration')}
          usual="10"
          value={fields.warmupDuration}
          onChange={(warmupDuration) => change({ warmupDuration })}
        />
        <AmountField
          label={t('trainingPlanner.form.mainDuration')}
          usual="40"
          value={fields.mainDuration}
          onChange={(mainDuration) => change({ mainDuration })}
        />
      </FieldPair>
      <FormTextArea
        label={t('trainingPlanner.form.warmupDescription')}
        placeholder={t('trainingPlanner.form.warmupPlaceholder')}
        value={fields.warmupDescription}
        onChangeText={(warmupDescription) => change({ warmupDescription })}
      />
      <AmountField
        label={t('trainingPlanner.form.cooldownDuration')}
        usual="10"
        value={fields.coolDownDuration}
        onChange={(coolDownDuration) => change({ coolDownDuration })}
      />
      <FormTextArea
        label={t('trainingPlanner.form.cooldownDescription')}
        placeholder={t('trainingPlanner.form.cooldownPlaceholder')}
        value={fields.coolDownDescription}
        onChangeText={(coolDownDescription) => change({ coolDownDescription })}
      />
    </>
  );
}
