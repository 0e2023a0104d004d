import { useEffect, useRef } from 'react';

import { useQuickWrite } from '@/data/shared/quickWrites';

import { ATTENDANCE_QUERY_KEY, SHEETS_KEY, TEAM_MARKS_KEY } from './keys';
import { markOf, withMarks, withTeamMarks } from './records/marks';
import type { AttendanceSheet } from './records/sheet';
import type { TeamPlayersAttendance } from './records/teamMarks';

const MARKING = [...ATTENDANCE_QUERY_KEY, 'marking'];

/** A mark as its hook takes it, by the id of its attendance record. */
type Marking = { id: string; status: string } | { recordId: string; status: string };

const recordOf = (one: Marking) => ('recordId' in one ? one.recordId : one.id);

export const useMarking = <Variables extends Marking>(write: (variables: Variables) => Promise<void>) =>
  useQuickWrite<Variables>({
    mutationKey: MARKING,
    write,
    recordOf: (one) => `mark ${recordOf(one)}`,
    updates: (one) => {
      const marks = new Map([[recordOf(one), markOf(one.status)]]);
      return [
        { queryKey: SHEETS_KEY, change: (sheet: AttendanceSheet) => withMarks(sheet, marks) },
        { queryKey: TEAM_MARKS_KEY, change: (team: TeamPlayersAttendance) => withTeamMarks(team, marks) },
      ];
    },
    queryKey: ATTENDANCE_QUERY_KEY,
  });

/** For so many milliseconds nobody has seen a mark that a colleague has just given. */
const UNSEEN = 400;

/**
 * What a tap makes of a mark: it goes on from the one that its user has seen, or given. Else a finger that was on its way
 * to give the same as a colleague would take it back.
 */
export function useNextMark<Sent extends string>(
  recordId: string | undefined,
  status: string,
  next: (status: string) => Sent,
): () => Sent {
  const known = useRef({ recordId, status });
  useEffect(() => {
    const know = () => void (known.current = { recordId, status });
    const isOthers = known.current.recordId === recordId && known.current.status !== status;
    if (!isOthers) return know();
    const timer = setTimeout(know, UNSEEN);
    return () => clearTimeout(timer);
  }, [recordId, status]);
  return () => {
    const sent = next(known.current.status);
    known.current = { recordId, status: markOf(sent) };
    return sent;
  };
}
