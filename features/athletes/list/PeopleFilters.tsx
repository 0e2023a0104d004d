import { useBranches } from '@/data/branches/hooks';
import { useStarCategories } from '@/data/players/hooks';
import { idsOf } from '@/data/shared/options';
import { OriginFields } from '@/features/athletes/shared/peopleFilters/OriginFields';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterCard, FormSelect, RecordsSelect } from '@/shell/uiKit';

import { activeFilterCount, EMPTY_PEOPLE_FILTER } from './filter';
import type { PeopleFilter } from './filter';

interface Props {
  value: PeopleFilter;
  onChange: (value: PeopleFilter) => void;
}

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

/** Their lists are read when the panel is opened. */
function Fields({ value, onChange }: Props) {
  const { t } = useTranslation();
  const branches = useBranches();
  const categories = useStarCategories();
  const change = (changes: Partial<PeopleFilter>) => onChange({ ...value, ...changes });
  const [active, inactive] = [t('common.active'), t('common.inactive')];
  return (
    <>
      <OriginFields value={value} onChange={change} anySport={t('athletes.filters.allSports')} />
      <RecordsSelect
        long
        label={t('athletes.filters.branch')}
        placeholder={t('athletes.filters.selectBranch')}
        records={branches.data ?? []}
        query={branches}
        detailOf={({ address }) => address}
        chosen={value.branches}
        onChange={(chosen) => change({ branches: idsOf(chosen) })}
      />
      <RecordsSelect
        long
        label={t('athletes.filters.category')}
        placeholder={t('athletes.filters.selectCategory')}
        records={categories.data ?? []}
        query={categories}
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
    </>
  );
}
