/*
 * Reads a page of notifications and sends the marks for read ones, both through apiClient.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { pickNumber, unwrap } from '@/core/server/readers';
import { readPage } from '@/data/shared/pages';

import { toNotification } from './records';
import type { NotificationFeedPage } from './records';

const UNREAD_KEYS = ['unread_count', 'unread', 'total_unread', 'unread_notifications_count'];

export async function getNotifications(page = 1, signal?: AbortSignal): Promise<NotificationFeedPage> {
  const answer = await apiClient(`/user-generals/notifications/?page=${page}`, { signal });
  const { items, nextPage } = readPage(answer, page, {
    keys: ['notifications', 'results', 'data', 'items'],
    toRow: toNotification,
  });
  // The -1 stands for no count, which keeps a told 0 apart from a missing one. Without a count,
  // the unread items of this page alone are counted: 3 unread among 20 give 3.
  const told = pickNumber(unwrap(answer), UNREAD_KEYS, -1);
  const unreadCount = told < 0 ? items.filter(({ unread }) => unread).length : told;
  return { items, unreadCount, nextPage };
}

/** Marks one notification as read, or all without an id. The server takes this write as a GET. */
export async function markNotificationsRead(id?: string): Promise<void> {
  const address = '/user-generals/read-notifications/';
  // An empty id counts as none, and so marks everything.
  await apiClient(id ? address + path`?notification_id=${id}` : address);
}
