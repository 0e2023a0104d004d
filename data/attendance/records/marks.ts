import type { AttendanceSheet } from './sheet';
import type { TeamPlayersAttendance } from './teamMarks';

/** Marks by the id of their attendance record. */
export type Marks = ReadonlyMap<string, Mark>;
export type Mark = 'P' | 'A' | '';

const WORDS: Record<string, Mark> = { present: 'P', attended: 'P', absent: 'A' };

/** How a word that is sent to the server reads on the screen. */
export const markOf = (sent: string): Mark => WORDS[sent.toLowerCase()] ?? '';

/** The same sheet with some marks changed. Rows without any stay the same objects for `memo`. */
export function withMarks(sheet: AttendanceSheet, marks: Marks): AttendanceSheet {
  if (marks.size === 0) return sheet;
  const players = sheet.players.map((row) => {
    const changed = Object.entries(row.marks).flatMap(([day, mark]) => {
      const status = marks.get(mark.recordId);
      return status === undefined ? [] : [[day, { ...mark, status }] as const];
    });
    return changed.length > 0 ? { ...row, marks: { ...row.marks, ...Object.fromEntries(changed) } } : row;
  });
  return { ...sheet, players };
}

export function withTeamMarks(attendance: TeamPlayersAttendance, marks: Marks): TeamPlayersAttendance {
  if (marks.size === 0) return attendance;
  const players = attendance.players.map((player) => {
    if (!player.records.some(({ recordId }) => marks.has(recordId))) return player;
    const records = player.records.map((record) => {
      const status = marks.get(record.recordId);
      // There is no third state here: who hasn't been marked counts as absent.
      return status === undefined ? record : { ...record, status: status || ('A' as const) };
    });
    return { ...player, records };
  });
  return { ...attendance, players };
}
