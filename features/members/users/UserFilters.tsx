import { countryOptions } from '@/core/countryNames';
import { useSports, useSportsTeams } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorState, FilterCard } from '@/shell/uiKit';
import { ChoiceSelect } from '@/ui/form/ChoiceSelect';
import { FieldPair } from '@/ui/form/FieldPair';
import { RecordsSelect } from '@/ui/form/RecordsSelect';

import { EMPTY_USER_FILTER, userFilterCount } from './filter';
import type { UserFilter } from './filter';

interface Props {
  value: UserFilter;
  onChange: (value: UserFilter) => void;
}

export function UserFilters(props: Props) {
  const { t } = useTranslation();
  return (
    <FilterCard
      title={t('members.filters.title')}
      count={userFilterCount(props.value)}
      onClear={() => props.onChange(EMPTY_USER_FILTER)}
      toggleA11yLabel={t('members.filters.toggleA11y')}
      clearA11yLabel={t('members.filters.clearA11y')}
    >
      <Fields {...props} />
    </FilterCard>
  );
}

const idsOf = (records: readonly { id: string }[]) => records.map(({ id }) => id);

/** Their lists are read when the panel is opened. */
function Fields({ value, onChange }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const sportsOf = (ids: readonly string[]) => (sports.data ?? []).filter(({ id }) => ids.includes(id));
  const lists = useSportsTeams(sportsOf(value.sports));
  const change = (changes: Partial<UserFilter>) => onChange({ ...value, ...changes });
  return (
    <>
      <FieldPair>
        <ChoiceSelect
          required={false}
          label={t('members.filters.sort')}
          placeholder={t('members.sortDefault')}
          choices={[
            { id: 'default', name: t('members.sortDefault') },
            { id: 'asc', name: t('members.sortAZ') },
            { id: 'desc', name: t('members.sortZA') },
          ]}
          value={value.sort}
          onChange={(sort) => change({ sort: sort === 'default' ? '' : sort })}
        />
        <ChoiceSelect
          required={false}
          label={t('members.filterStatus')}
          placeholder={t('common.all')}
          choices={[
            { id: 'all', name: t('common.all') },
            { id: 'true', name: t('common.active') },
            { id: 'false', name: t('common.inactive') },
          ]}
          value={value.active}
          onChange={(active) => change({ active: active === 'all' ? '' : active })}
        />
      </FieldPair>
      <RecordsSelect
        long
        label={t('members.filterSports')}
        placeholder={t('members.selectSports')}
        records={sports.data ?? []}
        detailOf={({ branch }) => branch}
        chosen={value.sports}
        onChange={(chosen) => {
          const left = lists.teams.filter(({ sportId }) => chosen.some(({ id }) => id === sportId));
          change({ sports: idsOf(chosen), teams: value.teams.filter((id) => idsOf(left).includes(id)) });
        }}
      />
      <RecordsSelect
        long
        label={t('members.filterTeams')}
        placeholder={t('members.selectTeams')}
        emptyLabel={t('members.pickSportFirst')}
        records={lists.teams}
        detailOf={({ sportName }) => sportName}
        chosen={value.teams}
        onChange={(chosen) => change({ teams: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('members.filterNationality')}
        placeholder={t('members.selectNationality')}
        records={countryOptions()}
        chosen={value.countries}
        onChange={(chosen) => change({ countries: idsOf(chosen) })}
      />
      {(sports.isError || lists.isError) && (
        <ErrorState
          compact
          error={sports.error ?? lists.error}
          onRetry={() => Promise.all([sports.refetch(), lists.refetch()])}
        />
      )}
    </>
  );
}
