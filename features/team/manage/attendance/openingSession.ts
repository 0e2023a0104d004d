import { todayIso } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { minutesOf } from '@/core/dates/timeValues';
import type { TeamAttendanceSession } from '@/data/attendance/records/teamMarks';

/**
 * Where marking begins: on the day itself at the session nearest to now, else at the last one before it. Another
 * month begins with its first.
 */
export function openingSession(
  sessions: readonly TeamAttendanceSession[],
  day: IsoDate,
): TeamAttendanceSession | undefined {
  const time = new Date();
  const now = day === todayIso() ? time.getHours() * 60 + time.getMinutes() : 0;
  const away = ({ start, end }: TeamAttendanceSession) =>
    Math.max((minutesOf(start) || 0) - now, now - (minutesOf(end || start) || 0), 0);

  const [nearest] = sessions.filter(({ date }) => date === day).sort((a, b) => away(a) - away(b));
  const [latest] = sessions
    .filter(({ date }) => date < day && date.slice(0, 7) === day.slice(0, 7))
    .sort((a, b) => b.date.localeCompare(a.date) || b.start.localeCompare(a.start));
  return nearest ?? latest ?? sessions[0];
}
