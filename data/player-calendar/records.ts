import { formatSpan } from '@/core/dates/timeValues';
import { asRecord, pickArray, pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import { listIn, pickClock } from '@/data/shared/readers';

/** A session that an athlete was or is invited to. */
export interface PlayerSession {
  id: string;
  sportName: string;
  teamName: string;
  type: string;
  /** "HH:MM", or an empty text. */
  startTime: string;
  endTime: string;
  court: string;
  /** Outside the club. */
  location: string;
  /** The athlete's attendance, in the server's words. */
  status: string;
}

/** A month of an athlete's training. */
export interface PlayerCalendar {
  totalDays: number;
  totalSessions: number;
  sports: { name: string; sessions: number }[];
  days: { date: string; sessions: PlayerSession[] }[];
}

export const toPlayerCalendar = (answer: unknown): PlayerCalendar => ({
  totalDays: pickNumber(asRecord(answer), ['total_days']),
  totalSessions: pickNumber(asRecord(answer), ['total_sessions']),
  sports: listIn(answer, 'sports').map((sport) => ({
    name: pickString(sport, ['name']),
    sessions: pickNumber(sport, ['total_sessions']),
  })),
  days: pickArray(answer, ['days']).map((day) => ({
    date: pickString(day, ['date']),
    sessions: listIn(day, 'sessions').map(toSession),
  })),
});

const toSession = (row: unknown, position: number): PlayerSession => ({
  id: pickId(row, ['id'], String(position)),
  sportName: pickNamed(row, ['sport', 'sport_name']),
  teamName: pickNamed(row, ['team', 'team_name']),
  type: pickString(row, ['session_type_display', 'session_type', 'type']),
  startTime: pickClock(row, ['start_time', 'from_time', 'from_hour', 'start']),
  endTime: pickClock(row, ['end_time', 'to_time', 'to_hour', 'end']),
  court: pickNamed(row, ['court', 'court_name']),
  location: pickNamed(row, ['location', 'location_name', 'venue']),
  status: pickString(row, ['status', 'session_status']),
});

export const sessionsOn = (calendar: PlayerCalendar | null | undefined, date: string): PlayerSession[] =>
  calendar?.days.find((day) => day.date === date)?.sessions ?? [];

export const hoursOf = ({ startTime, endTime }: PlayerSession): string => formatSpan(startTime, endTime);

/** What a session's or a day's status says of the athlete; null while nobody has taken attendance. */
export function attendedBy(status: string): boolean | null {
  const word = status.toLowerCase();
  if (/absent|miss|not.(attend|present)/.test(word)) return false;
  return /attend|present/.test(word) ? true : null;
}
