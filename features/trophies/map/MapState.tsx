import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, Card, EmptyState, ErrorState } from '@/shell/uiKit';
import type { QueryState } from '@/ui/state/QueryBoundary';

interface Props {
  query: QueryState;
  isEmpty: boolean;
  isFiltered: boolean;
}

/** Why there is nothing on the map. */
export function MapState({ query, isEmpty, isFiltered }: Props) {
  const { t } = useTranslation();
  if (query.isLoading) {
    return (
      <Card lifted>
        <BrandLoader label={t('trophyTrail.map.loading')} />
      </Card>
    );
  }
  if (query.isError && query.data === undefined) {
    return (
      <ErrorState
        compact
        error={query.error}
        title={t('trophyTrail.map.loadError')}
        onRetry={query.refetch}
      />
    );
  }
  if (!isEmpty) return null;
  return (
    <EmptyState
      compact
      icon="emoji_events"
      title={t('trophyTrail.map.emptyTitle')}
      hint={t(isFiltered ? 'trophyTrail.map.emptyFiltered' : 'trophyTrail.map.emptyHint')}
    />
  );
}
