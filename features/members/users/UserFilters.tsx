import { OriginFields } from '@/features/athletes/shared/peopleFilters/OriginFields';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FilterCard } from '@/shell/uiKit';

import { EMPTY_SYSTEM_USER_FILTER, systemUserFilterCount } from './filter';
import type { SystemUserFilter } from './filter';

interface Props {
  value: SystemUserFilter;
  onChange: (value: SystemUserFilter) => void;
}

export function UserFilters(props: Props) {
  const { t } = useTranslation();
  return (
    <FilterCard
      title={t('members.filters.title')}
      count={systemUserFilterCount(props.value)}
      onClear={() => props.onChange(EMPTY_SYSTEM_USER_FILTER)}
      toggleA11yLabel={t('members.filters.toggleA11y')}
      clearA11yLabel={t('members.filters.clearA11y')}
    >
      <Fields {...props} />
    </FilterCard>
  );
}

/** Their lists are read when the panel is opened. */
function Fields({ value, onChange }: Props) {
  const { t } = useTranslation();
  const change = (changes: Partial<SystemUserFilter>) => onChange({ ...value, ...changes });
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
      <OriginFields value={value} onChange={change} anySport={t('members.selectSports')} />
    </>
  );
}
