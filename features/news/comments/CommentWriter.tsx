import { useAddComment } from '@/data/news/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { MessageWriter } from '@/shell/uiKit';

export function CommentWriter({ postId }: { postId: string }) {
  const { t } = useTranslation();
  const { mutateAsync: add, isPending } = useAddComment(postId);
  return (
    <MessageWriter
      place={`comment ${postId}`}
      send={add}
      busy={isPending}
      failTitle={t('news.postCommentError')}
      placeholder={t('news.addCommentPlaceholder')}
      label={t('news.commentText')}
      sendLabel={t('news.postComment')}
    />
  );
}
