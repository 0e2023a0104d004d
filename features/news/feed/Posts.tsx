import { useEffect, useState } from 'react';

import {
  isFeatureDisabled,
  useHiddenNews,
  useNewsEvents,
  useNewsFeed,
  useSavedNews,
} from '@/data/news/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, ErrorState, PagedList } from '@/shell/uiKit';

import { NewsCard } from './NewsCard';
import type { View } from './Toolbar';
import type { PostActions } from './usePostActions';

interface Props {
  view: View;
  category: string;
  search: string;
  actions: PostActions;
}

/** Apart from the rest of the screen, which needn't be drawn again whenever the list goes on. */
export function Posts({ view, category, search, actions }: Props) {
  const { t } = useTranslation();
  const feed = useNewsFeed({ category, search });
  const lists = { feed, saved: useSavedNews(view === 'saved'), hidden: useHiddenNews(view === 'hidden') };
  const { events, areComing } = useEventsFirst();
  // Only the list of events tells who comes, so a post that it has too is shown as it stands there.
  const invitations = new Map(events?.map((event) => [event.id, event]));
  if (isFeatureDisabled(feed.error)) {
    return (
      <EmptyState icon="newspaper" title={t('news.unavailableTitle')} hint={t('news.unavailableBody')} />
    );
  }
  const query = lists[view];
  if (query.isError && !query.data) {
    return (
      <ErrorState
        error={query.error}
        title={t('news.loadErrorTitle')}
        hint={t('news.loadErrorBody')}
        onRetry={query.refetch}
      />
    );
  }
  return (
    <PagedList
      list={areComing ? { rows: [], query: { isLoading: true, isError: false } } : endless(query)}
      loadingLabel={t('common.loading')}
      more={{
        label: t('news.loadMore'),
        accessibilityLabel: t('news.loadMorePosts'),
        reading: t('common.loading'),
      }}
      gap={14}
      empty={<Nothing view={view} search={search} />}
    >
      {(post) => (
        <NewsCard post={invitations.get(post.id) ?? post} hiddenView={view === 'hidden'} actions={actions} />
      )}
    </PagedList>
  );
}

/** They stand above the posts and in them, and would push away what is being read. Only late ones do. */
function useEventsFirst() {
  const { data: events, isLoading, failureCount } = useNewsEvents();
  const [areLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 2000);
    return () => clearTimeout(timer);
  }, []);
  return { events, areComing: isLoading && failureCount === 0 && !areLate };
}

function Nothing({ view, search }: { view: View; search: string }) {
  const { t } = useTranslation();
  // The club searches the feed alone.
  if (search && view === 'feed') {
    return (
      <EmptyState
        icon="article"
        title={t('news.emptySearchTitle')}
        hint={t('news.emptySearchBody', { search })}
      />
    );
  }
  if (view === 'saved') {
    return (
      <EmptyState icon="bookmark_border" title={t('news.emptySavedTitle')} hint={t('news.emptySavedBody')} />
    );
  }
  if (view === 'hidden') {
    return (
      <EmptyState icon="visibility" title={t('news.emptyHiddenTitle')} hint={t('news.emptyHiddenBody')} />
    );
  }
  return <EmptyState icon="article" title={t('news.emptyFeedTitle')} hint={t('news.emptyFeedBody')} />;
}
