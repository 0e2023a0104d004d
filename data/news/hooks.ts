/*
 * Binds the news calls to cached queries and to writes that show in those queries at once. The
 * lists that may hold a post are gathered in POST_LISTS, so one write can reach it wherever it
 * stands. Taps go through usePostTap, which gives the post as it was seen to the request and to
 * the row change, while comments move the count on the same lists through countOn. What can't be
 * worked out from the held rows, such as the unread count, is named in `refetches` and read again.
 */
import type { MutationMeta } from '@tanstack/react-query';

import { ApiError } from '@/core/server/api';
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { withNewRow, withRow } from '@/data/shared/lists';
import type { GrowingList, HeldList } from '@/data/shared/lists';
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
import type { NewsComment, NewsEvent, NewsPost, RsvpStatus } from './records';

const NEWS_FEED_KEY = ['news-feed'];
const NEWS_SAVED_KEY = ['news-saved'];
const NEWS_HIDDEN_KEY = ['news-hidden'];
const NEWS_EVENTS_KEY = ['news-events'];
const NEWS_INTERESTS_KEY = ['news-interests'];
const NEWS_UNREAD_KEY = ['news-unread-count'];
const NEWS_PUSH_KEY = ['news-push-preference'];

/** One post may stand in all of them, and in the feed under several filters. */
const POST_LISTS = [NEWS_FEED_KEY, NEWS_SAVED_KEY, NEWS_HIDDEN_KEY, NEWS_EVENTS_KEY];
/**
 * Five minutes in milliseconds: for that long the data counts as fresh, and another screen that
 * uses it causes no new request.
 */
const SLOW = { staleTime: 300_000 };

/** The club has no news: switched off, not out of reach. */
export const isFeatureDisabled = (failure: unknown): boolean =>
  failure instanceof ApiError && failure.status === 403;

/**
 * Each pair of category and search has a cache entry of its own below the feed's key. TanStack
 * Query matches keys by their beginning, so the bare NEWS_FEED_KEY stands for all of them; the
 * filters must stay behind it.
 */
export const useNewsFeed = ({ category = '', search = '' } = {}) =>
  usePagedQuery({
    queryKey: [...NEWS_FEED_KEY, category, search],
    search,
    read: (page, signal) => getFeed({ category, search, page, signal }),
    isPublic: true,
  });
export const useSavedNews = (enabled: boolean) =>
  usePagedQuery({ queryKey: NEWS_SAVED_KEY, read: getSaved, enabled });
export const useHiddenNews = (enabled: boolean) =>
  usePagedQuery({ queryKey: NEWS_HIDDEN_KEY, read: getHidden, enabled });

export const useNewsEvents = () => useSessionQuery({ queryKey: NEWS_EVENTS_KEY, queryFn: getEvents });
export const useNewsCategories = () =>
  useSessionQuery({ queryKey: ['news-categories'], queryFn: getCategories, ...SLOW });
export const useNewsInterests = () =>
  useSessionQuery({ queryKey: NEWS_INTERESTS_KEY, queryFn: getInterests, ...SLOW });
/**
 * Asked again every 60 seconds while in use; the writes that change what is unread name its key as
 * well, so that the number doesn't lag behind them.
 */
export const useNewsUnreadCount = () =>
  useSessionQuery({ queryKey: NEWS_UNREAD_KEY, queryFn: getUnreadCount, refetchInterval: 60_000 });
export const useNewsPushPreference = () =>
  useSessionQuery({ queryKey: NEWS_PUSH_KEY, queryFn: getPushPreference });

/**
 * An optimistic tap on a post: it shows at once wherever the post stands, and is rolled back when it is refused. It takes
 * the post as it was seen: whoever likes it and thinks better of it on a slow line has tapped twice, a nervous thumb only once.
 */
const usePostTap = (
  write: (post: NewsPost) => Promise<unknown>,
  /** Of the post as it was seen. */
  change: (seen: NewsPost, post: NewsPost) => Partial<NewsPost>,
  meta: MutationMeta = { refetches: [], lasts: true },
) =>
  useRecordWrite<NewsPost, NewsPost>({
    write,
    idOf: ({ id }) => id,
    lists: POST_LISTS,
    // `seen` is the post at the moment of the tap, `post` the row as a list holds it now. Only the
    // fields that `change` returns are replaced, so whatever else the row has gained since stays.
    toRow: (post, seen) => ({ ...post, ...change(seen, post) }),
    heard: false,
    ...meta,
  });

/**
 * The flag follows from the post as seen, and the count moves only in a row that still has the
 * seen flag. Seen as not liked, a row with 4 likes becomes liked with 5; a row that is already
 * liked with 5 keeps its 5, so the change can be applied twice without counting twice.
 */
export const useToggleLike = () =>
  usePostTap(likePost, (seen, { isLikedByMe, likeCount }) => ({
    isLikedByMe: !seen.isLikedByMe,
    likeCount: isLikedByMe === seen.isLikedByMe ? Math.max(0, likeCount + (isLikedByMe ? -1 : 1)) : likeCount,
  }));
/**
 * Flipping the flag neither adds the post to the saved list nor takes it out, so that list is read
 * again.
 */
