import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, Card, EmptyState, QueryBoundary } from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';

interface Props {
  query: QueryState;
  isEmpty: boolean;
  isFiltered: boolean;
}

/** Why there is nothing on the map. */
export function MapState({ query, isEmpty, isFiltered }: Props) {
  const { t } = useTranslation();
  const loadingLabel = t('trophyTrail.map.loading');
  return (
    <QueryBoundary
      compact
      query={query}
      loadingLabel={loadingLabel}
      skeleton={
        <Card lifted>
          <BrandLoader label={loadingLabel} />
        </Card>
      }
      errorTitle={t('trophyTrail.map.loadError')}
      empty={
        isEmpty && (
          <EmptyState
            compact
            icon="emoji_events"
            title={t('trophyTrail.map.emptyTitle')}
            hint={t(isFiltered ? 'trophyTrail.map.emptyFiltered' : 'trophyTrail.map.emptyHint')}
          />
        )
      }
    />
  );
}
