import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';

import { useRefresh } from '@/data/shared/hooks';

import { ATTENDANCE_QUERY_KEY, SHEETS_KEY, TEAM_MARKS_KEY } from './keys';
import { markOf, withMarks, withTeamMarks } from './records/marks';
import type { Marks } from './records/marks';
import type { AttendanceSheet } from './records/sheet';
import type { TeamPlayersAttendance } from './records/teamMarks';

const MARKING = [...ATTENDANCE_QUERY_KEY, 'marking'];

/** A mark as its hook takes it, by the id of its attendance record. */
type Marking = { id: string; status: string } | { recordId: string; status: string };

const toMarks = (written: readonly Marking[]): Marks =>
  new Map(written.map((one) => [recordOf(one), markOf(one.status)]));

const recordOf = (one: Marking) => ('recordId' in one ? one.recordId : one.id);

/**
 * Marks that are on their way to the server. Lists lay them over what they have read, so a tap shows at once, and a
 * refused one goes back by itself.
 */
export function useMarksUnderway(): Marks {
  const underway = useMutationState({
    filters: { mutationKey: MARKING, status: 'pending' },
    select: ({ state }) => state.variables as Marking,
  });
  return toMarks(underway);
}

export function useMarking<Variables extends Marking>(write: (variables: Variables) => Promise<void>) {
  const queries = useQueryClient();
  const refresh = useRefresh();
  return useMutation({
    mutationKey: MARKING,
    mutationFn: (variables: Variables) => inOrder(recordOf(variables), () => write(variables)),
    onSuccess: (_done, written) => {
      const marks = toMarks([written]);
      queries.setQueriesData<AttendanceSheet>(
        { queryKey: SHEETS_KEY },
        (sheet) => sheet && withMarks(sheet, marks),
      );
      queries.setQueriesData<TeamPlayersAttendance>(
        { queryKey: TEAM_MARKS_KEY },
        (attendance) => attendance && withTeamMarks(attendance, marks),
      );
    },
    onSettled: () => {
      // Who marks a whole team reads the lists again once, not after each player.
      if (queries.isMutating({ mutationKey: MARKING }) === 1) void refresh(ATTENDANCE_QUERY_KEY);
    },
  });
}

const last = new Map<string, Promise<void>>();

/** Two quick taps on one mark must not overtake each other on the way. */
async function inOrder(id: string, write: () => Promise<void>): Promise<void> {
  const before = last.get(id) ?? Promise.resolve();
  const mine = before.catch(() => {}).then(write);
  last.set(id, mine);
  try {
    await mine;
  } finally {
    if (last.get(id) === mine) last.delete(id);
  }
}
