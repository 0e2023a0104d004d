import { apiClient, getAuthToken } from '@/core/server/api';
import { asRecord } from '@/core/server/readers';
import { getDeviceId } from '@/core/session/deviceId';
import { onUserChange } from '@/core/session/userChange';
import { readDocument, writeDocument } from '@/platform/documents';
import { connectPush, requestNotificationDisplay } from '@/platform/push';
import type { PushData, PushService, Tapped } from '@/platform/push';

// Push helps, but nothing waits for it: whatever fails here goes to the console and no further.

const service = connect();

function connect(): PushService | null {
  let connected: PushService | null = null;
  try {
    connected = connectPush();
  } catch (failure) {
    console.warn('[push] messaging is not available — push is disabled', failure);
  }
  try {
    connected?.onBackgroundMessage(async () => {});
  } catch (failure) {
    console.warn('[push] setBackgroundMessageHandler failed', failure);
  }
  return connected;
}

let forgotten = Promise.resolve();

/** Nobody's messages come to a phone on which nobody is signed in. */
function forgetToken(): void {
  if (!service || getAuthToken()) return;
  forgotten = service.deleteToken();
  forgotten.catch((failure) => console.warn('[push] deleteToken failed', failure));
}
onUserChange(forgetToken);

/** Tells the server where this device gets its notifications. Called after each sign-in. */
export async function syncFcmToken(): Promise<void> {
  const session = getAuthToken();
  const token = await getDeviceFcmToken();
  // Whoever has signed in meanwhile has asked for one of their own.
  if (token && session === getAuthToken()) await registerDeviceToken(token);
}

export async function getDeviceFcmToken(): Promise<string | null> {
  if (!service) return null;
  try {
    const { granted, answer } = await service.requestPermission();
    if (!granted) {
      console.warn('[push] notification permission not granted:', answer);
      return null;
    }
    const refusal = await requestNotificationDisplay();
    if (refusal) {
      console.warn(
        "[push] POST_NOTIFICATIONS not granted — token works, but notifications won't be shown:",
        refusal,
      );
    }
    // Who signed out without a line has left a token behind. With that the next user would get their messages.
    await forgotten.catch(() => (forgotten = service.deleteToken()));
    return await service.getToken();
  } catch (failure) {
    console.warn('[push] getToken failed', failure);
    return null;
  }
}

async function registerDeviceToken(token: string): Promise<void> {
  // Without a user it would go on bringing the messages of the last one.
  if (!getAuthToken()) return;
  try {
    // The server knows a single type of device: it reaches iPhones through Firebase as well.
    const body = { device_id: await getDeviceId(), registration_token: token, device_type: 'android' };
    await apiClient('/user-generals/user-device-id/', { method: 'POST', body: JSON.stringify(body) });
  } catch (failure) {
    console.warn('[push] registerDeviceToken failed', failure);
  }
}

/** Where a notification leads is checked by whoever opens it: others have written it. */
type OpenScreen = (path: string, params: Record<string, unknown>) => void;

let openLinked: OpenScreen = () => {};

/** Leads where a notification with this address would, but for a name: a link may bear anybody's words. */
export const followLink = (url: string): void =>
  follow({ url: url.replace(/^[^/]*\/+/, '/') }, (path, { name: _name, ...params }) =>
    openLinked(path, params),
  );

/** Opens the screens that tapped notifications name, until the result is called. */
export function setupNotificationTapHandler(openScreen: OpenScreen): () => void {
  openLinked = openScreen;
  if (!service) return () => {};
  // Once more, should the phone have been offline when its user signed out.
  forgetToken();
  const open = async (tapped: Tapped | null) => {
    if (tapped && (await isUnopened(tapped))) follow(tapped.data, openScreen);
  };
  const stops = [
    service.onTap((tapped) => void open(tapped)),
    service.onMessage(() => {}),
    service.onNewToken((token) => void registerDeviceToken(token)),
  ];
  service
    .launchedBy()
    .then(open)
    .catch((failure) => console.warn('[push] navigation error', failure));
  return () => stops.forEach((stop) => stop());
}

const OPENED = 'opened-notifications';
/** As many as a phone knows itself. */
const MOST_KEPT = 100;
let opened: Promise<string[]> | undefined;

const readOpened = async () => (await readDocument(OPENED).catch(() => null))?.split('\n') ?? [];

/**
 * Each tap counts once. Phones tell of it again when the app restarts, and Android even after it was ended in the
 * background: somebody else may have signed in by then.
 */
async function isUnopened({ messageId }: Tapped): Promise<boolean> {
  const ids = await (opened ??= readOpened());
  if (!messageId) return true;
  if (ids.includes(messageId)) return false;
  ids.push(messageId);
  await writeDocument(OPENED, ids.slice(-MOST_KEPT).join('\n')).catch(() => {});
  return true;
}

function follow(data: PushData | undefined, openScreen: OpenScreen): void {
  try {
    const place = placeIn(data ?? {});
    if (place) openScreen(place.path, place.params);
    else if (data) console.warn('[push] the notification names no screen:', data);
  } catch (failure) {
    console.warn('[push] navigation error', failure);
  }
}

function placeIn({ url, screen, params }: PushData) {
  if (typeof url === 'string' && url.startsWith('/')) {
    const [path = '', query] = url.split('?');
    return { path, params: Object.fromEntries(new URLSearchParams(query)) };
  }
  if (!screen) return null;
  // The push service carries texts only, so a record comes as JSON.
  const record = typeof params === 'string' && params ? JSON.parse(params) : params;
  return { path: String(screen), params: asRecord(record) ?? {} };
}
