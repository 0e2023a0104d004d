import { usePrefetchQuery, useQuery } from '@tanstack/react-query';
import type { ComponentType } from 'react';

import type { Persona } from '@/core/access/personas';

/** In a browser each has a script of its own. */
const dashboards: Record<Persona, () => Promise<ComponentType>> = {
  admin: async () => (await import('./admin/AdminDashboard')).AdminDashboard,
  coach: async () => (await import('./coach/CoachDashboardScreen')).CoachDashboardScreen,
  supervisor: async () => (await import('./supervisor/SupervisorDashboardScreen')).SupervisorDashboardScreen,
  parent: async () => (await import('./athlete/ParentDashboard')).ParentDashboard,
  player: async () => (await import('./athlete/PlayerDashboard')).PlayerDashboard,
  moderator: async () => (await import('./PersonaDashboardShell')).ModeratorDashboard,
  physiotherapist: async () => (await import('./PersonaDashboardShell')).PhysiotherapistDashboard,
};

/**
 * `React.lazy` would do, but React keeps its Suspense fallback for at least 300 ms, and never loads a chunk again that
 * has failed once.
 */
export function useDashboard(persona: Persona) {
  const dashboard = {
    queryKey: ['home', persona],
    queryFn: dashboards[persona],
    staleTime: 'static',
  } as const;
  // Loads while the screen around it is being drawn.
  usePrefetchQuery(dashboard);
  return useQuery(dashboard);
}
