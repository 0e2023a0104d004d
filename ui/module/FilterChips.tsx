/*
 * Turns a list of options into a row of chips and marks the one whose value equals the current
 * one. It holds no state: a press only reports the option's value, and the mark moves when the
 * owner passes that value back.
 */
import { chosenState } from '@/ui/base/chosenState';
import type { IconName } from '@/ui/base/Icon';
import { Chip } from '@/ui/surface/Chip';

import { FilterLine } from './FilterLine';

interface Props<Value extends string> {
  /** By custom the empty value comes first and stands for all. */
  options: readonly {
    /**
     * Also the key of its chip, so it must be unique among the options.
     */
    value: Value;
    label: string;
    accessibilityLabel?: string;
    icon?: IconName;
    count?: number;
  }[];
  /**
   * With null, or a value that isn't among the options, no chip is marked.
   */
  value: Value | null;
  onChange: (value: Value) => void;
}

/** Filters of which one holds. */
export function FilterChips<Value extends string>({ options, value, onChange }: Props<Value>) {
  return (
    <FilterLine>
      {options.map((option) => (
        <Chip
          key={option.value}
          icon={option.icon}
          label={option.label}
          accessibilityLabel={option.accessibilityLabel}
          count={option.count}
          chosen={option.value === value}
          onPress={() => onChange(option.value)}
          {...chosenState(option.value === value)}
        />
      ))}
    </FilterLine>
  );
}
