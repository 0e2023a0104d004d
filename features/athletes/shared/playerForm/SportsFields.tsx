import { afterTick, idsOf } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { inOneLine, listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { RecordsSelect } from '@/shell/uiKit';

import type { ChangeEntries, PlayerEntries } from './entries';
import type { SportsAndTeams } from './useSportsAndTeams';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
  choice: SportsAndTeams;
}

const branchOf = (sport: NamedOption & { branch?: string }) => sport.branch ?? '';
const coachOf = (team: NamedOption & { coach?: string }) => team.coach ?? '';

export function SportsFields({ entries: { stored }, change, choice }: Props) {
  const { t } = useTranslation();
  const { sportList, offeredSports, sports, teamLists, offeredTeams, teams, sportsWithoutTeam } = choice;
  const sportOf = ({ sportId }: { sportId: string }) =>
    offeredSports.find(({ id }) => id === sportId)?.name ?? '—';
  const noSport = sports.length === 0;
  const teamsMissing = sportsWithoutTeam.length > 0 && !teamLists.isLoading && !teamLists.isError;
  return (
    <>
      <RecordsSelect
        required
        label={t('athletes.form.sports')}
        placeholder={t('athletes.form.selectSports')}
        records={offeredSports}
        query={sportList}
        detailOf={branchOf}
        chosen={sports.map(({ id }) => id)}
        onChange={(chosen) => change({ sportIds: idsOf(afterTick(stored?.sports, chosen)) })}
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
        records={offeredTeams.map((team) => ({
          ...team,
          name: inOneLine([team.name, sportOf(team)], ' — '),
        }))}
        query={teamLists}
        detailOf={coachOf}
        chosen={teams.map(({ id }) => id)}
        onChange={(chosen) => {
          const ids = idsOf(chosen);
          const left = offeredTeams.filter(({ id }) => ids.includes(id));
          change({ teams: afterTick(stored?.teams, left) });
        }}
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
