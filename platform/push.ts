import { getApp } from '@react-native-firebase/app';
import * as Messaging from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import type { PushData, PushService } from './push.types';

export type { PushData, PushService };

/** Throws in a build that has no messaging of its own; null where push doesn't exist at all. */
export function connectPush(): PushService | null {
  const service = Messaging.getMessaging(getApp());
  return {
    async requestPermission() {
      const answer = await Messaging.requestPermission(service);
      const { AUTHORIZED, PROVISIONAL } = Messaging.AuthorizationStatus;
      return { granted: answer === AUTHORIZED || answer === PROVISIONAL, answer };
    },
    getToken: () => Messaging.getToken(service),
    deleteToken: () => Messaging.deleteToken(service),
    launchData: async () => (await Messaging.getInitialNotification(service))?.data,
    onTap: (listener) => Messaging.onNotificationOpenedApp(service, ({ data }) => listener(data)),
    onMessage: (listener) => Messaging.onMessage(service, listener),
    onNewToken: (listener) => Messaging.onTokenRefresh(service, listener),
    onBackgroundMessage: (listener) => Messaging.setBackgroundMessageHandler(service, listener),
  };
}

/** Android 13 and later show notifications only with this permission; null where the system needs none. */
export async function requestNotificationDisplay(): Promise<string | null> {
  if (Platform.OS !== 'android' || !(Number(Platform.Version) >= 33)) return null;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (await PermissionsAndroid.check(permission)) return null;
  const answer = await PermissionsAndroid.request(permission);
  return answer === PermissionsAndroid.RESULTS.GRANTED ? null : answer;
}
