/*
 * Chooses records by id while people see and search their names. The ids come in as values and go
 * out through onChange, always as a whole new array. Records that useGone returns are added to the
 * offered ones, and this joined list feeds the search, the rows and the field's question whether
 * there is anything to choose. The field itself shows a count instead of names.
 */
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { DropdownSearch } from './DropdownSearch';
import { allIn, allToggled, toggled, useMatches } from './matches';
import { OptionList } from './OptionList';
import { optionLabels } from './optionLabels';
import { OptionEmpty, OptionRow } from './OptionRow';
import type { NamedOption } from './options';
import { SelectAllRow } from './SelectAllRow';
import { SelectField } from './SelectField';
import { useGone } from './useGone';

interface Props<Id extends string | number> {
  label: string;
  placeholder: string;
  options: readonly NamedOption<Id>[];
  values: readonly Id[];
  /** What the record says of those that it holds: they may have left the options since. */
  stored?: readonly NamedOption<Id>[];
  onChange: (values: Id[]) => void;
  /** Where the options come from. */
  query?: QueryState;
  disabled?: boolean;
  /**
   * Takes the placeholder's place while the field is disabled.
   */
  disabledHint?: string;
  required?: boolean;
}

/** Several records by their ids. */
export function MultiSelectSearch<Id extends string | number>(props: Props<Id>) {
  const { label, placeholder, values, disabled = false, disabledHint, required = false } = props;
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  // A disabled field shows nothing as chosen, though the parent keeps its values: with 3 ids it
  // reads as empty and shows the hint, and once enabled it counts 3 again.
  const count = disabled ? 0 : values.length;
  const gone = useGone({ ...props, offered: props.options, chosen: values, keep: props.onChange });
  // Labels are worked out over both lists together, since an added record may bear the name of an
  // offered one. With nothing to add, the caller's array goes on as it is.
  const options =
    gone.length > 0 ? optionLabels([...props.options, ...gone], (one) => one).options : props.options;

  // The search row doesn't take the focus by itself here: the keyboard waits for a tap into it.
  return (
    <SelectField
      label={label}
      required={required}
      open={open}
      onOpenChange={setOpen}
      searchable
      value={count > 0 ? t('qrcodes.countSelected', { count }) : null}
      count={count}
      placeholder={(disabled && disabledHint) || placeholder}
      disabled={disabled}
      query={props.query}
      none={options.length === 0}
    >
      <DropdownSearch
        value={search}
        onChangeText={setSearch}
        autoFocus={false}
        accessibilityLabel={t('qrcodes.searchNamed', { label })}
      />
      <Records {...props} options={options} search={search} />
    </SelectField>
  );
}

/**
 * Gets all props of the field, but with the joined options in place of the offered ones.
 */
function Records<Id extends string | number>({
  options,
  values,
  onChange,
  search,
}: Props<Id> & { search: string }) {
  const { t } = useTranslation();
  const matches = useMatches(options, search, (option) => option.name);
  const chosen = new Set(values);
  // The select-all row asks about these ids and toggles these alone, not those that the search
  // hides.
  const shown = matches.map((option) => option.id);
  // Comes after the hooks, which must run on each render. The select-all row is left out too, as
  // it would have nothing to act on.
  if (matches.length === 0) return <OptionEmpty>{t('qrcodes.noMatches')}</OptionEmpty>;
  return (
    <>
      <SelectAllRow
        label={t('qrcodes.selectAll')}
        checked={allIn(values, shown)}
        onPress={() => onChange(allToggled(values, shown))}
      />
      <OptionList options={matches} search={search}>
        {(option, last) => (
          <OptionRow
            mode="checkbox"
            label={option.name}
            selected={chosen.has(option.id)}
            last={last}
            onPress={() => onChange(toggled(values, option.id))}
          />
        )}
      </OptionList>
    </>
  );
}
