import { useMutationOnce } from '@/core/once';
import { useAssignTeamStaff, useTeamDetail } from '@/data/teams/hooks';

import { idsOf } from './ids';

/**
 * The server takes the staff as a whole. So the new ones join whoever is there at this moment: somebody else may have
 * changed the staff since this phone has read it.
 */
export function useAddTeamStaff(teamId: string) {
  const { refetch } = useTeamDetail(teamId);
  const { mutateAsync: assign } = useAssignTeamStaff();
  return useMutationOnce({
    mutationFn: async (joining: readonly string[]) => {
      const { data: team } = await refetch({ throwOnError: true });
      await assign({ teamId, staffIds: [...new Set([...idsOf(team?.coaches), ...joining])] });
    },
  });
}
