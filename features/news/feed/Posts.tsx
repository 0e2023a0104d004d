import { comparable } from '@/core/words/searchText';
import {
  isFeatureDisabled,
  useHiddenNews,
  useNewsEvents,
  useNewsFeed,
  useSavedNews,
} from '@/data/news/hooks';
import type { NewsPost } from '@/data/news/records';
import { plainText } from '@/features/news/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, PagedList } from '@/shell/uiKit';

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
  const { data: events } = useNewsEvents();
  // Only the list of events tells who comes, so a post that it has too is shown as it stands there.
  const invitations = new Map(events?.map((event) => [event.id, event]));
  if (isFeatureDisabled(feed.error)) {
    return (
      <EmptyState icon="newspaper" title={t('news.unavailableTitle')} hint={t('news.unavailableBody')} />
    );
  }
  const list = endless(lists[view]);
  // The club searches the feed alone.
  const wanted = view === 'feed' ? '' : comparable(search);
  const holdsIt = ({ title, summary, content }: NewsPost) =>
    comparable(plainText(`${title} ${summary} ${content}`)).includes(wanted);
  return (
    <PagedList
      list={{ ...list, rows: wanted ? list.rows.filter(holdsIt) : list.rows }}
      loadingLabel={t('common.loading')}
      errorTitle={t('news.loadErrorTitle')}
      gap={14}
      empty={<Nothing view={view} search={search} />}
    >
      {(post) => (
        <NewsCard post={invitations.get(post.id) ?? post} hiddenView={view === 'hidden'} actions={actions} />
      )}
    </PagedList>
  );
}

function Nothing({ view, search }: { view: View; search: string }) {
  const { t } = useTranslation();
  if (search) {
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
