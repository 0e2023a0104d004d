import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, Page, Text } from '@/shell/uiKit';
import { useParams } from '@/shell/params';
import { themedStyleSheet } from '@/theme';

import { NewsPicture } from '../NewsPicture';
import { htmlToText } from '../words';
import { PostFacts } from './PostFacts';
import { readShared } from './sharedPost';

/** One post, for everybody. */
export function NewsDetailScreen() {
  const { t } = useTranslation();
  const post = readShared(useParams('/discover-news').item);
  const text = htmlToText(post?.text ?? '');
  return (
    <Page title={t('discover.clubNews')} back withFloatingNav={false}>
      {post ? (
        <>
          {post.image ? (
            <View style={styles.picture}>
              <NewsPicture image={post.image} />
            </View>
          ) : null}
          <PostFacts post={post} />
          <Text accessibilityRole="header" size="figure" weight="extrabold">
            {post.title}
          </Text>
          {text ? <Text style={styles.text}>{text}</Text> : null}
        </>
      ) : (
        <EmptyState icon="newspaper" title={t('discover.postUnavailable')} />
      )}
    </Page>
  );
}

const styles = themedStyleSheet((palette) => ({
  picture: { height: 210, overflow: 'hidden', borderRadius: 18, backgroundColor: palette.canvasAlt },
  text: { lineHeight: 23 },
}));
