import { useQuickWrite, useUnderway } from '@/data/shared/quickWrites';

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

/** Marks that are on their way to the server, to be laid over those that were read. */
export const useMarksUnderway = (): Marks => toMarks(useUnderway<Marking>(MARKING));

export const useMarking = <Variables extends Marking>(write: (variables: Variables) => Promise<void>) =>
  useQuickWrite<Variables>({
    mutationKey: MARKING,
    queryKey: ATTENDANCE_QUERY_KEY,
    write,
    recordOf: (one) => `mark ${recordOf(one)}`,
    keep: (queries, written) => {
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
  });
