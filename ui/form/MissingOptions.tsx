import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { failureWords, RetryButton } from '@/ui/state/ErrorState';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { OptionEmpty } from './OptionRow';

/**
 * Whether the options of a field are still coming or couldn't be read. Ask also while the panel is closed: a query
 * tells its changes only to whoever has looked at it.
 */
export const lacksOptions = (query: QueryState | undefined): query is QueryState =>
  !!query && (query.isLoading || !!query.isPlaceholderData || (query.isError && query.data === undefined));

/** Stands for what is chosen, while there are no options to name it. */
export function useNameless(query: QueryState | undefined): string | undefined {
  const { t } = useTranslation();
  if (!lacksOptions(query)) return undefined;
  return query.isError ? '—' : t('common.loading');
}

interface Props {
  query: QueryState;
  /** Says that they are still coming. */
  coming?: string;
}

/** What a panel says in place of options that it lacks. */
export function MissingOptions({ query, coming }: Props) {
  const { t } = useTranslation();
  if (query.isLoading || !query.isError) return <OptionEmpty>{coming ?? t('common.loading')}</OptionEmpty>;
  return (
    <>
      <OptionEmpty>{failureWords(query.error, t).body}</OptionEmpty>
      {query.refetch && (
        <View style={styles.retry}>
          <RetryButton onPress={query.refetch} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ retry: { paddingHorizontal: 13, paddingBottom: 13 } });
