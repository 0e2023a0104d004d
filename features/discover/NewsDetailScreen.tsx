import { useEffect } from 'react';
import { View } from 'react-native';

import type { NewsPost } from '@/data/news/records';
import { recordAmong } from '@/data/shared/rows';
import { NewsPicture } from '@/features/news/shared/NewsPicture';
import { htmlToText } from '@/features/news/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/shell/params';
import { EmptyState, Page, QueryBoundary, Text, useFound } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { PostFacts } from './PostFacts';
import { useClubNews } from './useClubNews';

/** One post, for everybody. The club gives posts in lists only, so one that is further back is looked for there. */
export function NewsDetailScreen() {
  const { t } = useTranslation();
  const { id } = useParams('/discover-news');
  const { feed, posts } = useClubNews();
  const { hasNextPage, isFetching, isError, fetchNextPage } = feed;
  const post = recordAmong(posts, id);
  const readsOn = !post && hasNextPage && !isError;
  useEffect(() => {
    if (readsOn && !isFetching) void fetchNextPage();
  }, [readsOn, isFetching, fetchNextPage]);
  return (
    <Page title={t('discover.clubNews')} back withFloatingNav={false}>
      <QueryBoundary
        query={{ ...feed, data: post, isLoading: feed.isLoading || readsOn }}
        loadingLabel={t('discover.loadingClubNews')}
        errorTitle={t('news.loadErrorTitle')}
        empty={!post && <EmptyState icon="newspaper" title={t('discover.postUnavailable')} />}
      >
        {post && <Post post={post} />}
      </QueryBoundary>
    </Page>
  );
}

function Post({ post }: { post: NewsPost }) {
  const { found, miss, again } = useFound(post.images);
  const [image] = found;
  const text = htmlToText(post.content || post.summary);
  return (
    <>
      {again}
      {image && (
        <View style={styles.picture}>
          <NewsPicture image={image} onError={() => miss(image)} />
        </View>
      )}
      <PostFacts whole post={post} />
      <Text accessibilityRole="header" size="figure" weight="extrabold">
        {post.title}
      </Text>
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  picture: { height: 210, overflow: 'hidden', borderRadius: 18, backgroundColor: palette.canvasAlt },
  text: { lineHeight: 23 },
}));
