import { useQueryClient } from '@tanstack/react-query';

import { ApiError } from '@/core/server/api';
import { useMutationOnce } from '@/core/server/once';
import { usePagedQuery, useSessionQuery, useWrite, useWriteInList } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';

import {
  addComment,
  createPost,
  deleteComment,
  deletePost,
  getCategories,
  getComments,
  getEvents,
  getFeed,
  getHidden,
  getInterests,
  getPushPreference,
  getSaved,
  getUnreadCount,
  likePost,
  markAllRead,
  markRead,
  putInterests,
  putPushPreference,
  savePost,
  setPostHidden,
  setRsvp,
  updatePost,
} from './calls';
import type { NewsPost, RsvpStatus } from './records';

export const FEED = ['news-feed'];
const SAVED = ['news-saved'];
const HIDDEN = ['news-hidden'];
const EVENTS = ['news-events'];
const INTERESTS = ['news-interests'];
const UNREAD = ['news-unread-count'];
const PUSH = ['news-push-preference'];

/** One post may stand in all of them, and in the feed under several filters. */
const POST_LISTS = [FEED, SAVED, HIDDEN, EVENTS];
const SLOW = { staleTime: 300_000 };

/** The club has no news: switched off, not out of reach. */
export const isFeatureDisabled = (failure: unknown): boolean =>
  failure instanceof ApiError && failure.status === 403;

export const useNewsFeed = ({ category = '', search = '' } = {}) =>
  usePagedQuery({
    queryKey: [...FEED, category, search],
    search,
    read: (page, signal) => getFeed({ category, search, page, signal }),
    isPublic: true,
  });
export const useSavedNews = (enabled: boolean) => usePagedQuery({ queryKey: SAVED, read: getSaved, enabled });
export const useHiddenNews = (enabled: boolean) =>
  usePagedQuery({ queryKey: HIDDEN, read: getHidden, enabled });

export const useNewsEvents = () => useSessionQuery({ queryKey: EVENTS, queryFn: getEvents });
export const useNewsCategories = () =>
  useSessionQuery({ queryKey: ['news-categories'], queryFn: getCategories, ...SLOW });
export const useNewsInterests = () =>
  useSessionQuery({ queryKey: INTERESTS, queryFn: getInterests, ...SLOW });
export const useNewsUnreadCount = () =>
  useSessionQuery({ queryKey: UNREAD, queryFn: getUnreadCount, refetchInterval: 60_000 });
export const useNewsPushPreference = () => useSessionQuery({ queryKey: PUSH, queryFn: getPushPreference });

/**
 * A tap on a post, which shows at once wherever the post stands, and goes back when it is refused. It takes the post as
 * it was seen: whoever likes it and thinks better of it on a slow line has tapped twice, a nervous thumb only once.
 */
const usePostTap = (
  write: (post: NewsPost) => Promise<unknown>,
  change: (post: NewsPost) => Partial<NewsPost>,
) =>
  useRecordWrite<NewsPost, NewsPost>({
    write,
    idOf: ({ id }) => id,
    lists: POST_LISTS,
    toRow: (post) => ({ ...post, ...change(post) }),
    changes: () => [UNREAD],
    heard: false,
  });

export const useToggleLike = () =>
  usePostTap(likePost, ({ isLikedByMe, likeCount }) => ({
    isLikedByMe: !isLikedByMe,
    likeCount: Math.max(0, likeCount + (isLikedByMe ? -1 : 1)),
  }));
export const useToggleSave = () => usePostTap(savePost, ({ isSavedByMe }) => ({ isSavedByMe: !isSavedByMe }));
export const useMarkRead = () => usePostTap(markRead, () => ({ isReadByMe: true }));

export const useToggleHidden = () =>
  useRecordWrite<{ id: string; hidden: boolean }, NewsPost>({
    write: setPostHidden,
    idOf: ({ id }) => id,
    lists: POST_LISTS,
    // It leaves the list that it was hidden in, as well as the list of hidden ones.
    toRow: () => null,
    changes: () => [UNREAD],
  });

interface Answer {
  id: string;
  status: RsvpStatus;
}

export const useSetRsvp = () =>
  useRecordWrite<Answer, NewsPost>({
    write: setRsvp,
    idOf: ({ id }) => id,
    lists: [EVENTS],
    toRow: (post, { status }) => answered(post, status),
    heard: false,
  });

export function answered(post: NewsPost, status: RsvpStatus): NewsPost {
  if (!post.rsvp || post.rsvp.mine === status) return post;
  const counts = { ...post.rsvp.counts };
  if (post.rsvp.mine) counts[post.rsvp.mine] = Math.max(0, counts[post.rsvp.mine] - 1);
  counts[status] += 1;
  return { ...post, rsvp: { counts, mine: status } };
}

export const useMarkAllRead = () => useWriteInList(markAllRead, () => [...POST_LISTS, UNREAD]);
export const useSaveInterests = () => useWrite(putInterests, () => [INTERESTS, FEED, UNREAD]);
export const useCreatePost = () => useWrite(createPost, () => POST_LISTS);
export const useUpdatePost = () => useWrite(updatePost, () => POST_LISTS);
export const useDeletePost = () => useDeletion(deletePost, POST_LISTS, () => [UNREAD]);

export function useSavePushPreference() {
  const queries = useQueryClient();
  return useMutationOnce({
    mutationFn: putPushPreference,
    onMutate: async (wanted) => {
      // An answer on its way would turn the switch back.
      await queries.cancelQueries({ queryKey: PUSH });
      const before = queries.getQueryData<boolean>(PUSH);
      queries.setQueryData(PUSH, wanted);
      return before;
    },
    onSuccess: (now) => queries.setQueryData(PUSH, now),
    onError: (_failure, _wanted, before) =>
      before === undefined
        ? void queries.resetQueries({ queryKey: PUSH })
        : queries.setQueryData(PUSH, before),
  });
}

const commentsOf = (postId: string) => ['news-comments', postId];

export const useNewsComments = (postId: string) =>
  usePagedQuery({ queryKey: commentsOf(postId), read: (page) => getComments(postId, page) });
/** The post tells how many there are. */
export const useAddComment = (postId: string) =>
  useRecordWrite<string, NewsPost>({
    write: (content) => addComment(postId, content),
    idOf: () => postId,
    lists: POST_LISTS,
    toRow: (post) => ({ ...post, commentCount: post.commentCount + 1 }),
    changes: () => [commentsOf(postId)],
  });
export const useDeleteComment = (postId: string) =>
  useDeletion(deleteComment, [commentsOf(postId)], () => POST_LISTS);
