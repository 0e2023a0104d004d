import { apiClient } from '@/core/api';
import type { MonthOfYear } from '@/core/dates/months';
import { pickArray, pickId, pickNamed, pickString, unwrap } from '@/core/readers';
import { pickClock } from '@/data/attendance/records/dates';
import { queryString } from '@/data/shared/queryString';

/** A session that an athlete was or is invited to. */
export interface PlayerSession {
  id: string;
  sportName: string;
  teamName: string;
  type: string;
  /** "HH:MM", or an empty text. */
  startTime: string;
  endTime: string;
  /** The court, or a place outside the club. */
  place: string;
  /** The athlete's attendance, in the server's words. */
  status: string;
}

/** By their days. */
export type PlayerSessions = Partial<Record<string, PlayerSession[]>>;

export async function getPlayerSessions(player_id: string, month: MonthOfYear): Promise<PlayerSessions> {
  const query = queryString({ player_id, month: month.month, year: month.year });
  const answer = unwrap(await apiClient(`/stakeholders_dashboard/player-calendar/${query}`));
  return Object.fromEntries(
    pickArray(answer, ['days']).map((day) => [
      pickString(day, ['date']),
      pickArray(day, ['sessions']).map(toSession),
    ]),
  );
}

const toSession = (row: unknown, position: number): PlayerSession => ({
  id: pickId(row, ['id'], String(position)),
  sportName: pickString(row, ['sport_name']),
  teamName: pickString(row, ['team_name']),
  type: pickString(row, ['session_type_display', 'session_type']),
  startTime: pickClock(row, ['start_time']),
  endTime: pickClock(row, ['end_time']),
  place: pickNamed(row, ['court']) || pickString(row, ['location']),
  status: pickString(row, ['status']),
});

export const hoursOf = ({ startTime, endTime }: PlayerSession): string =>
  [startTime, endTime].filter(Boolean).join(' – ');
