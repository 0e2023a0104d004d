import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { RecordsSelect } from '@/shell/uiKit';

import type { ChangeEntries, PlayerEntries } from './entries';
import type { SportsAndTeams } from './useSportsAndTeams';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
  choice: SportsAndTeams;
}

export function SportsFields({ entries, change, choice }: Props) {
  const { t } = useTranslation();
  const { sportList, sports, teamLists, teams, sportsWithoutTeam } = choice;
  const noSport = sports.length === 0;
  const teamsMissing = sportsWithoutTeam.length > 0 && !teamLists.isLoading && !teamLists.isError;
  return (
    <>
      <RecordsSelect
        required
        label={t('athletes.form.sports')}
        placeholder={t('athletes.form.selectSports')}
        records={sportList.data ?? []}
        query={sportList}
        detailOf={({ branch }) => branch}
        chosen={sports.map(({ id }) => id)}
        onChange={(chosen) => {
          const sportIds = chosen.map(({ id }) => id);
          const remaining = entries.teams.filter(({ sportId }) => !sportId || sportIds.includes(sportId));
          change({ sportIds, teams: remaining });
        }}
      />
      <RecordsSelect
        required
        label={t('athletes.form.teams')}
        placeholder={t(
          noSport
            ? 'athletes.form.selectSportFirst'
            : teamLists.isLoading
              ? 'athletes.form.loadingTeams'
              : 'athletes.form.selectTeams',
        )}
        records={teamLists.teams.map((team) => ({ ...team, name: `${team.name} — ${team.sportName}` }))}
        query={teamLists}
        detailOf={({ coach }) => coach}
        chosen={teams.map(({ id }) => id)}
        onChange={(chosen) => change({ teams: chosen })}
        error={
          teamsMissing
            ? t('athletes.form.sportsWithoutTeam', {
                sports: listed(sportsWithoutTeam.map(({ name }) => name)),
              })
            : undefined
        }
      />
    </>
  );
}
