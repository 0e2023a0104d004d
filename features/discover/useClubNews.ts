import { useNewsFeed } from '@/data/news/hooks';
import { useTranslation } from '@/i18n/useTranslation';

import { samplePosts } from './samplePosts';

/** The club's news as everybody may read it. */
export function useClubNews() {
  const { t } = useTranslation();
  const feed = useNewsFeed();
  const posts = (feed.data?.pages ?? []).flatMap(({ items }) => items);
  return { feed, posts: posts.length > 0 ? posts : samplePosts(t) };
}
