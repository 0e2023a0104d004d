import { countryOptions } from '@/core/countries/countryNames';
import { idsOf } from '@/data/shared/options';
import { useSports, useSportsTeams } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { RecordsSelect } from '@/shell/uiKit';

interface Origin {
  sports: string[];
  teams: string[];
  /** By their English names. */
  countries: string[];
}

interface Props {
  value: Origin;
  onChange: (changes: Partial<Origin>) => void;
  /** While no sport is chosen. */
  anySport: string;
}

/** Narrows a list of people to what they play, in which teams, and where they come from. */
export function OriginFields({ value, onChange, anySport }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const lists = useSportsTeams((sports.data ?? []).filter(({ id }) => value.sports.includes(id)));
  return (
    <>
      <RecordsSelect
        long
        label={t('athletes.filters.sports')}
        placeholder={sports.isLoading ? t('common.loading') : anySport}
        records={sports.data ?? []}
        query={sports}
        detailOf={({ branch }) => branch}
        chosen={value.sports}
        onChange={(chosen) => {
          const left = lists.teams.filter(({ sportId }) => idsOf(chosen).includes(sportId));
          const teams = value.teams.filter((id) => idsOf(left).includes(id));
          onChange({ sports: idsOf(chosen), teams });
        }}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.teams')}
        placeholder={t('athletes.filters.selectTeams')}
        emptyLabel={t('athletes.filters.pickSportFirst')}
        records={lists.teams}
        query={lists}
        detailOf={({ sportName }) => sportName}
        chosen={value.teams}
        onChange={(chosen) => onChange({ teams: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.nationality')}
        placeholder={t('athletes.filters.selectNationality')}
        records={countryOptions()}
        chosen={value.countries}
        onChange={(chosen) => onChange({ countries: idsOf(chosen) })}
      />
    </>
  );
}
