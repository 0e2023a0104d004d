import { resetSessionExpiry, setAuthToken } from '@/core/api';
import { queryClient } from '@/core/queryClient';
import { fetchProfile } from '@/core/sessionCalls';
import type { SessionUser } from '@/core/sessionCalls';
import { clearStoredAuth, saveStoredAuth } from '@/core/storedSession';
import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';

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

const watchers = new Set<() => void>();
const untouched = storeOf(null, null);
let session = untouched;

/** Takes the session that the phone kept. Once in a run: drawn anew after a crash, the app goes on as it was. */
export function beginSession(token: string | null, user: SessionUser | null): void {
  if (session === untouched) session = storeOf(token, user);
}

/** The session of this moment, also for code outside components. */
export function currentSession(): AuthStore {
  return session;
}

export function watchSession(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

function storeOf(token: string | null, user: SessionUser | null): AuthStore {
  return { isAuthenticated: token !== null, token, user, signIn, signOut, refreshUser };
}

function change(token: string | null, user: SessionUser | null): void {
  session = storeOf(token, user);
  watchers.forEach((watcher) => watcher());
}

/** Also replaces the session of a user who stays: a saved profile, a changed password. */
function signIn(token: string | null = null, user: SessionUser | null = null): void {
  resetSessionExpiry();
  setAuthToken(token);
  change(token ?? NO_TOKEN, user);
  void (token ? saveStoredAuth(token, user) : clearStoredAuth());
}

function signOut(): void {
  resetSessionExpiry();
  setAuthToken(null);
  // Ends running reads too: the next user on this phone must find nothing of this one.
  queryClient.clear();
  change(null, null);
  void clearStoredAuth();
}

async function refreshUser(): Promise<void> {
  const { token } = session;
  if (!token || token === NO_TOKEN) return;
  const user = await fetchProfile(token).catch(() => null);
  // Whoever signed out or in meanwhile has ended the session that was asked for.
  if (!user || session.token !== token) return;
  change(token, user);
  void saveStoredAuth(token, user);
}

export function endExpiredSession(): void {
  if (!session.token || session.token === NO_TOKEN) return;
  signOut();
  Alert.alert(translator.t('errors.sessionExpiredTitle'), translator.t('errors.sessionExpiredBody'));
}
