import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, QueryBoundary } from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';

interface Props<Data> {
  query: QueryState & { data?: Data | null };
  /** Shown when there is nothing in it. */
  empty?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** What a tab shows once its report is there. */
export function Report<Data>({ query, empty, children }: Props<Data>) {
  const { t } = useTranslation();
  const { data } = query;
  return (
    <QueryBoundary
      query={query}
      loadingLabel={t('common.loading')}
      errorTitle={t('athletes.tab.sectionLoadError')}
    >
      {data === undefined || data === null
        ? (empty ?? <EmptyState title={t('athletes.tab.emptyTitle')} hint={t('athletes.tab.emptyBody')} />)
        : children(data)}
    </QueryBoundary>
  );
}
