import { useCanAccessFeature } from '@/core/access/hooks';
import {
  useDeletePost,
  useMarkRead,
  useSetRsvp,
  useToggleHidden,
  useToggleLike,
  useToggleSave,
} from '@/data/news/hooks';
import type { NewsPost, RsvpStatus } from '@/data/news/records';
import { translator } from '@/i18n/translator';
import { askFirst, tellFailure } from '@/shell/uiKit';

export interface PostActions {
  like: (post: NewsPost) => void;
  save: (post: NewsPost) => void;
  hide: (post: NewsPost, hidden: boolean) => void;
  answer: (post: NewsPost, status: RsvpStatus) => void;
  open: (post: NewsPost) => void;
  comment: (post: NewsPost) => void;
  edit?: (post: NewsPost) => void;
  remove?: (post: NewsPost) => void;
}

interface Sheets {
  onComments: (post: NewsPost) => void;
  onEdit: (post: NewsPost) => void;
}

/** What readers and staff can do with a post. */
export function usePostActions({ onComments, onEdit }: Sheets): PostActions {
  const { t } = translator;
  const { mutate: like } = useToggleLike();
  const { mutate: save } = useToggleSave();
  const { mutateAsync: hide } = useToggleHidden();
  const { mutateAsync: answer } = useSetRsvp();
  const { mutate: markRead } = useMarkRead();
  const { mutateAsync: remove } = useDeletePost();
  const mayEdit = useCanAccessFeature('news.edit');
  const mayDelete = useCanAccessFeature('news.delete');
  const tell = (title: string) => (failure: Error) => tellFailure(title, failure);
  return {
    like,
    save,
    hide: ({ id }, hidden) => void hide({ id, hidden }).catch(tell(t('news.updatePostError'))),
    answer: ({ id }, status) => void answer({ id, status }).catch(tell(t('news.rsvpError'))),
    open: (post) => {
      if (!post.isReadByMe && !post.noId) markRead(post);
    },
    comment: onComments,
    edit: mayEdit ? onEdit : undefined,
    remove: mayDelete
      ? ({ id, title }) =>
          askFirst({
            title: t('news.deletePostTitle'),
            message: t('news.deletePostBody', { title }),
            failTitle: t('news.deletePostError'),
            act: () => remove(id),
          })
      : undefined,
  };
}
