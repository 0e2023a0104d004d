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
let session: AuthStore;
setSession(null, null);

/** The session of this moment, also for code outside components. */
export function currentSession(): AuthStore {
  return session;
}

export function watchSession(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

export function setSession(token: string | null, user: SessionUser | null): void {
  session = { isAuthenticated: token !== null, token, user, signIn, signOut, refreshUser };
  watchers.forEach((watcher) => watcher());
}

/** Also replaces the session of a user who stays: a saved profile, a changed password. */
function signIn(token: string | null = null, user: SessionUser | null = null): void {
  resetSessionExpiry();
  setAuthToken(token);
  setSession(token ?? NO_TOKEN, user);
  void (token ? saveStoredAuth(token, user) : clearStoredAuth());
}

function signOut(): void {
  resetSessionExpiry();
  setAuthToken(null);
  // Ends running reads too: the next user on this phone must find nothing of this one.
  queryClient.clear();
  setSession(null, null);
  void clearStoredAuth();
}

async function refreshUser(): Promise<void> {
  const { token } = session;
  if (!token || token === NO_TOKEN) return;
  const user = await fetchProfile(token).catch(() => null);
  // Whoever signed out or in meanwhile has ended the session that was asked for.
  if (!user || session.token !== token) return;
  setSession(token, user);
  void saveStoredAuth(token, user);
}

export function endExpiredSession(): void {
  if (!session.token || session.token === NO_TOKEN) return;
  signOut();
  Alert.alert(translator.t('errors.sessionExpiredTitle'), translator.t('errors.sessionExpiredBody'));
}
