/*
 * Shows the panel that narrows a list of people by sport, team, country, branch, star category and
 * status. The filter belongs to the caller: each field receives its part of it and answers a
 * choice with a whole new filter through onChange. PeopleFilters draws the frame with the count
 * and the clear button, while Fields holds the hooks that read the choices, so nothing is read
 * until Fields is mounted.
 */
import { countryOptions } from '@/core/countryNames';
import { useBranches } from '@/data/branches/hooks';
import { useStarCategories } from '@/data/players/hooks';
import { stateOf } from '@/data/shared/hooks';
import { useSports, useSportsTeams } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorState, FilterCard, FormSelect } from '@/shell/uiKit';
import { RecordsSelect } from '@/ui/form/RecordsSelect';

import { activeFilterCount, EMPTY_PEOPLE_FILTER } from './filter';
import type { PeopleFilter } from './filter';

/**
 * Both components take these same props; neither keeps a copy of the filter, so a choice shows
 * once the caller passes the new value back.
 */
interface Props {
  value: PeopleFilter;
  onChange: (value: PeopleFilter) => void;
}

/**
 * Clearing replaces the filter as a whole, so the sortBy that PeopleSort sets goes with it.
 */
export function PeopleFilters(props: Props) {
  const { t } = useTranslation();
  return (
    <FilterCard
      title={t('athletes.filters.title')}
      count={activeFilterCount(props.value)}
      onClear={() => props.onChange(EMPTY_PEOPLE_FILTER)}
      toggleA11yLabel={t('athletes.filters.toggleA11y')}
      clearA11yLabel={t('athletes.filters.clearA11y')}
    >
      <Fields {...props} />
    </FilterCard>
  );
}

/**
 * The selects hand back whole records, but the filter stores ids. An empty choice becomes an empty
 * array.
 */
const idsOf = (records: readonly { id: string }[]) => records.map(({ id }) => id);

/** Their lists are read when the panel is opened. */
function Fields({ value, onChange }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  // The filter knows sports by id while useSportsTeams takes their records. Ids without a loaded
  // record drop out here: with "a" and "b" chosen and just "a" loaded, teams are asked for "a"
  // alone. The filter itself keeps both.
  const chosenSports = (sports.data ?? []).filter(({ id }) => value.sports.includes(id));
  const teams = useSportsTeams(chosenSports);
  const branches = useBranches();
  const categories = useStarCategories();
  // The teams stay out of this joint state because they depend on the chosen sports; the error box
  // below looks at both and its retry reads both again.
  const lists = stateOf([sports, branches, categories]);
  // Each field passes just what it changed; the spread carries the rest over, including sortBy,
  // which has no field here.
  const change = (changes: Partial<PeopleFilter>) => onChange({ ...value, ...changes });
  // These translated words are the options themselves, so the same strings must serve for showing
  // the value and for turning a choice back into a boolean. An isActive of null stands for no
  // choice and shows the placeholder.
  const [active, inactive] = [t('common.active'), t('common.inactive')];
  return (
    <>
      <RecordsSelect
        long
        label={t('athletes.filters.sports')}
        placeholder={t(sports.isLoading ? 'common.loading' : 'athletes.filters.allSports')}
        records={sports.data ?? []}
        detailOf={({ branch }) => branch}
        chosen={value.sports}
        onChange={(chosen) => change({ sports: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.teams')}
        placeholder={t('athletes.filters.selectTeams')}
        emptyLabel={t('athletes.filters.pickSportFirst')}
        records={teams.teams}
        detailOf={({ sportName }) => sportName}
        chosen={value.teams}
        onChange={(chosen) => change({ teams: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.nationality')}
        placeholder={t('athletes.filters.selectNationality')}
        records={countryOptions()}
        chosen={value.countries}
        onChange={(chosen) => change({ countries: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.branch')}
        placeholder={t('athletes.filters.selectBranch')}
        records={branches.data ?? []}
        detailOf={({ address }) => address}
        chosen={value.branches}
        onChange={(chosen) => change({ branches: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.category')}
        placeholder={t('athletes.filters.selectCategory')}
        records={categories.data ?? []}
        chosen={value.starCategories}
        onChange={(chosen) => change({ starCategories: idsOf(chosen) })}
      />
      <FormSelect
        label={t('athletes.filters.status')}
        required={false}
        placeholder={t('athletes.filters.anyStatus')}
        options={[active, inactive]}
        value={value.isActive === null ? null : value.isActive ? active : inactive}
        onChange={(status) => change({ isActive: status === active })}
      />
      {(lists.isError || teams.isError) && (
        <ErrorState
          compact
          error={lists.error ?? teams.error}
          onRetry={() => Promise.all([lists.refetch(), teams.refetch()])}
        />
      )}
    </>
  );
}