export const useToggleSave = () =>
  usePostTap(savePost, ({ isSavedByMe }) => ({ isSavedByMe: !isSavedByMe }), {
    refetches: [NEWS_SAVED_KEY],
    lasts: true,
  });
/**
 * Not a toggle: a post that is read already stays read. The options given here replace the default
 * ones as a whole, so `lasts` isn't set for this write.
 */
export const useMarkRead = () =>
  usePostTap(markRead, () => ({ isReadByMe: true }), { isEntry: false, refetches: [NEWS_UNREAD_KEY] });

/**
 * Taking the row out is the same step for hiding and for showing again. The list that gains the
 * post gets it from the refetch, which is why all the lists are named there.
 */
export const useToggleHidden = () =>
  useRecordWrite<{ id: string; hidden: boolean }, NewsPost>({
    write: setPostHidden,
    idOf: ({ id }) => id,
    lists: POST_LISTS,
    // It leaves the list that it was hidden in, as well as the list of hidden ones.
    toRow: () => null,
    // "Saved" are the posts that the reader keeps.
    heard: 'common.done',
    refetches: [...POST_LISTS, NEWS_UNREAD_KEY],
  });

interface Answer {
  id: string;
  status: RsvpStatus;
}

export const useSetRsvp = () =>
  useRecordWrite<Answer, NewsEvent>({
    write: setRsvp,
    idOf: ({ id }) => id,
    lists: [NEWS_EVENTS_KEY],
    toRow: (event, { status }) => answered(event, status),
    heard: false,
    refetches: [],
    lasts: true,
  });

/**
 * Moves the reader's one answer between the counts. With going 3, maybe 1 and an own answer of
 * maybe, answering going gives going 4 and maybe 0; without an earlier answer only the new count
 * rises. The same answer again returns the event as it is, so a repeated change doesn't count
 * twice.
 */
function answered(event: NewsEvent, status: RsvpStatus): NewsEvent {
  const { myRsvp } = event;
  if (myRsvp === status) return event;
  // A copy, because the held event must stay unchanged for whoever still refers to it.
  const rsvpCounts = { ...event.rsvpCounts };
  if (myRsvp) rsvpCounts[myRsvp] = Math.max(0, rsvpCounts[myRsvp] - 1);
  rsvpCounts[status] += 1;
  return { ...event, rsvpCounts, myRsvp: status };
}

/**
 * Changes no held row itself: the read marks and the unread count come with the lists that are
 * read again.
 */
export const useMarkAllRead = () =>
  useWrite(markAllRead, { heard: 'common.done', refetches: [...POST_LISTS, NEWS_UNREAD_KEY], lasts: true });
export const useSaveInterests = () => useWrite(putInterests);
export const useCreatePost = () => useWrite(createPost);
export const useUpdatePost = () =>
  useRecordWrite({
    write: updatePost,
    idOf: ({ id }) => id,
    lists: POST_LISTS,
    // Only the title and the content change in the held rows; the other fields stay as they are
    // held, even if the update carries more.
    toRow: (post: NewsPost, { title, content }) => ({
      ...post,
      title: title.trim(),
      content: content.trim(),
    }),
  });
export const useDeletePost = () => useDeletion(deletePost, POST_LISTS);

export const useSavePushPreference = () =>
  useWrite(putPushPreference, {
    // There is one preference and not one for each id, so every write of it names the same record.
    recordOf: () => 'news push',
    heard: false,
    updates: (wanted) => [{ queryKey: NEWS_PUSH_KEY, change: () => wanted }],
    refetches: [NEWS_PUSH_KEY],
    lasts: true,
  });

const commentsOf = (postId: string) => ['news-comments', postId];

export const useNewsComments = (postId: string) =>
  usePagedQuery({ queryKey: commentsOf(postId), read: (page) => getComments(postId, page) });
/** The post tells how many there are. */
const countOn = (postId: string, by: number) => {
  // Starts from the count that is held now, not from one seen earlier, so two comments on their
  // way can each add their own. It stops at zero: 3 with -1 gives 2, 0 with -1 stays 0.
  const change = (held: HeldList<NewsPost>) =>
    withRow(held, postId, (post) => ({ ...post, commentCount: Math.max(0, post.commentCount + by) }));
  return POST_LISTS.map((queryKey) => ({ queryKey, change }));
};

/**
 * The count rises as soon as the comment is sent, but the comment joins the list only with the
 * answer, since the row is made of what the server gives back.
 */
export const useAddComment = (postId: string) =>
  useWrite((content: string) => addComment(postId, content), {
    updates: () => countOn(postId, 1),
    // Whoever doesn't see it writes it again.
    answered: (added: NewsComment) => [
      { queryKey: commentsOf(postId), change: (held: GrowingList<NewsComment>) => withNewRow(held, added) },
    ],
    refetches: [commentsOf(postId)],
  });

export const useDeleteComment = (postId: string) =>
  useWrite(deleteComment, {
    heard: 'form.deleted',
    // The row and the count change in the same step, so the post doesn't announce a comment that
    // the list has already dropped.
    updates: (id: string) => [
      {
        queryKey: commentsOf(postId),
        change: (held: HeldList<NewsComment>) => withRow(held, id, () => null),
      },
      ...countOn(postId, -1),
    ],
    refetches: [commentsOf(postId)],
  });
