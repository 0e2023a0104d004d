/*
 * Offers a list of texts with a search box above it and reports the one that is tapped.
 * SearchSelect holds the open state and the search text; Matches filters the options by that text
 * and hands a tap back through onPick. The chosen value stays with the parent. An option is known
 * by its text alone, so equal texts would all be marked as selected together.
 */
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { DropdownSearch } from './DropdownSearch';
import { useMatches } from './matches';
import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';
import { SelectField } from './SelectField';

interface Props {
  label: string;
  /** Null or empty until one is chosen. */
  value: string | null;
  onChange: (value: string) => void;
  options: readonly string[];
  placeholder?: string;
  required?: boolean;
  disabled?: boolean;
  hint?: string;
  /** A second text of an option, shown at the end of its row and searched too. */
  trailing?: (option: string) => string;
  /** Where the options come from. */
  query?: QueryState;
}

/** One text out of a long list. */
export function SearchSelect({
  label,
  value,
  onChange,
  options,
  placeholder,
  required = true,
  trailing,
  ...field
}: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  // Kept here and not in the panel. Only a pick empties it: a panel closed in another way opens
  // again with the same search.
  const [search, setSearch] = useState('');
  return (
    <SelectField
      {...field}
      label={label}
      required={required}
      open={open}
      onOpenChange={setOpen}
      searchable
      value={value || null}
      placeholder={placeholder ?? t('form.selectOption')}
      none={options.length === 0}
    >
      <DropdownSearch
        value={search}
        onChangeText={setSearch}
        accessibilityLabel={t('qrcodes.searchNamed', { label })}
      />
      <Matches
        options={options}
        search={search}
        value={value}
        trailing={trailing}
        onPick={(option) => {
          // The list is reset and closed before the parent hears of the choice. Tapping the option
          // that is already chosen calls onChange as well.
          setSearch('');
          setOpen(false);
          onChange(option);
        }}
      />
    </SelectField>
  );
}

interface MatchesProps extends Pick<Props, 'options' | 'value' | 'trailing'> {
  search: string;
  onPick: (option: string) => void;
}

function Matches({ options, search, value, trailing, onPick }: MatchesProps) {
  const { t } = useTranslation();
  // The line break keeps a search from matching across the two texts.
  const matches = useMatches(options, search, (option) =>
    trailing ? `${option}\n${trailing(option)}` : option,
  );
  // An empty search lets all options through, so this stands for a search without a match as well
  // as for a list without options.
  if (matches.length === 0) return <OptionEmpty>{t('form.noMatches')}</OptionEmpty>;
  // The place is counted among the matches, not among all options: if the search leaves Judo and
  // Chess, a chosen Chess is at 1. It is -1 when the search hides the chosen one.
  return (
    <OptionList options={matches} search={search} selected={matches.indexOf(value ?? '')}>
      {(option, last) => (
        <OptionRow
          label={option}
          selected={option === value}
          last={last}
          trailing={trailing?.(option)}
          onPress={() => onPick(option)}
        />
      )}
    </OptionList>
  );
}
