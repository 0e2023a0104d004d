/*
 * Lets somebody tick several texts in a floating panel and shows them as pills in the field. The
 * parent owns the chosen texts; only the open state and the search live here. A tap on a row or on
 * the select-all row works out a whole new array and hands it to onChange, and the panel isn't
 * closed by it, so that the next tap can follow.
 */
import { useState } from 'react';

import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { ChosenPills } from './ChosenPills';
import { DropdownSearch } from './DropdownSearch';
import { allIn, allToggled, toggled, useMatches } from './matches';
import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';
import { SelectAllRow } from './SelectAllRow';
import { SelectField } from './SelectField';

interface Props {
  label: string;
  values: readonly string[];
  onChange: (values: string[]) => void;
  options: readonly string[];
  placeholder?: string;
  required?: boolean;
  disabled?: boolean;
  selectAll?: boolean;
  /**
   * Without effect while there are no options: nothing could be found.
   */
  searchable?: boolean;
  emptyLabel?: string;
  hint?: string;
  error?: string;
  /** Where the options come from. */
  query?: QueryState;
}

/** Several texts out of a list. */
export function FormMultiSelect({ label, values, options, placeholder, required = false, ...field }: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  // Lives outside the panel, so closing the panel doesn't clear it.
  const [search, setSearch] = useState('');
  const searchable = !!field.searchable && options.length > 0;
  return (
    <SelectField
      label={label}
      required={required}
      open={open}
      onOpenChange={setOpen}
      searchable={searchable}
      disabled={field.disabled}
      hint={field.hint}
      error={field.error}
      query={field.query}
      none={options.length === 0}
      value={listed(values) || null}
      placeholder={placeholder ?? t('form.selectOptions')}
      face={values.length > 0 && <ChosenPills values={values} />}
    >
      {searchable && (
        <DropdownSearch
          value={search}
          onChangeText={setSearch}
          placeholder={t('common.search')}
          accessibilityLabel={label}
        />
      )}
      <Choices {...field} options={options} values={values} search={searchable ? search : ''} />
    </SelectField>
  );
}

type ChoicesProps = Pick<Props, 'options' | 'values' | 'onChange' | 'selectAll' | 'emptyLabel'> & {
  search: string;
};

function Choices({ options, values, onChange, selectAll, emptyLabel, search }: ChoicesProps) {
  const { t } = useTranslation();
  // The options are plain texts, so each is searched by itself.
  const matches = useMatches(options, search, String);
  const chosen = new Set(values);
  // Measured against what the search found, not against the whole list: if it finds two options
  // and both are chosen, the row offers to clear them.
  const allChosen = allIn(values, matches);

  // The caller's emptyLabel speaks only for a list without options; a search that finds nothing
  // gets the general words.
  if (matches.length === 0) {
    return <OptionEmpty>{(options.length === 0 && emptyLabel) || t('common.noResults')}</OptionEmpty>;
  }
  // The box is ticked when all matches are chosen, and mixed as soon as anything is, even outside
  // the search. With 3 of 10 chosen and no search it is mixed and counts "3/10".
  return (
    <>
      {selectAll && (
        <SelectAllRow
          label={t(allChosen ? 'common.clearAll' : 'common.selectAll')}
          checked={allChosen ? true : values.length > 0 ? 'mixed' : false}
          count={`${values.length}/${options.length}`}
          onPress={() => onChange(allToggled(values, matches))}
        />
      )}
      <OptionList options={matches} search={search}>
        {(option, last) => (
          <OptionRow
            mode="checkbox"
            label={option}
            selected={chosen.has(option)}
            last={last}
            onPress={() => onChange(toggled(values, option))}
          />
        )}
      </OptionList>
    </>
  );
}
