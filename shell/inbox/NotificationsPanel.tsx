/*
 * Joins the feed, the filter, the toast and the write that marks as read. The feed becomes a
 * listing for InboxBody, and the tools wait until there is data. A pressed row goes straight to
 * mutate with its id, while marking all passes through a question first and ends in a toast.
 */
import { useState } from 'react';

import { translator } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';
import { endless } from '@/ui/list/listing';

import { DropDown } from './DropDown';
import { useMarkNotificationsRead, useNotifications } from './hooks';
import { InboxBody } from './InboxBody';
import { InboxHeader } from './InboxHeader';
import { InboxToast, useToast } from './InboxToast';
import { InboxTools } from './InboxTools';
import type { Filter } from './InboxTools';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** The inbox, which drops down under the header. */
export function NotificationsPanel({ visible, onClose }: Props) {
  const { t } = useTranslation();
  const feed = useNotifications();
  const inbox = endless(feed);
  const { mutate, mutateAsync, isPending } = useMarkNotificationsRead();
  const [filter, setFilter] = useState<Filter>('All');
  const [toast, showToast] = useToast();

  // Only the first page's count is used, and 0 before it arrives. The count for All is just the
  // rows loaded so far, so it can be lower than this one.
  const unread = feed.data?.pages[0]?.unreadCount ?? 0;
  // The count is the one from the render that opened the question, so the toast names the same
  // number even if the feed has changed since. A failed write ends in the error toast, not in an
  // unhandled rejection.
  const markAll = () =>
    mutateAsync(undefined).then(
      () => showToast(t('inbox.marked', { count: unread })),
      () => showToast(t('errors.genericBody'), 'error_outline'),
    );
  return (
    <DropDown
      visible={visible}
      onClose={onClose}
      label={t('profile.notifications')}
      overlay={toast && <InboxToast toast={toast} />}
    >
      <InboxHeader onClose={onClose} />
      {feed.data && (
        <InboxTools
          counts={{ All: inbox.rows.length, Unread: unread }}
          filter={filter}
          onFilter={setFilter}
          onMarkAll={() => confirmMarkAll(unread, markAll)}
          marking={isPending}
        />
      )}
      <InboxBody inbox={inbox} unreadCount={unread} filter={filter} onRead={mutate} />
    </DropDown>
  );
}

function confirmMarkAll(unread: number, mark: () => void) {
  const { t } = translator;
  Alert.alert(
    t('inbox.markAllTitle'),
    t('inbox.markAllBody', { count: unread }),
    [
      { text: t('inbox.markAllConfirm'), icon: 'done_all', onPress: mark },
      { text: t('inbox.keepUnread'), style: 'cancel' },
    ],
    { icon: 'done_all' },
  );
}
