import { Fragment } from 'react';

import { useSportDetails, useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair } from '@/shell/uiKit';

interface Props {
  /** They share a row. */
  beside?: boolean;
  /** Empty until one is chosen, both of them. */
  sportId: string;
  teamId: string;
  onSport: (id: string) => void;
  onTeam: (id: string) => void;
}

/** Where to look for players: a sport, and one of its teams. */
export function TeamFields({ beside = false, sportId, teamId, onSport, onTeam }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const teams = useSportDetails(sportId);
  const Place = beside ? FieldPair : Fragment;
  return (
    <Place>
      <ChoiceSelect
        label={t('aiPlans.form.sport')}
        placeholder={t('aiPlans.form.selectSport')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        onChange={onSport}
      />
      <ChoiceSelect
        label={t('aiPlans.form.team')}
        placeholder={t(sportId ? 'aiPlans.form.selectTeam' : 'aiPlans.form.sportFirst')}
        choices={teams.data ?? []}
        query={teams}
        value={teamId}
        onChange={onTeam}
      />
    </Place>
  );
}
