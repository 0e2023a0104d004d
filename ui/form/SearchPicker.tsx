/*
 * Draws a select field whose list is filled by a search that its owner runs. The search words, the
 * open state and the selection all belong to the owner, who gets each change through a callback.
 * What is typed goes out through `onSearchChange` and comes back as `results`, which `Results`
 * turns into a failure with a retry button, a single line of text, or rows to pick from.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { failureWords, RetryButton } from '@/ui/state/ErrorState';

import { DropdownSearch } from './DropdownSearch';
import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';
import type { NamedOption } from './options';
import { SelectField } from './SelectField';

/** How the search for the options goes. */
export interface SearchQuery {
  isFetching: boolean;
  /**
   * Takes the place of the list, also while there are results to show.
   */
  isLoadingError: boolean;
  error: unknown;
  refetch: () => unknown;
}

interface Props<Option extends NamedOption> {
  label: string;
  /**
   * An empty string is handed to the field as null, which stands for nothing chosen.
   */
  valueName: string;
  placeholder: string;
  searchPlaceholder?: string;
  search: string;
  onSearchChange: (search: string) => void;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  results: readonly Option[];
  /**
   * Counts only for a single choice; with `multiple` the rows look in `selectedIds` instead.
   */
  selectedId?: Option['id'] | null;
  selectedIds?: readonly Option['id'][];
  multiple?: boolean;
  onPick: (option: Option) => void;
  query?: SearchQuery;
  required?: boolean;
  emptyHint?: string;
  noResults?: string;
  limit?: number;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Records that the owner finds, typically on the server. */
export function SearchPicker<Option extends NamedOption>(props: Props<Option>) {
  const { label, valueName, placeholder, search, open, required = true } = props;
  const { t } = useTranslation();
  return (
    <SelectField
      label={label}
      required={required}
      showLabel={props.showLabel}
      open={open}
      onOpenChange={props.onOpenChange}
      searchable
      style={props.style}
      value={valueName || null}
      placeholder={placeholder}
    >
      <DropdownSearch
        value={search}
        onChangeText={props.onSearchChange}
        placeholder={props.searchPlaceholder ?? t('form.searchNamedHint', { label: label.toLowerCase() })}
        accessibilityLabel={t('form.searchNamed', { label })}
        trailing={props.query?.isFetching && <ActivityIndicator size="small" color={colors.brandInk} />}
      />
      <Results {...props} />
    </SelectField>
  );
}

function Results<Option extends NamedOption>(props: Props<Option>) {
  const { results, limit = 20, multiple = false, selectedId = null, selectedIds = [], search, query } = props;
  const { t } = useTranslation();
  // Keeps the owner's order and cuts the tail: 35 results give 20 rows at the default limit.
  const shown = results.slice(0, limit);

  // Comes before the check for an empty list, since a failed search without results would
  // otherwise read as one that found nothing.
  if (query?.isLoadingError) {
    return (
      <>
        <OptionEmpty>{failureWords(query.error, t).body}</OptionEmpty>
        <View style={{ paddingHorizontal: 13, paddingBottom: 13 }}>
          <RetryButton onPress={query.refetch} />
        </View>
      </>
    );
  }
  if (shown.length === 0) {
    // Spaces alone count as no search, so ' ' asks the user to type, while 'an' without a match
    // says that nothing was found. Neither shows while a search is running.
    const reason = search.trim()
      ? (props.noResults ?? t('form.noResults'))
      : (props.emptyHint ?? t('form.typeToSearch'));
    return <OptionEmpty>{query?.isFetching ? t('form.searching') : reason}</OptionEmpty>;
  }
  return (
    <OptionList options={shown} search={search}>
      {(option, last) => (
        <OptionRow
          icon="person"
          label={option.name}
          selected={multiple ? selectedIds.includes(option.id) : option.id === selectedId}
          last={last}
          onPress={() => {
            props.onPick(option);
            // Search and list stay as they are here, so that several can be picked in one go.
            if (multiple) return;
            props.onSearchChange('');
            props.onOpenChange(false);
          }}
        />
      )}
    </OptionList>
  );
}
