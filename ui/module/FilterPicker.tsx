import { use, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { IconName } from '@/ui/base/Icon';
import { DropdownAnchor } from '@/ui/form/select/DropdownAnchor';
import { MissingOptions, optionsState } from '@/ui/form/select/MissingOptions';
import { OptionList } from '@/ui/form/select/OptionList';
import { OptionRow } from '@/ui/form/select/OptionRow';
import type { QueryState } from '@/ui/state/QueryBoundary';
import { Chip } from '@/ui/surface/Chip';

import { InFilterLine } from './FilterLine';

export interface FilterOption<Id extends string | number = string | number> {
  id: Id;
  label: string;
}

interface Props<Id extends string | number> {
  /** What is filtered by. */
  label: string;
  /** Null for all. */
  value: Id | null;
  options: readonly FilterOption<Id>[];
  /** Where the options come from. */
  query?: QueryState;
  onChange: (value: Id | null) => void;
  /** The choice that takes the filter away. */
  allLabel: string;
  icon?: IconName;
}

/** One filter as a chip with a list. Outside a `FilterLine` two share a row. */
export function FilterPicker<Id extends string | number>(props: Props<Id>) {
  const { label, value, options, query, onChange, allLabel, icon } = props;
  const [open, setOpen] = useState(false);
  const isInLine = use(InFilterLine);
  const listed = options.find(({ id }) => id === value);
  const [known, setKnown] = useState(listed);
  if (listed && (listed.id !== known?.id || listed.label !== known.label)) setKnown(listed);
  // What is filtered by may have left the list, or the list isn't there: it filters all the same.
  const unlisted = known?.id === value ? known : { label };
  const chosen = value === null ? undefined : (listed ?? unlisted);
  const isWhole = optionsState(query) === 'there';
  const rows = [{ id: null, label: allLabel }, ...options];

  const trigger = (
    <Chip
      icon={icon}
      label={chosen?.label ?? label}
      chosen={chosen !== undefined}
      endIcon={open ? 'expand_less' : 'expand_more'}
      onPress={() => setOpen(!open)}
      accessibilityLabel={`${label}: ${chosen?.label ?? allLabel}`}
      aria-expanded={open}
    />
  );
  return (
    <DropdownAnchor
      open={open}
      onRequestClose={() => setOpen(false)}
      trigger={trigger}
      style={isInLine ? styles.inLine : styles.shares}
    >
      <OptionList options={rows} selected={rows.findIndex(({ id }) => id === value)}>
        {(option, last) => (
          <OptionRow
            label={option.label}
            selected={option.id === value}
            last={last}
            onPress={() => {
              setOpen(false);
              onChange(option.id);
            }}
          />
        )}
      </OptionList>
      {!isWhole && <MissingOptions query={query} />}
    </DropdownAnchor>
  );
}

const styles = StyleSheet.create({
  // The longest name leaves its arrow in sight, and a part of the next filter; the list has all of it.
  inLine: { maxWidth: 240 },
  shares: { flexGrow: 1, flexBasis: '46%', minWidth: 130 },
});
