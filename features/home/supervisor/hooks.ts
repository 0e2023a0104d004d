import { useSessionQuery } from '@/data/shared/hooks';

import { getLanding } from '../landing/landingQuery';
import type { LandingFilter } from '../landing/landingQuery';
import { toSupervisorLanding } from './records';

export const fetchSupervisorLanding = async (filter: LandingFilter) =>
  toSupervisorLanding(await getLanding('/supervisor/supervisor-landing/', filter));

export function useSupervisorLanding(filter: LandingFilter) {
  const { month, year, team_id = null } = filter;
  return useSessionQuery({
    queryKey: ['supervisor-landing', month, year, team_id],
    queryFn: () => fetchSupervisorLanding(filter),
  });
}
