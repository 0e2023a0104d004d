import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';

import type { PlanFields } from './planFields';

const REFUSED_KEY = ['refused-nutrition-plan'];

/** A plan is made while the user does something else, so what its form held is kept until the club has agreed. */
export function useRefusedPlan() {
  const queries = useQueryClient();
  const { data } = useQuery<PlanFields | null>({
    queryKey: REFUSED_KEY,
    queryFn: skipToken,
    gcTime: Infinity,
  });
  const keep = (fields: PlanFields | null) => queries.setQueryData(REFUSED_KEY, fields);
  return [data ?? undefined, keep] as const;
}
