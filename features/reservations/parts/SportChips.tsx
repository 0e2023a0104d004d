import type { Court } from '@/data/courts/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterChips } from '@/shell/uiKit';

import { allSports } from './courtLists';
import { sportVisual } from './looks';

interface Props {
  courts: readonly Court[];
  /** Empty for all. */
  value: string;
  onChange: (sport: string) => void;
}

export function SportChips({ courts, value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterChips
      options={[
        { value: '', label: t('planner.allSports'), icon: 'apps' },
        ...allSports(courts).map((name) => ({ value: name, label: name, icon: sportVisual(name).icon })),
      ]}
      value={value}
      onChange={onChange}
    />
  );
}
