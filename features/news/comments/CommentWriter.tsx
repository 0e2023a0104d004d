import { View } from 'react-native';

import { useAddComment } from '@/data/news/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { KitInput } from '@/ui/form/field/KitInput';
import { useUnsent } from '@/ui/form/useUnsent';

export function CommentWriter({ postId }: { postId: string }) {
  const { t } = useTranslation();
  const { mutateAsync: add, isPending } = useAddComment(postId);
  const { text, type, isReady, submit } = useUnsent(`comment ${postId}`, add, t('news.postCommentError'));
  const ready = isReady && !isPending;
  return (
    <View style={styles.writer}>
      <KitInput
        multiline
        value={text}
        onChangeText={type}
        placeholder={t('news.addCommentPlaceholder')}
        accessibilityLabel={t('news.commentText')}
        style={styles.input}
      />
      <IconButton
        icon="send"
        label={t('news.postComment')}
        onPress={submit}
        disabled={!ready}
        busy={isPending}
        color={ready ? colors.onGold : colors.faint}
        background={ready ? colors.gold : colors.segment}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  writer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 5,
    paddingStart: 14,
    borderWidth: 1,
    borderColor: palette.borderStrong,
    borderRadius: radius.xxl + 8,
  },
  input: { maxHeight: 96, minHeight: 44, paddingVertical: 12 },
}));
