import { readDocument, writeDocument } from '@/platform/documents';

const DOCUMENT = 'maltrevo-device-id';

// A promise, so that two registrations at once can't make two identities.
let identity: Promise<string> | undefined;

/** Names this device to the server for as long as the app is installed. */
export function getDeviceId(): Promise<string> {
  return (identity ??= loadDeviceId());
}

async function loadDeviceId(): Promise<string> {
  const fresh = randomDeviceId();
  try {
    const stored = (await readDocument(DOCUMENT))?.trim();
    if (stored) return stored;
    await writeDocument(DOCUMENT, fresh);
  } catch (failure) {
    console.warn('[push] could not persist device id — using a per-launch id', failure);
  }
  return fresh;
}

function randomDeviceId(): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
}
