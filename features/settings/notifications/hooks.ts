import { useSessionQuery, useWrite } from '@/data/shared/hooks';

import { getNotificationMetadata, saveNotificationSettings } from './calls';

const NOTIFICATION_SETTINGS_QUERY_KEY = ['notification-settings'];

export const useNotificationMetadata = () =>
  useSessionQuery({ queryKey: NOTIFICATION_SETTINGS_QUERY_KEY, queryFn: getNotificationMetadata });

export const useSaveNotificationSettings = () =>
  useWrite(saveNotificationSettings, () => [NOTIFICATION_SETTINGS_QUERY_KEY]);
