import { apiClient } from '@/core/server/api';

import { toNotificationMetadata, withSwitched } from './records';
import type { NotificationGroup, NotificationMetadata, Switched } from './records';

export async function getNotificationMetadata(): Promise<NotificationMetadata> {
  return toNotificationMetadata(await apiClient('/notification/persona-config/metadata/'));
}

/** Lays the changes over what holds at this moment. It is done only when both halves are. */
export async function saveNotificationSettings(switched: Switched): Promise<void> {
  const { general, groups } = withSwitched(await getNotificationMetadata(), switched);
  const halves = await Promise.allSettled([
    updateNotificationSettings(general),
    bulkUpdateRoleNotifications(groups),
  ]);
  for (const half of halves) if (half.status === 'rejected') throw half.reason;
}

const updateNotificationSettings = (general: NotificationMetadata['general']) =>
  apiClient('/notification/club-notification-settings/', { method: 'PATCH', body: JSON.stringify(general) });

const bulkUpdateRoleNotifications = (groups: readonly NotificationGroup[]) =>
  apiClient('/notification/bulk-update/', {
    method: 'POST',
    body: JSON.stringify({ role_based_notification: groups.map(allowedRoles) }),
  });

const allowedRoles = ({ id, roles }: NotificationGroup) => ({
  category_id: id,
  personas: roles.filter(({ enabled }) => enabled).map(({ key }) => Number(key)),
});
