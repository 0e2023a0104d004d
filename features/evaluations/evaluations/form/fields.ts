import type { IsoDate } from '@/core/dates/dateValues';
import { monthOf } from '@/core/dates/months';
import type { NamedOption } from '@/data/shared/options';
import { translator } from '@/i18n/translator';

import type { EvaluationInput } from '../calls';
import { EVALUATION_STATUSES } from '../records';
import type { CriterionScores } from '@/data/evaluations/criteria';
import type { CoachEvaluationDetail, EvaluationStatus } from '../records';

/** Publishing is a step of its own. */
export const FORM_STATUSES = EVALUATION_STATUSES.filter((status) => status !== 'published');

export interface Fields {
  coach: NamedOption | null;
  /** Their ids. */
  teams: readonly string[];
  /** As the evaluation names them: the coach may have lost one since. */
  storedTeams?: readonly NamedOption[];
  /** 0 until they are chosen. */
  year: number;
  month: number;
  status: EvaluationStatus | '';
  scores: CriterionScores;
  strengths: string;
  improvements: string;
  comments: string;
}

export const newEvaluation = (today: IsoDate): Fields => ({
  coach: null,
  teams: [],
  ...monthOf(today),
  status: 'draft',
  scores: {},
  strengths: '',
  improvements: '',
  comments: '',
});

export function fieldsOf(stored: CoachEvaluationDetail): Fields {
  // By somebody else, since the list was read. To save it would take it off the coach's record.
  if (stored.status === 'published')
    throw new Error(translator.t('coachEvaluations.evaluations.noActionsPublished'));
  return {
    coach: stored.coachId ? { id: stored.coachId, name: stored.coachName } : null,
    teams: stored.teams.map(({ id }) => id),
    storedTeams: stored.teams,
    year: stored.year,
    month: stored.month,
    status: stored.status,
    scores: stored.criterionScores,
    strengths: stored.strengths,
    improvements: stored.areasForImprovement,
    comments: stored.trainingComments,
  };
}

/** Scores by criteria that the club no longer has go back as they came. */
export const toInput = (fields: Fields): EvaluationInput => ({
  coach_id: Number(fields.coach?.id),
  team_ids: fields.teams.map(Number),
  evaluation_year: fields.year,
  evaluation_month: fields.month,
  strengths: fields.strengths.trim(),
  areas_for_improvement: fields.improvements.trim(),
  training_comments: fields.comments.trim(),
  criterion_scores: fields.scores,
  status: fields.status || undefined,
});
