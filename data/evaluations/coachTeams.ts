/*
 * Fetches the teams of one coach as options to choose from. The id is part of the query key, so
 * each coach has a separate cached answer.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import type { NamedOption } from '@/data/shared/options';

import { references } from './readers';

/** The teams that a coach trains; empty text while none is chosen. */
export function useTeamsByCoach(coachId: string) {
  return useSessionQuery({
    queryKey: ['teams-by-coach', coachId],
    // Does not run for an empty id, as the address would then lack its coach.
    queryFn: () => getTeamsByCoach(coachId),
    enabled: coachId !== '',
  });
}

export async function getTeamsByCoach(coachId: string): Promise<NamedOption[]> {
  return references(unwrap(await apiClient(path`/stakeholders_dashboard/teams-list-by-coach/${coachId}/`)));
}
