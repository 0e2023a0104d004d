import type { Court } from '@/data/courts/records';
import { FilterChips } from '@/shell/uiKit';

import { allSports } from './courtLists';
import { sportVisual } from './looks';

interface Props {
  courts: readonly Court[];
  all: { label: string; accessibilityLabel?: string };
  /** Empty for all. */
  value: string;
  onChange: (sport: string) => void;
}

export function SportChips({ courts, all, value, onChange }: Props) {
  return (
    <FilterChips
      options={[
        { ...all, value: '', icon: 'apps' },
        ...allSports(courts).map((name) => ({ value: name, label: name, icon: sportVisual(name).icon })),
      ]}
      value={value}
      onChange={onChange}
    />
  );
}
