import { useQueryClient } from '@tanstack/react-query';
import type { QueryKey } from '@tanstack/react-query';

import { apiClient } from '@/core/server/api';
import { unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';
import type { QueryParams } from '@/data/shared/queryString';
import { isEmptyData } from '@/data/shared/readers';

/** The server has a report on a player for each tab. */
async function getReport(name: string, playerId: string, more: QueryParams = {}): Promise<unknown> {
  const query = queryString({ player_id: playerId, ...more });
  return unwrap(await apiClient(`/stakeholders_dashboard/player-${name}/${query}`));
}

interface Options {
  /** What is asked for besides the player. */
  more?: QueryParams;
  /** The head of the keys that are read again when something of this is written elsewhere. */
  under?: QueryKey;
}

/**
 * What a report says, or null when there is nothing in it. The player's id stands in the key of everything that is
 * read about a player: so pulling down finds what is shown.
 */
export function useReport<Data>(
  name: string,
  playerId: string,
  read: (answer: unknown) => Data,
  { more = {}, under = [] }: Options = {},
) {
  return useSessionQuery({
    queryKey: [...under, `player-${name}`, playerId, ...Object.values(more)],
    queryFn: async () => {
      const answer = await getReport(name, playerId, more);
      return isEmptyData(answer) ? null : read(answer);
    },
    enabled: playerId !== '',
  });
}

/** Reads again what is in view of a player, and no other tab. */
export function useReadAgain(playerId: string) {
  const queries = useQueryClient();
  return () =>
    queries.refetchQueries({ type: 'active', predicate: ({ queryKey }) => queryKey.includes(playerId) });
}
