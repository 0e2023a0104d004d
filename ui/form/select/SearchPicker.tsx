/*
 * Draws a select whose options come from a search that the parent runs: the text, the open state
 * and the results are all props, and nothing is kept here. Typed text goes out through
 * onSearchChange and comes back as search, with results to match. SearchPicker draws the field and
 * the search box; Results draws the rows, or says why there are none. SelectField takes its
 * children off the screen while a query is coming, so it is handed the query only once that has
 * failed; otherwise the search box would vanish in the middle of a word.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { DropdownSearch } from './DropdownSearch';
import { optionsState } from './MissingOptions';
import { OptionLabel } from './OptionLabel';
import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';
import type { NamedOption } from './options';
import { SelectField } from './SelectField';

interface Props<Option extends NamedOption> {
  label: string;
  /**
   * Empty while nothing is chosen; the field then gets null, which brings up the placeholder.
   */
  valueName: string;
  placeholder: string;
  searchPlaceholder?: string;
  search: string;
  onSearchChange: (search: string) => void;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  results: readonly Option[];
  selectedId?: Option['id'] | null;
  selectedIds?: readonly Option['id'][];
  multiple?: boolean;
  onPick: (option: Option) => void;
  /** How the search goes. */
  query?: QueryState;
  required?: boolean;
  emptyHint?: string;
  noResults?: string;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Hears which result stands at the top. */
  onView?: (first: number) => void;
}

/** Records that the owner finds, typically on the server. */
export function SearchPicker<Option extends NamedOption>(props: Props<Option>) {
  // Required unless the caller says otherwise: a picker that may stay empty has to pass false.
  const { label, valueName, placeholder, search, open, required = true } = props;
  const { t } = useTranslation();
  const state = optionsState(props.query);
  return (
    <SelectField
      label={label}
      required={required}
      // While the next answer comes, one goes on typing.
      query={state === 'failed' ? props.query : undefined}
      showLabel={props.showLabel}
      open={open}
      onOpenChange={props.onOpenChange}
      searchable
      style={props.style}
      value={valueName || null}
      placeholder={placeholder}
      face={!props.multiple && valueName && <OptionLabel label={valueName} weight="semibold" />}
    >
      <DropdownSearch
        value={search}
        onChangeText={props.onSearchChange}
        placeholder={props.searchPlaceholder ?? t('form.searchNamedHint', { label: label.toLowerCase() })}
        accessibilityLabel={t('qrcodes.searchNamed', { label })}
        trailing={state === 'coming' && <ActivityIndicator size="small" color={colors.brandInk} />}
      />
      <Results {...props} />
    </SelectField>
  );
}

function Results<Option extends NamedOption>(props: Props<Option>) {
  // Only one of the two selections counts: selectedIds with multiple, selectedId without it.
  const { results, multiple = false, selectedId = null, selectedIds = [], search, query } = props;
  const { t } = useTranslation();

  // The state of the query matters for an empty list only. Results that are there stay on show and
  // can be picked while the next answer comes.
  if (results.length === 0) {
    const state = optionsState(query);
    // The field itself tells of a failure.
    if (state === 'failed') return null;
    if (state === 'coming') return <OptionEmpty>{t('form.searching')}</OptionEmpty>;
    // Blanks alone are no search: two spaces trim to nothing and bring the hint to type, not the
    // word that nothing was found.
    const reason = search.trim()
      ? (props.noResults ?? t('form.noResults'))
      : (props.emptyHint ?? t('form.typeToSearch'));
    return <OptionEmpty>{reason}</OptionEmpty>;
  }
  return (
    <OptionList options={results} search={search} onView={props.onView}>
      {(option, last) => (
        <OptionRow
          icon="person"
          label={option.name}
          selected={multiple ? selectedIds.includes(option.id) : option.id === selectedId}
          last={last}
          onPress={() => {
            props.onPick(option);
            // Several are picked in one go, so the panel and the search stay as they are. A single
            // pick empties the search before it closes, and the next opening starts afresh.
            if (multiple) return;
            props.onSearchChange('');
            props.onOpenChange(false);
          }}
        />
      )}
    </OptionList>
  );
}
