import { getApp } from '@react-native-firebase/app';
import * as Messaging from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import type { PushData, PushService, Tapped } from './push.types';

export type { PushData, PushService, Tapped };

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
    launchedBy: () => Messaging.getInitialNotification(service),
    onTap: (listener) => Messaging.onNotificationOpenedApp(service, listener),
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
