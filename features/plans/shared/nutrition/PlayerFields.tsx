import { useTeamPlayers } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection, optionLabels, SearchSelect } from '@/shell/uiKit';

import { TeamFields } from '../TeamFields';
import type { PlanFields } from './planFields';

interface Props {
  fields: PlanFields;
  change: (changes: Partial<PlanFields>) => void;
}

/** Who is to get the plan. Namesakes of a team show what tells them apart. */
export function PlayerFields({ fields: { sportId, teamId, playerId }, change }: Props) {
  const { t } = useTranslation();
  const players = useTeamPlayers(teamId);
  const { labels, labelOf, recordOf } = optionLabels(players.data ?? [], ({ id, name, position }) => ({
    id,
    name,
    detail: position,
  }));
  return (
    <>
      <FormSection
        icon="person"
        title={t('aiPlans.form.player')}
        subtitle={t('aiPlans.generateNutrition.replaces')}
      />
      <TeamFields
        beside
        sportId={sportId}
        teamId={teamId}
        onSport={(id) => change({ sportId: id, teamId: '', playerId: '' })}
        onTeam={(id) => change({ teamId: id, playerId: '' })}
      />
      <SearchSelect
        label={t('aiPlans.form.player')}
        placeholder={t(teamId ? 'aiPlans.form.selectPlayer' : 'aiPlans.form.teamFirst')}
        options={labels}
        query={players}
        value={labelOf(playerId)}
        onChange={(label) => change({ playerId: recordOf(label)?.id ?? '' })}
      />
    </>
  );
}
