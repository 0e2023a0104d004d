/*
 * Runs the news hooks against a club started for the tests and checks what a reader sees while
 * writes and reads overlap. Each test opens the feed, bends a server route with `twist`, starts a
 * write without awaiting it, and looks at the cached lists before and after the held answers are
 * let go. The order of holding, sending and releasing is what brings about each race, so a step
 * that is moved can leave a test passing without testing its case.
 */
import { act, waitFor } from '@testing-library/react-native';

import { held, startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { addComment } from './calls';
import {
  useAddComment,
  useDeleteComment,
  useNewsFeed,
  useSavedNews,
  useToggleLike,
  useToggleSave,
} from './hooks';
import type { NewsPost } from './records';

const { club } = testInClub(startClub);

/** The feed, and the first of its posts. */
async function openFeed() {
  // On the first render there is no post yet, so the comment hook starts with a fallback id; the
  // wait below makes sure that it has the real one before a test sends anything.
  const { result } = renderInApp(() => {
    const feed = useNewsFeed();
    const post = feed.data?.pages[0]?.items[0];
    const [like, save, comment] = [useToggleLike(), useToggleSave(), useAddComment(post?.id ?? '')];
    return { feed, post, like, save, comment };
  });
  await waitFor(() => expect(result.current.post).toBeDefined());
  // Looks the post up anew on each call, whereas a post kept from an earlier call, like `before`,
  // stays as it was then.
  const post = () => result.current.post as NewsPost;
  return { result, post };
}

test('a like whose answer got lost shows as the club has it, and is not taken back on the way', async () => {
  const { result, post } = await openFeed();
  const before = post();
  club().twist('POST /news/like/*', { lost: true, times: 1 });
  const reading = held();
  club().twist('GET /news/feed/', { after: reading.until, times: 1 });
  let sent: Promise<unknown> | undefined;
  act(() => {
    sent = result.current.like.mutateAsync(before).catch(() => undefined);
  });
  // The test itself doesn't refetch the feed, so this read comes from the failed like. It is held,
  // which means that the row checked next is still the optimistic one.
  await waitFor(() => expect(result.current.feed.isFetching).toBe(true));
  expect(post().isLikedByMe).toBe(!before.isLikedByMe);
  reading.release();
  await act(() => sent);
  expect(post().isLikedByMe).toBe(!before.isLikedByMe);
});

test('a comment that is sent while the feed is being read counts once', async () => {
  const { result, post } = await openFeed();
  const { commentCount } = post();
  // Gathers the counts seen at each poll, so a passing jump to one too many or one too few fails
  // the test even if the last count is right.
  const counts = new Set<number>();
  const answer = held();
  club().twist('POST /news/*/comments/', { after: answer.until, times: 1 });
  let sent: Promise<unknown> | undefined;
  act(() => {
    sent = result.current.comment.mutateAsync('Well played');
  });
  await waitFor(() => expect(post().commentCount).toBe(commentCount + 1));
  // The read begins while the comment is unanswered and ends after its answer: the order in which
  // the comment could be counted twice or get lost.
  const reading = held();
  club().twist('GET /news/feed/', { after: reading.until, times: 1 });
  act(() => void result.current.feed.refetch());
  answer.release();
  await act(() => sent);
  reading.release();
  await waitFor(() => {
    counts.add(post().commentCount);
    expect(result.current.feed.isFetching).toBe(false);
  });
  expect([...counts]).toEqual([commentCount + 1]);
});

test('a comment that is deleted while a slower one is on its way is counted off, too', async () => {
  const { result, post } = await openFeed();
  const { id, commentCount } = post();
  // This comment is written past the hooks, so the cached post learns of it only by the refetch.
  // From n the count goes to n + 1, to n + 2 with the slow comment, and back to n + 1 by the
  // deletion.
  const [added, deletion] = [await addComment(id, 'Hm'), renderInApp(() => useDeleteComment(id)).result];
  await act(() => result.current.feed.refetch());
  expect(post().commentCount).toBe(commentCount + 1);
  const answer = held();
  club().twist('POST /news/*/comments/', { after: answer.until, times: 1 });
  let sent: Promise<unknown> | undefined;
  act(() => {
    sent = result.current.comment.mutateAsync('Well played');
  });
  await waitFor(() => expect(post().commentCount).toBe(commentCount + 2));
  await act(() => deletion.current.mutateAsync(added.id));
  expect(post().commentCount).toBe(commentCount + 1);
  answer.release();
  await act(() => sent);
  expect(post().commentCount).toBe(commentCount + 1);
});

test('a post that is being saved stands among the saved ones, however soon these are opened', async () => {
  const { result, post } = await openFeed();
  const before = renderInApp(() => useSavedNews(true));
  await waitFor(() => expect(before.result.current.data).toBeDefined());
  before.unmount();
  const answer = held();
  club().twist('POST /news/*/save/', { after: answer.until, times: 1 });
  let sent: Promise<unknown> | undefined;
  act(() => {
    sent = result.current.save.mutateAsync(post());
  });
  const saved = renderInApp(() => useSavedNews(true)).result;
  const ids = () => saved.current.data?.pages[0]?.items.map(({ id }) => id);
  await waitFor(() => expect(ids()).toBeDefined());
  // The save is still unanswered, and a tap only changes rows that a list already holds. The post
  // can come in only when the list is read again after the answer.
  expect(ids()).not.toContain(post().id);
  answer.release();
  await act(() => sent);
  await waitFor(() => expect(ids()).toContain(post().id));
});
