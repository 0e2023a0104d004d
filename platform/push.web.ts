import type { PushData, PushService, Tapped } from './push.types';

export type { PushData, PushService, Tapped };

/** A page gets no push messages from the club. */
export function connectPush(): PushService | null {
  return null;
}

export async function requestNotificationDisplay(): Promise<string | null> {
  return null;
}
