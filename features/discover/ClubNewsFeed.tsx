import { Pressable, View } from 'react-native';

import type { NewsPost } from '@/data/news/records';
import { NewsPicture } from '@/features/news/shared/NewsPicture';
import { plainText } from '@/features/news/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Eyebrow, hint, QueryBoundary, Text, useFound } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { PostFacts } from './PostFacts';
import { useClubNews } from './useClubNews';

const MOST = 6;

/** The club's latest news, for everybody. */
export function ClubNewsFeed() {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { feed, posts } = useClubNews();
  return (
    <View style={styles.feed}>
      <Eyebrow label={t('discover.clubNews')} />
      <QueryBoundary
        query={feed}
        compact
        loadingLabel={t('discover.loadingClubNews')}
        errorTitle={t('news.loadErrorTitle')}
      >
        {posts.slice(0, MOST).map((post) => (
          <NewsPreviewCard key={post.id} post={post} onPress={wayTo('/discover-news', post)} />
        ))}
      </QueryBoundary>
    </View>
  );
}

function NewsPreviewCard({ post, onPress }: { post: NewsPost; onPress?: () => void }) {
  const text = plainText(post.summary);
  const { found, miss, again } = useFound(post.images);
  const [image] = found;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={post.title}
      {...hint(text)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Card padding={0} style={styles.card}>
        {again}
        {image && (
          <View style={styles.picture}>
            <NewsPicture image={image} onError={() => miss(image)} />
          </View>
        )}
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
