import type { Translate } from '@/i18n/translator';

import type { Notification, NotificationFeed } from './records';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** The key of a heading's text, or a notification. */
export type FeedRow = 'inbox.new' | 'inbox.earlier' | Notification;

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
  const fresh = notifications.filter(isNew);
  const older = notifications.filter((one) => !isNew(one));
  return [
    ...(fresh.length > 0 ? ['inbox.new' as const, ...fresh] : []),
    ...(older.length > 0 ? ['inbox.earlier' as const, ...older] : []),
  ];
}

/** How long ago that was, as short as it goes; empty when nobody knows. */
export function ageLabel(createdAt: string, now: number, t: Translate): string {
  const age = now - Date.parse(createdAt);
  if (Number.isNaN(age)) return '';
  const minutes = Math.floor(age / MINUTE);
  if (minutes < 1) return t('inbox.now');
  if (minutes < 60) return t('inbox.minutes', { count: minutes });
  const days = Math.floor(age / DAY);
  if (days < 1) return t('inbox.hours', { count: Math.floor(minutes / 60) });
  if (days < 7) return t('inbox.days', { count: days });
  if (days < 30) return t('inbox.weeks', { count: Math.floor(days / 7) });
  return t('inbox.months', { count: Math.floor(days / 30) });
}
