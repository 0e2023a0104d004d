import type { Notification, NotificationFeed } from './records';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** A heading or a notification. */
export type FeedRow = string | Notification;

/** Everything that has been read of the feed, in its order. */
export function notificationsOf(feed: NotificationFeed | undefined): Notification[] {
  const rows = new Map<string, Notification>();
  feed?.pages.forEach(({ items }, page) =>
    items.forEach((item) => {
      // What came in meanwhile pushes the end of one page onto the next.
      const key = item.noId ? `${page}/${item.id}` : item.id;
      if (!rows.has(key)) rows.set(key, item);
    }),
  );
  return [...rows.values()];
}

export function grouped(notifications: readonly Notification[], now: number): FeedRow[] {
  const isNew = ({ createdAt }: Notification) => now - Date.parse(createdAt) < DAY;
  const groups = { New: notifications.filter(isNew), Earlier: notifications.filter((one) => !isNew(one)) };
  return Object.entries(groups).flatMap(([heading, rows]) => (rows.length > 0 ? [heading, ...rows] : []));
}

/** How long ago that was, as short as it goes; empty when nobody knows. */
export function ageLabel(createdAt: string, now: number): string {
  const age = now - Date.parse(createdAt);
  if (Number.isNaN(age)) return '';
  const minutes = Math.floor(age / MINUTE);
  if (minutes < 1) return 'now';
  if (minutes < 60) return `${minutes}m`;
  const days = Math.floor(age / DAY);
  if (days < 1) return `${Math.floor(minutes / 60)}h`;
  if (days < 7) return `${days}d`;
  return days < 30 ? `${Math.floor(days / 7)}w` : `${Math.floor(days / 30)}mo`;
}
