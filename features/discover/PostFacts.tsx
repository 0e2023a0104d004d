import { View } from 'react-native';

import type { NewsPost } from '@/data/news/records';
import { knownDay } from '@/features/news/shared/words';
import { localDigits } from '@/i18n/localDigits';
import { useTranslation } from '@/i18n/useTranslation';
import { heardAs, Icon, MetaLine, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  post: NewsPost;
  /** There is room for words. */
  whole?: boolean;
}

export function PostFacts({ post, whole = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.facts}>
      {post.category?.name ? (
        <Pill
          label={post.category.name}
          color={colors.accentInk}
          background={colors.tintGold}
          style={styles.category}
        />
      ) : null}
      {post.isPinned && whole && <MetaLine icon="push_pin" text={t('news.pinned')} color={colors.brandInk} />}
      {post.isPinned && !whole && (
        <View {...heardAs(t('news.pinned'))}>
          <Icon name="push_pin" size={15} color={colors.brandInk} />
        </View>
      )}
      <Text align="end" size="caption" weight="semibold" color={colors.muted} style={styles.date}>
        {localDigits(knownDay(post.publicationDate))}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  category: { flexShrink: 1 },
  date: { flexGrow: 1 },
}));
