import { useDayNow } from '@/core/dates/useToday';
import { useTeamsByCoach } from '@/data/evaluations/coachTeams';
import { useTranslation } from '@/i18n/useTranslation';
import {
  changesIn,
  FormModal,
  FormSection,
  FormTextArea,
  isGiven,
  isKept,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getEvaluation } from '../calls';
import { useCreateEvaluation, useUpdateEvaluation } from '../hooks';
import { CoachField } from './CoachField';
import { CoachTeamsField } from './CoachTeamsField';
import { fieldsOf, newEvaluation, toInput } from './fields';
import { PeriodFields } from './PeriodFields';
import { ScoreFields } from './ScoreFields';

interface Props {
  /** The form is open while there is one; it writes a new evaluation unless it is given one to edit. */
  form: { id?: string } | undefined;
  onClose: () => void;
}

const NOTES = ['strengths', 'improvements', 'comments'] as const;

/** What a coach was worth in a month, written in two minutes. */
export function EvaluationFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const id = form?.id;
  const entries = useFormValues(
    form !== undefined,
    newEvaluation(useDayNow()),
    id ? async () => fieldsOf(await getEvaluation(id)) : 'new',
    [
      ['year', 'month'],
      ['coach', 'teams'],
    ],
  );
  const { values: fields, change } = entries;
  const ofCoach = useTeamsByCoach(fields.coach?.id ?? '');
  // A coach may have lost a team since. It leaves with another choice, once that is known.
  const isTeamOf = (team: string) => ofCoach.data?.some(({ id: own }) => own === team) ?? true;
  const areKept = isKept(entries, 'coach', 'teams');
  const teams = areKept ? fields.teams : fields.teams.filter(isTeamOf);

  const failTitle = t('errors.saveFailedTitle');
  const adding = useCreateEvaluation();
  const updating = useUpdateEvaluation();
  const saving = useFormSave(entries, failTitle, onClose, { tellsInForm: true });
  const save = () => {
    const input = toInput({ ...fields, teams });
    const before = toInput(entries.start);
    const sentAsOne = [
      ['evaluation_year', 'evaluation_month'],
      ['coach_id', 'team_ids'],
    ] as const;
    if (id) saving.send(updating, { id, input: changesIn(before, input, sentAsOne) });
    else saving.send(adding, input);
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon={id ? 'edit_note' : 'fact_check'}
      eyebrow={t('coachEvaluations.title')}
      title={t(id ? 'coachEvaluations.form.editTitle' : 'coachEvaluations.form.createTitle')}
      subtitle={t(id ? 'coachEvaluations.form.editSubtitle' : 'coachEvaluations.form.createSubtitle')}
      submitLabel={t('common.save')}
      submitAccessibilityLabel={t('coachEvaluations.form.a11ySave')}
      canSubmit={
        isGiven(entries, ['coach', 'teams']) &&
        (teams.length > 0 || areKept) &&
        ((fields.year > 0 && fields.month > 0) || isKept(entries, 'year', 'month'))
      }
    >
      <FormSection icon="person" title={t('coachEvaluations.form.whoSection')} />
      <CoachField value={fields.coach} onChange={(coach) => change({ coach, teams: [] })} />
      <CoachTeamsField
        hasCoach={fields.coach !== null}
        teams={ofCoach}
        chosen={teams}
        stored={fields.storedTeams}
        onChange={(chosen) => change({ teams: chosen })}
      />
      <FormSection icon="event_note" title={t('coachEvaluations.form.periodSection')} />
      <PeriodFields fields={fields} change={change} />
      <FormSection icon="grade" title={t('coachEvaluations.form.scoresSection')} />
      <ScoreFields scores={fields.scores} onChange={(scores) => change({ scores })} />
      <FormSection icon="notes" title={t('coachEvaluations.form.notesSection')} />
      {NOTES.map((name) => (
        <FormTextArea
          key={name}
          required={false}
          label={t(`coachEvaluations.form.${name}`)}
          placeholder={t(`coachEvaluations.form.${name}Placeholder`)}
          value={fields[name]}
          onChangeText={(text) => change({ [name]: text })}
        />
      ))}
    </FormModal>
  );
}
