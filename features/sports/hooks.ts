import { useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { createSport, deleteSport, updateSport } from '@/data/sports/calls';
import { SPORTS_QUERY_KEY } from '@/data/sports/hooks';
import type { Sport, SportInput } from '@/data/sports/records';

/** An optimistic update: the new sport stands in the list at once, and leaves it when the server refuses. */
export const useAddSport = () =>
  useWrite(createSport, {
    updates: (input: SportInput) => [
      {
        queryKey: SPORTS_QUERY_KEY,
        change: (sports: Sport[]) =>
          sports.some(({ name }) => name === input.name) ? sports : [...sports, toComingSport(input)],
      },
    ],
  });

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
