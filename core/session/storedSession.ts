import { asRecord, pickString } from '@/core/server/readers';
import type { SessionUser } from '@/core/session/calls';
import { deleteSecret, getSecret, setSecret } from '@/platform/secureStore';
import { deleteUserDocument, readUserDocument, writeUserDocument } from '@/platform/userDocuments';

const TOKEN_KEY = 'maltrevo.auth.token';
const PROFILE_DOCUMENT = 'app-auth';

export interface StoredAuth {
  token: string;
  user: SessionUser | null;
}

// One after the other, so that a slow save can't end after the sign-out that followed it.
let last: Promise<unknown> = Promise.resolve();

function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const run = last.then(task);
  last = run.catch(() => undefined);
  return run;
}

export function loadStoredAuth(): Promise<StoredAuth | null> {
  return inTurn(async () => {
    const [text, secret] = await Promise.all([readProfileText(), readToken()]);
    if (text === null) {
      // An iPhone keeps an app's secrets when the app is removed. Whoever installs it anew starts anew.
      if (secret) await removeToken();
      return null;
    }
    const file = parsed(text);
    const user = asRecord(asRecord(file)?.user);
    const oldToken = pickString(file, ['token']);
    // Earlier versions kept the token in the file: it leaves the file once the secure store has it.
    if (oldToken && (await saveToken(oldToken))) await succeeds(writeProfile(user));
    const token = oldToken || secret;
    return token ? { token, user } : null;
  });
}

/** What can't be stored stays a session in memory: nothing here fails. */
export function saveStoredAuth(token: string, user: SessionUser | null): Promise<void> {
  return inTurn(async () => {
    await saveToken(token);
    await succeeds(writeProfile(user));
  });
}

export function clearStoredAuth(): Promise<void> {
  return inTurn(async () => {
    await removeToken();
    await succeeds(deleteUserDocument(PROFILE_DOCUMENT));
  });
}

const readToken = () => patiently(() => getSecret(TOKEN_KEY)).catch(() => null);
const saveToken = (token: string) => succeeds(patiently(() => setSecret(TOKEN_KEY, token)));
const removeToken = () => succeeds(patiently(() => deleteSecret(TOKEN_KEY)));

/** Android's vault refuses now and then, and opens when it is asked again: nobody should have to sign in for that. */
async function patiently<Result>(ask: () => Promise<Result>): Promise<Result> {
  for (const pause of [50, 200]) {
    try {
      return await ask();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return ask();
}

/** Null only where there is no file. */
function readProfileText(): Promise<string | null> {
  return readUserDocument(PROFILE_DOCUMENT).catch(() => '');
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

function writeProfile(user: SessionUser | null): Promise<void> {
  return writeUserDocument(PROFILE_DOCUMENT, JSON.stringify({ user }));
}

function succeeds(step: Promise<unknown>): Promise<boolean> {
  return step.then(
    () => true,
    () => false,
  );
}
