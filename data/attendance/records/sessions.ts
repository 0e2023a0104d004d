import { formatSpan } from '@/core/dates/timeValues';
import { asRecord, extractList, pickArray, pickId, pickString } from '@/core/server/readers';
import { dayOf, pickClock, pickDay } from '@/data/shared/readers';
import { firstGiven } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';
import { longDate } from '@/i18n/writtenDate';

/** A training session of a team. */
export interface TeamSession {
  /** Empty when the server gave none: such a session can't be deleted. */
  id: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** "HH:MM", or an empty text. */
  startTime: string;
  endTime: string;
  type: string;
  /** Unique in its calendar. */
  key: string;
}

export interface TeamCalendar {
  /** The days with training, each once. */
  dates: string[];
  sessions: TeamSession[];
}

/** What the sheet of a team can be narrowed to when it takes attendance for each session. */
export interface AvailableSession {
  id: string;
  label: string;
  start: string;
  end: string;
}

/** What the add-session form sends. */
export interface TeamAttendanceInput {
  teamId: string;
  dates: readonly string[];
  startTime: string;
  endTime: string;
  sessionType: string;
  courtId?: string;
  playerIds: readonly string[];
}

export interface TeamAttendanceResult {
  createdDates: string[];
  /** The days that the server refused. */
  skipped: { date: string; reason: string }[];
}

type Unkeyed = Omit<TeamSession, 'key'>;

export function toTeamCalendar(answer: unknown): TeamCalendar {
  const listed = extractList(answer, ['sessions', 'trainings', 'results', 'data', 'items']).map((row) =>
    toSession(row),
  );
  const sessions = (listed.length > 0 ? listed : sessionsByDay(answer)).map((session, position) => ({
    ...session,
    key: `${session.id || 'noid'}#${session.date}#${position}`,
  }));
  const marked = pickArray(answer, ['dates_with_sessions', 'dates', 'training_dates'])
    .filter((date) => typeof date === 'string')
    .map(dayOf);
  const dates = [...marked, ...sessions.map(({ date }) => date)].filter(Boolean);
  return { dates: [...new Set(dates)], sessions };
}

function sessionsByDay(answer: unknown): Unkeyed[] {
  return pickArray(firstGiven(answer, ['calendar', 'days']), ['days', 'calendar']).flatMap((day) => {
    const date = pickDay(day, ['date', 'day']);
    const sessions = firstGiven(day, ['sessions', 'trainings']);
    return pickArray(sessions, ['sessions', 'trainings']).map((row) => toSession(row, date));
  });
}

function toSession(row: unknown, day = ''): Unkeyed {
  return {
    id: pickId(row, ['id', 'session_id', 'attendance_id', 'pk'], ''),
    date: pickDay(row, ['date', 'session_date', 'day', 'start_date']) || day,
    startTime: pickClock(row, ['start_time', 'from_time', 'from_hour', 'start']),
    endTime: pickClock(row, ['end_time', 'to_time', 'to_hour', 'end']),
    type: pickString(row, ['type', 'session_type', 'attendance_type'], 'Training'),
  };
}

/** The same calendar when some sessions are gone, and with them the days that had no other. */
export function withoutSessions(calendar: TeamCalendar, gone: readonly string[]): TeamCalendar {
  if (gone.length === 0) return calendar;
  const sessions = calendar.sessions.filter(({ id }) => !gone.includes(id));
  const had = new Set(calendar.sessions.map(({ date }) => date));
  const has = new Set(sessions.map(({ date }) => date));
  return { sessions, dates: calendar.dates.filter((date) => has.has(date) || !had.has(date)) };
}

export function toAvailableSession(row: unknown, position: number): AvailableSession {
  const start = pickClock(row, ['start_time', 'session_start', 'from_time', 'start']);
  const end = pickClock(row, ['end_time', 'session_end', 'to_time', 'end']);
  return {
    id: pickId(row, ['id', 'session_id', 'pk'], String(position)),
    label: pickString(
      row,
      ['label', 'name', 'title'],
      formatSpan(start, end) || `${translator.t('attendanceTabs.session')} ${position + 1}`,
    ),
    start,
    end,
  };
}

export function toAttendanceResult(answer: unknown): TeamAttendanceResult {
  const record = asRecord(answer);
  return {
    createdDates: pickArray(record?.created_dates, []).map(String).filter(Boolean),
    skipped: pickArray(record?.unavailable_dates, []).map((row) => ({
      date: pickString(row, ['date']),
      reason: pickString(row, ['reason']),
    })),
  };
}

/** The refused days, each with its reason. */
export const refusedDays = ({ skipped }: TeamAttendanceResult): string =>
  skipped.map(({ date, reason }) => [longDate(date), reason].filter(Boolean).join(' — ')).join('\n\n');
