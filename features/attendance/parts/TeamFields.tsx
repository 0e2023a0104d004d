import { useSportDetails, useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/shell/uiKit';

interface TeamChoice {
  /** Empty until chosen, like the team's. */
  sportId: string;
  teamId: string;
}

interface Props {
  value: TeamChoice;
  onChange: (value: TeamChoice) => void;
  /** Stands in until the teams are read. */
  teamName?: string;
}

/** A sport and one of its teams, each with the room that a long name needs. */
export function TeamFields({ value: { sportId, teamId }, onChange, teamName }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const teams = useSportDetails(sportId);
  return (
    <>
      <ChoiceSelect
        label={t('attendanceTabs.sport')}
        placeholder={t('attendanceTabs.selectSport')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        onChange={(id) => onChange({ sportId: id, teamId: '' })}
      />
      <ChoiceSelect
        label={t('attendanceTabs.team')}
        placeholder={t(sportId ? 'attendanceTabs.selectTeam' : 'attendanceTabs.selectSportFirst')}
        choices={(teams.data ?? []).map(({ coach, ...team }) => ({ ...team, detail: coach }))}
        query={teams}
        value={teamId}
        storedName={teamName}
        onChange={(id) => onChange({ sportId, teamId: id })}
      />
    </>
  );
}
