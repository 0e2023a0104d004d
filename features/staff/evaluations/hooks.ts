import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';

import { toPublishedEvaluation } from './records';
import type { PublishedCoachEvaluation } from './records';

async function getCoachPublished(coachId: string): Promise<PublishedCoachEvaluation[]> {
  const address = path`/stakeholders_dashboard/coach-evaluations/coach/${coachId}/published/`;
  return extractList(await apiClient(address), []).map(toPublishedEvaluation);
}

/** The server refuses it for those who are no coaches, and to whoever may not see it. */
export function useCoachPublished(personaId: string) {
  return useSessionQuery({
    queryKey: ['coach-published', personaId],
    queryFn: () => getCoachPublished(personaId),
    enabled: personaId !== '',
  });
}
