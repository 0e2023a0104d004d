import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { failureWords, RetryButton } from '@/ui/state/ErrorState';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { OptionEmpty } from './OptionRow';

/**
 * How the options of a field stand. Ask also while the panel is closed: a query tells its changes only to whoever has
 * looked at it.
 */
export function optionsState(query: QueryState | undefined): 'there' | 'coming' | 'failed' {
  if (!query) return 'there';
  if (query.isLoading || query.isPlaceholderData) return 'coming';
  return query.isError && query.data === undefined ? 'failed' : 'there';
}

/** Stands for what is chosen while there is no option to name it. */
export function useNameless(query: QueryState | undefined): string | undefined {
  const { t } = useTranslation();
  return { there: undefined, coming: t('common.loading'), failed: '—' }[optionsState(query)];
}

/** What a panel says of options that aren't there; nothing when they are. */
export function MissingOptions({ query }: { query: QueryState | undefined }) {
  const { t } = useTranslation();
  const state = optionsState(query);
  if (state === 'there') return null;
  if (state === 'coming') return <OptionEmpty>{t('common.loading')}</OptionEmpty>;
  return (
    <>
      <OptionEmpty>{failureWords(query?.error, t).body}</OptionEmpty>
      {query?.refetch && (
        <View style={styles.retry}>
          <RetryButton onPress={query.refetch} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ retry: { paddingHorizontal: 13, paddingBottom: 13 } });
