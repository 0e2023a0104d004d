import { useTeamPlayers } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { MultiSelectSearch, optionLabels } from '@/shell/uiKit';

import { TeamFields } from '../TeamFields';

interface Choice {
  sportId: string;
  teamId: string;
  playerIds: readonly string[];
}

interface Props extends Choice {
  change: (changes: Partial<Choice>) => void;
}

/** One team, and those of its players who are to get a plan. */
export function TeamPlayersFields({ sportId, teamId, playerIds, change }: Props) {
  const { t } = useTranslation();
  const players = useTeamPlayers(teamId);
  const { options } = optionLabels(players.data ?? [], ({ id, name, position }) => ({
    id,
    name,
    detail: position,
  }));
  return (
    <>
      <TeamFields
        sportId={sportId}
        teamId={teamId}
        onSport={(id) => change({ sportId: id, teamId: '', playerIds: [] })}
        onTeam={(id) => change({ teamId: id, playerIds: [] })}
      />
      <MultiSelectSearch
        label={t('aiPlans.form.players')}
        placeholder={t('aiPlans.form.selectPlayers')}
        disabled={!teamId}
        disabledHint={t('aiPlans.form.teamFirst')}
        query={players}
        options={options}
        values={playerIds}
        onChange={(ids) => change({ playerIds: ids })}
      />
    </>
  );
}
