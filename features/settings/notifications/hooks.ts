import { useSessionQuery, useWrite } from '@/data/shared/hooks';

import { getNotificationMetadata, saveNotificationSettings } from './calls';

const NOTIFICATION_SETTINGS_QUERY_KEY = ['notification-settings'];

export const useNotificationMetadata = () =>
  useSessionQuery({ queryKey: NOTIFICATION_SETTINGS_QUERY_KEY, queryFn: getNotificationMetadata });

/** Lasts until the settings are read again: what was switched lies over the old ones until then. */
export const useSaveNotificationSettings = () =>
  useWrite(saveNotificationSettings, {
    heard: false,
    refetches: [NOTIFICATION_SETTINGS_QUERY_KEY],
    lasts: true,
  });
