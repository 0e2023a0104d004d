import { useSportDetails, useSports } from '@/data/sports/hooks';
import { bySport } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSelect, optionLabels } from '@/shell/uiKit';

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
  const sportList = useSports();
  const teamList = useSportDetails(sportId);
  const sports = optionLabels(sportList.data ?? [], bySport);
  const teams = optionLabels(teamList.data ?? [], ({ id, name, coach }) => ({ id, name, detail: coach }));
  return (
    <>
      <FormSelect
        label={t('attendanceTabs.sport')}
        placeholder={t('attendanceTabs.selectSport')}
        options={sports.labels}
        query={sportList}
        value={sports.labelOf(sportId)}
        onChange={(label) => onChange({ sportId: sports.recordOf(label)?.id ?? '', teamId: '' })}
      />
      <FormSelect
        label={t('attendanceTabs.team')}
        placeholder={t(sportId ? 'attendanceTabs.selectTeam' : 'attendanceTabs.selectSportFirst')}
        options={teams.labels}
        query={teamList}
        value={teams.labelOf(teamId) ?? (teamId && teamName ? teamName : null)}
        onChange={(label) => onChange({ sportId, teamId: teams.recordOf(label)?.id ?? '' })}
      />
    </>
  );
}
