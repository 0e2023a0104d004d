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
 * A lazy component would do, but React shows one a third of a second late when something has stood in for it, and
 * never tries again to load it.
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
