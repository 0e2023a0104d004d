import type { InfiniteData } from '@tanstack/react-query';

import { asRecord, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';

export interface Notification extends RowId {
  title: string;
  body: string;
  createdAt: string;
  type: string;
  iconUrl: string;
  unread: boolean;
}

export interface NotificationFeedPage {
  items: Notification[];
  /** In the whole inbox, as far as the server tells. */
  unreadCount: number;
  nextPage: number | null;
}

export type NotificationFeed = InfiniteData<NotificationFeedPage, number>;

export function toNotification(row: unknown, position: number): Notification {
  return {
    ...rowId(row, ['id', 'notification_id', 'pk', 'uuid'], position + 1),
    title: pickString(row, ['title', 'heading', 'subject', 'name', 'verb'], translator.t('inbox.untitled')),
    body: pickString(row, ['body', 'message', 'description', 'text', 'content', 'detail']),
    createdAt: pickString(row, ['created_at', 'created', 'timestamp', 'date', 'sent_at', 'time']),
    type: pickString(row, ['type', 'category', 'notification_type', 'kind', 'event_type']),
    iconUrl: pickString(row, ICON_KEYS),
    unread: isUnread(row),
  };
}

const ICON_KEYS = [
  'icon',
  'icon_url',
  'image',
  'image_url',
  'picture',
  'photo',
  'thumbnail',
  'avatar',
  'logo',
  'sender_image',
];
const READ_KEYS = ['is_read', 'read', 'is_seen', 'seen', 'is_viewed', 'viewed'];
const UNREAD_KEYS = ['is_unread', 'unread', 'new'];

/** The first flag that is there decides, even one without a value. */
function isUnread(row: unknown): boolean {
  const record = asRecord(row);
  if (!record) return false;
  const read = READ_KEYS.find((key) => key in record);
  if (read) return !record[read];
  const unread = UNREAD_KEYS.find((key) => key in record);
  return unread ? !!record[unread] : true;
}

/** The feed as it will be once this notification has been read; without an id, all of them. */
export function withRead(feed: NotificationFeed, id?: string): NotificationFeed {
  const isMeant = (item: Notification) => item.unread && (!id || (item.id === id && !item.noId));
  const isThere = feed.pages.some(({ items }) => items.some(isMeant));
  const fewer = id ? Number(isThere) : Infinity;
  return {
    ...feed,
    pages: feed.pages.map((page) => ({
      ...page,
      items: page.items.map((item) => (isMeant(item) ? { ...item, unread: false } : item)),
      unreadCount: Math.max(page.unreadCount - fewer, 0),
    })),
  };
}
