import { useQueryClient } from '@tanstack/react-query';

import { useMutationOnce } from '@/core/server/once';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { createSport, deleteSport, updateSport } from '@/data/sports/calls';
import { SPORTS_QUERY_KEY } from '@/data/sports/hooks';
import type { Sport, SportInput } from '@/data/sports/records';

const ALL_SPORTS = [...SPORTS_QUERY_KEY, {}];

/** An optimistic update: the new sport stands in the list at once, and leaves it when the server refuses. */
export function useAddSport() {
  const queries = useQueryClient();
  return useMutationOnce({
    mutationFn: createSport,
    meta: { heard: 'form.saved' },
    onMutate: async (input) => {
      await queries.cancelQueries({ queryKey: SPORTS_QUERY_KEY });
      const before = queries.getQueryData<Sport[]>(ALL_SPORTS);
      if (before) queries.setQueryData<Sport[]>(ALL_SPORTS, [...before, toComingSport(input)]);
      return before;
    },
    onError: (_failure, _input, before) =>
      queries.setQueryData<Sport[]>(ALL_SPORTS, (sports) => sports && before),
  });
}

export const useUpdateSport = () =>
  useRecordWrite({
    write: ({ id, input }: { id: string; input: SportInput }) => updateSport(id, input),
    idOf: ({ id }) => id,
    lists: [SPORTS_QUERY_KEY],
    toRow: (sport: Sport, { input: { name, type, isCompetitive } }) => ({
      ...sport,
      name,
      type,
      isCompetitive,
    }),
  });

export const useDeleteSport = () => useDeletion(deleteSport, [SPORTS_QUERY_KEY]);

const toComingSport = ({ name, type, isCompetitive }: SportInput): Sport => ({
  id: `temp-${name}`,
  noId: true,
  name,
  teams: 0,
  players: 0,
  coverage: 0,
  imageUrl: null,
  branch: '',
  type,
  isCompetitive,
});
