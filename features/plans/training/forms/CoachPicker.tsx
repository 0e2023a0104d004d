import { useTeamsByCoach } from '@/data/evaluations/coachTeams';
import { useTeamDetail } from '@/data/teams/hooks';
import { UserPicker } from '@/features/athletes/shared/people/UserPicker';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/shell/uiKit';

import type { CoachAndTeamFields } from './CoachAndTeam';

interface Props {
  fields: CoachAndTeamFields;
  change: (changes: Partial<CoachAndTeamFields>) => void;
}

/** A coach, and one of the teams that he trains. */
export function CoachPicker({ fields, change }: Props) {
  const { t } = useTranslation();
  // A stored request names its team only, so its coach is the first of that team.
  const stored = useTeamDetail(fields.coach ? '' : (fields.team?.id ?? ''));
  const coach = fields.coach ?? stored.data?.coaches.find(({ noId }) => !noId) ?? null;
  const teams = useTeamsByCoach(coach?.id ?? '');
  return (
    <>
      <UserPicker
        role="Coach"
        label={t('trainingPlanner.form.coach')}
        placeholder={t('trainingPlanner.form.coachPlaceholder')}
        searchPlaceholder={t('trainingPlanner.form.coachSearchPlaceholder')}
        emptyHint={t('trainingPlanner.form.coachEmptyHint')}
        noResults={t('common.noResults')}
        value={coach}
        onChange={(chosen) => change({ coach: chosen, team: null })}
      />
      <ChoiceSelect
        label={t('trainingPlanner.form.team')}
        placeholder={t(coach ? 'trainingPlanner.form.teamPlaceholder' : 'trainingPlanner.form.teamPickCoach')}
        emptyLabel={coach ? undefined : t('trainingPlanner.form.teamPickCoach')}
        choices={teams.data ?? []}
        query={teams}
        value={fields.team?.id ?? ''}
        storedName={fields.team?.name || stored.data?.name}
        onChange={(id) => change({ team: teams.data?.find((team) => team.id === id) ?? null })}
      />
    </>
  );
}
