import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';

import { DropDown } from './DropDown';
import { notificationsOf } from './feedRows';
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
  const { mutate, mutateAsync, isPending } = useMarkNotificationsRead();
  const [filter, setFilter] = useState<Filter>('All');
  const [toast, showToast] = useToast();

  const notifications = notificationsOf(feed.data);
  const unread = feed.data?.pages[0]?.unreadCount ?? 0;
  const markAll = () =>
    mutateAsync(undefined).then(
      () => showToast(`${unread} notification${unread === 1 ? '' : 's'} marked as read`),
      () => showToast(t('errors.genericBody'), 'error_outline'),
    );
  return (
    <DropDown
      visible={visible}
      onClose={onClose}
      label="Notifications"
      overlay={toast && <InboxToast toast={toast} />}
    >
      <InboxHeader onClose={onClose} />
      {feed.data && (
        <InboxTools
          counts={{ All: notifications.length, Unread: unread }}
          filter={filter}
          onFilter={setFilter}
          onMarkAll={() => confirmMarkAll(unread, markAll)}
          marking={isPending}
        />
      )}
      <InboxBody
        feed={feed}
        notifications={notifications}
        unreadCount={unread}
        filter={filter}
        onRead={mutate}
      />
    </DropDown>
  );
}

function confirmMarkAll(unread: number, mark: () => void) {
  const [which, it] = unread === 1 ? ['the 1 unread alert', 'it'] : [`all ${unread} unread alerts`, 'them'];
  Alert.alert(
    'Mark all as read?',
    `This clears ${which} from your feed. Nothing is deleted — you can still find ${it} in the full list.`,
    [
      { text: 'Yes, mark all read', icon: 'done_all', onPress: mark },
      { text: 'Keep unread', style: 'cancel' },
    ],
    { icon: 'done_all' },
  );
}
