import { formatSpan } from '@/core/dates/timeValues';
import { asRecord, pickArray, pickId, pickString, unwrap } from '@/core/server/readers';
import { pickClock, pickDay } from '@/data/shared/readers';
import { firstGiven } from '@/data/shared/rows';
import { inOneLine } from '@/i18n/inOneLine';
import { longDate } from '@/i18n/writtenDate';

import { playerName } from './sheet';

/** Who came to a team's sessions of a month. */
export interface TeamPlayersAttendance {
  sessions: TeamAttendanceSession[];
  players: TeamAttendancePlayer[];
}

export interface TeamAttendanceSession {
  /** Unique. */
  key: string;
  label: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** "HH:MM", or an empty text. */
  start: string;
  end: string;
}

export interface TeamAttendancePlayer {
  id: string;
  name: string;
  imageUrl: string | null;
  /** One for each session that the player was invited to. */
  records: TeamAttendanceRecord[];
}

export interface TeamAttendanceRecord {
  /** That of the session. */
  key: string;
  label: string;
  recordId: string;
  status: 'P' | 'A';
}

export function toTeamPlayersAttendance(answer: unknown): TeamPlayersAttendance {
  const sessions = new Map<string, TeamAttendanceSession>();
  const players = new Map<string, TeamAttendancePlayer>();
  pickArray(unwrap(answer) ?? answer, ['dates', 'days', 'calendar']).forEach((day, dayPosition) => {
    const date = pickDay(day, ['date', 'day']);
    pickArray(asRecord(day), ['sessions', 'session_list']).forEach((row, position) => {
      const session = toSession(row, date, `${date}_${dayPosition}_${position}`);
      sessions.set(session.key, session);
      for (const record of pickArray(asRecord(row), RECORD_LISTS)) {
        const id = pickId(record, ['player_id', 'user_id', 'id', 'player'], '');
        const player = players.get(id) ?? toPlayer(record, id || String(players.size));
        players.set(id, player);
        player.records.push(toRecord(record, session));
      }
    });
  });
  return { sessions: [...sessions.values()], players: [...players.values()] };
}

const RECORD_LISTS = ['players', 'attendance', 'records', 'player_attendance', 'players_attendance'];

function toSession(row: unknown, date: string, place: string): TeamAttendanceSession {
  const start = pickClock(row, ['from_hour', 'start_time', 'session_start', 'from_time', 'start']);
  const end = pickClock(row, ['to_hour', 'end_time', 'session_end', 'to_time', 'end']);
  return {
    key: pickString(row, ['key', 'session_key']) || [date, start, end].filter(Boolean).join('_') || place,
    label:
      pickString(row, ['label']) ||
      // Its hours stay together where the line is too short.
      inOneLine([longDate(date), start && formatSpan(start, end).replace(' – ', '–\u2060')]),
    date,
    start,
    end,
  };
}

function toPlayer(record: unknown, id: string): TeamAttendancePlayer {
  const imageUrl = pickString(record, ['icon_url', 'image_url', 'avatar', 'photo', 'image']) || null;
  return { id, name: playerName(record), imageUrl, records: [] };
}

function toRecord(record: unknown, { key, label }: TeamAttendanceSession): TeamAttendanceRecord {
  const status = String(firstGiven(record, ['status', 'attendance', 'mark', 'value']) ?? '');
  return {
    key,
    label,
    recordId: pickId(record, ['attendance_id', 'attendance_record_id', 'record_id', 'id', 'pk'], ''),
    status: /^(p|attended|true|1)/i.test(status.trim()) ? 'P' : 'A',
  };
}
