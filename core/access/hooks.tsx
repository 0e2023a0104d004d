import type { ReactNode } from 'react';

import { canAccessFeature } from '@/core/access/featureAccess';
import type { FeatureKey } from '@/core/access/featureKeys';
import { allowedFeatures, hasFeature, resolvePersona } from '@/core/access/personas';
import type { Persona } from '@/core/access/personas';
import { useAuthStore } from '@/core/session/authStore';

export function useDashboardPersona(): Persona {
  return resolvePersona(useAuthStore().user);
}

export function useAllowedFeatures(): string[] {
  return allowedFeatures(useAuthStore().user);
}

export function useHasFeature(permission: string): boolean {
  return hasFeature(useAuthStore().user, permission);
}

export function useCanAccessFeature(key: FeatureKey): boolean {
  return canAccessFeature(useAuthStore().user, key);
}

interface FeatureGateProps {
  feature: FeatureKey;
  children: ReactNode;
  fallback?: ReactNode;
}

/** Shows its children only to those who may use the feature. */
export function FeatureGate({ feature, children, fallback = null }: FeatureGateProps) {
  return useCanAccessFeature(feature) ? children : fallback;
}
