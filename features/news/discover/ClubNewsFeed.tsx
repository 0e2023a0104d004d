import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Eyebrow, QueryBoundary, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { useNewsFeed } from '../hooks';
import { NewsPicture } from '../NewsPicture';
import { plainText } from '../words';
import { PostFacts } from './PostFacts';
import { samplePosts } from './samplePosts';
import { toShared } from './sharedPost';
import type { SharedPost } from './sharedPost';

const MOST = 6;

/** The club's latest news, for everybody. */
export function ClubNewsFeed() {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const feed = useNewsFeed();
  const posts = (feed.data?.pages ?? []).flatMap(({ items }) => items).slice(0, MOST);
  const shown = posts.length > 0 ? posts.map(toShared) : samplePosts(t);
  return (
    <View style={styles.feed}>
      <Eyebrow label={t('discover.clubNews')} />
      <QueryBoundary
        query={feed}
        compact
        loadingLabel={t('discover.loadingClubNews')}
        errorTitle={t('news.loadErrorTitle')}
      >
        {shown.map((post, place) => (
          <NewsPreviewCard
            key={place}
            post={post}
            onPress={wayTo('/discover-news', { item: JSON.stringify(post) })}
          />
        ))}
      </QueryBoundary>
    </View>
  );
}

function NewsPreviewCard({ post, onPress }: { post: SharedPost; onPress?: () => void }) {
  const text = plainText(post.text);
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={post.title}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Card padding={0} style={styles.card}>
        {post.image ? (
          <View style={styles.picture}>
            <NewsPicture image={post.image} />
          </View>
        ) : null}
        <View style={styles.body}>
          <PostFacts post={post} />
          <Text size="title" weight="extrabold" numberOfLines={2}>
            {post.title}
          </Text>
          {text ? (
            <Text size="small" color={colors.muted} numberOfLines={2}>
              {text}
            </Text>
          ) : null}
        </View>
      </Card>
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  feed: { gap: 12 },
  card: { overflow: 'hidden' },
  picture: { height: 150 },
  body: { gap: 7, padding: 14 },
  pressed: { opacity: 0.85 },
}));
