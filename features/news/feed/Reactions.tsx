import { Pressable, View } from 'react-native';

import type { NewsPost } from '@/data/news/records';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Icon, Text, useNameInRow } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { PostActions } from './usePostActions';

interface Props {
  post: NewsPost;
  actions: PostActions;
}

export function Reactions({ post, actions }: Props) {
  const { t } = useTranslation();
  const { isLikedByMe: liked, isSavedByMe: saved, likeCount, commentCount: count, noId } = post;
  if (noId) return null;
  return (
    <View style={styles.row}>
      <Reaction
        icon={liked ? 'favorite' : 'favorite_border'}
        ink={liked ? colors.red : colors.mutedAlt}
        label={t(liked ? 'news.unlike' : 'news.like')}
        count={likeCount}
        chosen={liked}
        onPress={() => actions.like(post)}
      />
      <Reaction
        icon="chat_bubble_outline"
        ink={colors.mutedAlt}
        label={t('news.commentsA11y', { count })}
        count={count}
        onPress={() => actions.comment(post)}
      />
      <View style={styles.space} />
      <Reaction
        icon={saved ? 'bookmark' : 'bookmark_border'}
        ink={saved ? colors.brandInk : colors.mutedAlt}
        label={t(saved ? 'news.removeFromSaved' : 'news.savePost')}
        chosen={saved}
        onPress={() => actions.save(post)}
      />
    </View>
  );
}

interface ReactionProps {
  icon: IconName;
  ink: string;
  label: string;
  count?: number;
  chosen?: boolean;
  onPress: () => void;
}

const Reaction = ({ icon, ink, label, count, chosen, onPress }: ReactionProps) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={useNameInRow(label)}
    {...(chosen !== undefined && chosenState(chosen))}
    style={({ pressed }) => [styles.reaction, pressed && styles.pressed]}
  >
    <Icon name={icon} size={20} color={ink} />
    {count !== undefined && (
      <Text size="small" weight="bold" color={ink}>
        {count}
      </Text>
    )}
  </Pressable>
);

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    marginHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  reaction: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 6,
  },
  space: { flex: 1 },
  pressed: { opacity: 0.6 },
}));
