import { View } from 'react-native';

import { useNow } from '@/core/dates/useNow';
import { useDeleteComment, useNewsComments } from '@/data/news/hooks';
import type { NewsPost } from '@/data/news/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  askFirst,
  BottomSheet,
  EmptyState,
  endless,
  IconButton,
  PagedList,
  Scroller,
  Text,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { dayLabelOf } from './age';
import { CommentRow } from './CommentRow';
import { CommentWriter } from './CommentWriter';

interface Props {
  visible: boolean;
  post: NewsPost;
  onClose: () => void;
}

/** What members say to a post. */
export function CommentsSheet({ visible, post, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      label={t('news.comments')}
      closeLabel={t('news.closeComments')}
      contentStyle={styles.sheet}
    >
      <Comments post={post} onClose={onClose} />
    </BottomSheet>
  );
}

/** New for each opening: while a post's comments are still coming, nothing is shown of the one before. */
function Comments({ post, onClose }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const now = useNow();
  const comments = useNewsComments(post.id);
  const { mutateAsync: remove } = useDeleteComment(post.id);
  const list = endless(comments);
  const days = list.rows.map(({ createdAt }) => dayLabelOf(createdAt, now, t));
  const rows = list.rows.map((row, place) => ({
    ...row,
    day: days[place] === days[place - 1] ? '' : (days[place] ?? ''),
  }));
  const askToDelete = (id: string) =>
    askFirst({
      title: t('news.deleteCommentTitle'),
      message: t('news.deleteCommentBody'),
      failTitle: t('news.deleteCommentError'),
      act: () => remove(id),
    });
  return (
    <>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text accessibilityRole="header" size="heading" weight="extrabold">
            {t('news.comments')}
          </Text>
          <Text size="small" color={colors.muted} numberOfLines={1}>
            {inOneLine([
              list.total !== undefined && t('news.commentsCount', { count: list.total }),
              post.title,
            ])}
          </Text>
        </View>
        <IconButton icon="close" label={t('news.closeComments')} onPress={onClose} />
      </View>
      <Scroller keyboardShouldPersistTaps="handled" style={styles.list} contentContainerStyle={styles.rows}>
        <PagedList
          list={{ ...list, rows }}
          loadingLabel={t('common.loading')}
          compact
          gap={16}
          empty={<EmptyState compact icon="chat_bubble_outline" title={t('news.noCommentsYet')} />}
        >
          {({ day, ...comment }) => (
            <CommentRow comment={comment} day={day} now={now} onDelete={askToDelete} />
          )}
        </PagedList>
      </Scroller>
      <CommentWriter postId={post.id} />
    </>
  );
}

const styles = themedStyleSheet(() => ({
  sheet: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 1 },
  list: { flexGrow: 0, flexShrink: 1, marginHorizontal: -4 },
  rows: { paddingHorizontal: 4, paddingBottom: 4 },
}));
