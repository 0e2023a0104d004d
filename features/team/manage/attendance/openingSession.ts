import { localDay } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { minutesOf } from '@/core/dates/timeValues';
import type { TeamAttendanceSession } from '@/data/attendance/records/teamMarks';

/**
 * Where marking begins: on the day itself at the session that is asked for, else at the one nearest to now, else at the
 * last one before that day. Another month begins with its first.
 */
export function openingSession(
  sessions: readonly TeamAttendanceSession[],
  day: IsoDate,
  asked = '',
): TeamAttendanceSession | undefined {
  const time = new Date();
  const now = day === localDay(time) ? time.getHours() * 60 + time.getMinutes() : 0;
  const away = ({ start, end }: TeamAttendanceSession) =>
    Math.max((minutesOf(start) || 0) - now, now - (minutesOf(end || start) || 0), 0);

  const ofDay = sessions.filter(({ date }) => date === day);
  const wanted = ofDay.find(({ start }) => start !== '' && start === asked);
  const [nearest] = ofDay.sort((a, b) => away(a) - away(b));
  const [latest] = sessions
    .filter(({ date }) => date < day && date.slice(0, 7) === day.slice(0, 7))
    .sort((a, b) => b.date.localeCompare(a.date) || b.start.localeCompare(a.start));
  return wanted ?? nearest ?? latest ?? sessions[0];
}
