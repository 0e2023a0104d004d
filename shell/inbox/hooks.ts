import { useInfiniteQuery, useMutationState, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useMutationOnce } from '@/core/server/once';
import { useMayRead } from '@/data/shared/hooks';

import { getNotifications, markNotificationsRead } from './calls';
import { withRead } from './records';
import type { NotificationFeed } from './records';

export const NOTIFICATIONS_QUERY_KEY = ['notifications-feed'];
const MARK_KEY = ['mark-notifications-read'];

/** Marks are optimistic: what is being marked counts as read at once, and is unread again if the server refuses. */
export function useNotifications(hasInbox = true) {
  const marking = useMutationState({
    filters: { mutationKey: MARK_KEY, status: 'pending' },
    select: ({ state }) => state.variables as string | undefined,
  });
  return useInfiniteQuery({
    queryKey: NOTIFICATIONS_QUERY_KEY,
    queryFn: ({ pageParam, signal }) => getNotifications(pageParam, signal),
    initialPageParam: 1,
    getNextPageParam: ({ nextPage }) => nextPage,
    enabled: useMayRead() && hasInbox,
    select: (feed: NotificationFeed) => marking.reduce(withRead, feed),
  });
}

/** The number behind the dot on the bell. Nothing is asked for those who have no bell. */
export function useUnreadCount(hasInbox = true): number {
  return useNotifications(hasInbox).data?.pages[0]?.unreadCount ?? 0;
}

/**
 * While the inbox is open, it holds the pages that its reader has come to. Afterwards the first one is enough: the bell
 * of every screen reads again what there is.
 */
export function useOpenInbox(): void {
  const queries = useQueryClient();
  useEffect(
    () => () => {
      const updatedAt = queries.getQueryState(NOTIFICATIONS_QUERY_KEY)?.dataUpdatedAt;
      const newest = (feed?: NotificationFeed) =>
        feed && { pages: feed.pages.slice(0, 1), pageParams: feed.pageParams.slice(0, 1) };
      queries.setQueryData(NOTIFICATIONS_QUERY_KEY, newest, { updatedAt });
    },
    [queries],
  );
}

/** Takes the id of a notification; without one it marks all. Lasts until the feed has been read again. */
export function useMarkNotificationsRead() {
  const queries = useQueryClient();
  return useMutationOnce({
    mutationKey: MARK_KEY,
    mutationFn: markNotificationsRead,
    meta: { isEntry: false },
    onSuccess: (_done, id) => {
      // Stays true if the feed can't be read again.
      queries.setQueryData<NotificationFeed>(NOTIFICATIONS_QUERY_KEY, (feed) => feed && withRead(feed, id));
    },
    onSettled: () => queries.invalidateQueries({ queryKey: NOTIFICATIONS_QUERY_KEY }),
  });
}
