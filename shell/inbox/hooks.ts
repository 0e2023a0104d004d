import { useInfiniteQuery, useMutationState, useQueryClient } from '@tanstack/react-query';

import { useMutationOnce } from '@/core/server/once';
import { useMayRead } from '@/data/shared/hooks';

import { getNotifications, markNotificationsRead } from './calls';
import { withRead } from './records';
import type { NotificationFeed } from './records';

export const NOTIFICATIONS_QUERY_KEY = ['notifications-feed'];
const MARK_KEY = ['mark-notifications-read'];

/** What is being marked counts as read at once, and is unread again if the server refuses. */
export function useNotifications() {
  const marking = useMutationState({
    filters: { mutationKey: MARK_KEY, status: 'pending' },
    select: ({ state }) => state.variables as string | undefined,
  });
  return useInfiniteQuery({
    queryKey: NOTIFICATIONS_QUERY_KEY,
    queryFn: ({ pageParam, signal }) => getNotifications(pageParam, signal),
    initialPageParam: 1,
    getNextPageParam: ({ nextPage }) => nextPage,
    enabled: useMayRead(),
    select: (feed: NotificationFeed) => marking.reduce(withRead, feed),
  });
}

/** The number behind the dot on the bell. */
export function useUnreadCount(): number {
  return useNotifications().data?.pages[0]?.unreadCount ?? 0;
}

/** Takes the id of a notification; without one it marks all. Lasts until the feed has been read again. */
export function useMarkNotificationsRead() {
  const queries = useQueryClient();
  return useMutationOnce({
    mutationKey: MARK_KEY,
    mutationFn: markNotificationsRead,
    onSuccess: (_done, id) => {
      // Stays true if the feed can't be read again.
      queries.setQueryData<NotificationFeed>(NOTIFICATIONS_QUERY_KEY, (feed) => feed && withRead(feed, id));
    },
    onSettled: () => queries.invalidateQueries({ queryKey: NOTIFICATIONS_QUERY_KEY }),
  });
}
