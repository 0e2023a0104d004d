import { useTranslation } from '@/i18n/useTranslation';
import { FilterChips } from '@/shell/uiKit';

import type { PeopleFilter } from './filter';

interface Props {
  value: PeopleFilter['sortBy'];
  onChange: (value: PeopleFilter['sortBy']) => void;
}

export function PeopleSort({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterChips
      options={[
        { value: 'asc', label: t('athletes.filters.nameAsc'), icon: 'sort_by_alpha' },
        { value: 'desc', label: t('athletes.filters.nameDesc'), icon: 'sort_by_alpha' },
      ]}
      value={value}
      // The chosen one again takes the order away.
      onChange={(order) => onChange(order === value ? null : order)}
    />
  );
}
