import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';

/**
 * What a form held when the club refused it. It may have closed by then, so that is kept until it opens again, and goes
 * with its user.
 */
export function useRefused<Entries extends object>(form: string) {
  const queries = useQueryClient();
  const queryKey = ['refused', form];
  const { data } = useQuery<Entries | null>({ queryKey, queryFn: skipToken, gcTime: Infinity });
  const keep = (entries: Entries | null | ((kept?: Entries | null) => Entries)) =>
    queries.setQueryData<Entries | null>(queryKey, entries);
  return [data ?? undefined, keep] as const;
}
