import { replaceEqualDeep } from '@tanstack/react-query';

import { closeNested } from '@/core/dialogPlaces';
import { resetSessionExpiry, setAuthToken, setSessionExpiredHandler } from '@/core/server/api';
import { fetchProfile } from '@/core/session/calls';
import type { SessionUser } from '@/core/session/calls';
import { readUserId } from '@/core/session/identity';
import { clearStoredAuth, saveStoredAuth } from '@/core/session/storedSession';
import { userChanged } from '@/core/session/userChange';
import { watchers } from '@/core/watchers';
import { translator } from '@/i18n/translator';
import { Alert, closeAlerts } from '@/ui/alerts/queue';

export interface AuthStore {
  isAuthenticated: boolean;
  token: string | null;
  user: SessionUser | null;
  signIn: (token?: string | null, user?: SessionUser | null) => void;
  signOut: () => void;
  refreshUser: () => Promise<void>;
}

/** Stands for the token of a session that was opened without one: signed in, but nothing is sent or stored. */
const NO_TOKEN = '__stub__';

const { watch, tell } = watchers();
const untouched = storeOf(null, null);
let session = untouched;
/** Profiles are numbered as they are asked for: in a race the older answer could come last. */
let lastProfile = 0;
let profileInUse = 0;

/** Takes the session that the phone kept. Once in a run: drawn anew after a crash, the app goes on as it was. */
export function beginSession(token: string | null, user: SessionUser | null): void {
  // The first reads are sent while their screen is being drawn, and may be refused before any effect has run.
  setSessionExpiredHandler(endExpiredSession);
  if (session === untouched) session = storeOf(token, user);
}

/** The session of this moment, also for code outside components. */
export function currentSession(): AuthStore {
  return session;
}

export const watchSession = watch;

function storeOf(token: string | null, user: SessionUser | null): AuthStore {
  return { isAuthenticated: token !== null, token, user, signIn, signOut, refreshUser };
}

function change(token: string | null, user: SessionUser | null): void {
  session = storeOf(token, user);
  tell();
}

/** Also replaces the session of a user who stays: a saved profile, a changed password. */
function signIn(token: string | null = null, user: SessionUser | null = null): void {
  const isOther = !isSameUser(token, user);
  resetSessionExpiry();
  setAuthToken(token);
  if (isOther) leaveNothingBehind();
  profileInUse = ++lastProfile;
  change(token ?? NO_TOKEN, user);
  void (token ? saveStoredAuth(token, user) : clearStoredAuth());
}

function isSameUser(token: string | null, user: SessionUser | null): boolean {
  const id = readUserId(user);
  return (
    session.token !== null && (token === session.token || (id !== null && id === readUserId(session.user)))
  );
}

/** It takes the screens away, with all that is open on them. */
function signOut(): void {
  closeNested(() => {
    resetSessionExpiry();
    setAuthToken(null);
    leaveNothingBehind();
    change(null, null);
    void clearStoredAuth();
  });
}

function leaveNothingBehind(): void {
  userChanged();
  closeAlerts();
}

/** Who is signed in, with the role and the rights of this moment. */
export async function readUser(): Promise<SessionUser | null> {
  const { token } = session;
  if (!token || token === NO_TOKEN) return session.user;
  const number = ++lastProfile;
  const user = await fetchProfile(token);
  if (number >= profileInUse) {
    profileInUse = number;
    void saveStoredAuth(token, user);
    // Mostly nothing has changed since the last time: then no screen is drawn again.
    const known = replaceEqualDeep(session.user, user);
    if (known !== session.user) change(token, known);
  }
  return session.user;
}

async function refreshUser(): Promise<void> {
  await readUser().catch(() => null);
}

function endExpiredSession(): void {
  if (!session.token || session.token === NO_TOKEN) return;
  closeNested(() => {
    signOut();
    Alert.alert(translator.t('errors.sessionExpiredTitle'), translator.t('errors.sessionExpiredBody'));
  });
}
