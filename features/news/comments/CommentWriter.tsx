import { View } from 'react-native';

import { useAuthStore } from '@/core/session/authStore';
import { sessionIdentity } from '@/core/session/identity';
import { useAddComment } from '@/data/news/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, MessageWriter, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  postId: string;
  /** Says why a comment wasn't posted. */
  tell: (title: string, failure: unknown) => void;
  onPosted: () => void;
}

export function CommentWriter({ postId, tell, onPosted }: Props) {
  const { t } = useTranslation();
  const { name, avatarUrl } = sessionIdentity(useAuthStore().user);
  const { mutateAsync: add, isPending } = useAddComment(postId);
  return (
    <>
      <MessageWriter
        place={`comment ${postId}`}
        send={(text) => add(text).then(onPosted)}
        busy={isPending}
        failTitle={t('news.postCommentError')}
        tell={tell}
        placeholder={t('news.addCommentPlaceholder')}
        label={t('news.commentText')}
        sendLabel={t('news.postComment')}
      >
        <View style={styles.writer}>
          <Avatar size={34} rounded={17} name={name} uri={avatarUrl} fg={colors.gold} />
        </View>
      </MessageWriter>
      <Text align="center" size="micro" weight="extrabold" tracking={4} color={colors.muted}>
        MALTREVO
      </Text>
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  writer: { padding: 2, borderWidth: 2, borderColor: palette.gold, borderRadius: 22 },
}));
