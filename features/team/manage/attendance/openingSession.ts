import { localDay, readTimestamp } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { workday } from '@/core/dates/useToday';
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
  const isNow = day === workday();
  const now = isNow ? Date.now() : momentOf(day);
  const away = ({ date, start, end }: TeamAttendanceSession) =>
    Math.max(momentOf(date, start) - now, now - momentOf(date, end || start), 0);

  const wanted = sessions.find(({ date, start }) => date === day && start !== '' && start === asked);
  // Some train after midnight.
  const ofDay = sessions.filter(({ date }) => date === day || (isNow && date === localDay(new Date())));
  const [nearest] = ofDay.sort((a, b) => away(a) - away(b));
  const [latest] = sessions
    .filter(({ date }) => date < day && date.slice(0, 7) === day.slice(0, 7))
    .sort((a, b) => b.date.localeCompare(a.date) || b.start.localeCompare(a.start));
  return wanted ?? nearest ?? latest ?? sessions[0];
}

const momentOf = (day: IsoDate, time = ''): number => Number(readTimestamp(`${day} ${time || '00:00'}`));
