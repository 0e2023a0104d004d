import { createContext, use, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';

import type { SessionUser } from '@/core/session/calls';
import { beginSession, currentSession, watchSession } from '@/core/session/liveSession';
import type { AuthStore } from '@/core/session/liveSession';

export type { AuthStore } from '@/core/session/liveSession';
export type { SessionUser } from '@/core/session/calls';

const signedOut: AuthStore = {
  isAuthenticated: false,
  token: null,
  user: null,
  signIn: () => undefined,
  signOut: () => undefined,
  refreshUser: async () => undefined,
};

const AuthContext = createContext(signedOut);

interface AuthProviderProps {
  children: ReactNode;
  initialToken?: string | null;
  initialUser?: SessionUser | null;
}

export function AuthProvider({ children, initialToken = null, initialUser = null }: AuthProviderProps) {
  useState(() => beginSession(initialToken, initialUser));
  const session = useSyncExternalStore(watchSession, currentSession, currentSession);

  return <AuthContext value={session}>{children}</AuthContext>;
}

export function useAuthStore(): AuthStore {
  return use(AuthContext);
}
