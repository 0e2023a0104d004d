import { localDay } from '@/core/dates/dateValues';
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, unwrap } from '@/core/server/readers';
import { padded } from '@/core/words/digits';
import { queryString } from '@/data/shared/queryString';

import { toInsights, toQuickInsights } from './records/insights';
import type { AttendanceFilter, AttendanceInsights, AttendanceQuickInsights } from './records/insights';
import { refusedDays, toAttendanceResult, toAvailableSession, toTeamCalendar } from './records/sessions';
import type {
  AvailableSession,
  TeamAttendanceInput,
  TeamAttendanceResult,
  TeamCalendar,
} from './records/sessions';
import { toAttendanceSheet } from './records/sheet';
import type { AttendanceSheet, AttendanceSheetFilter, TeamMonth } from './records/sheet';
import { toTeamPlayersAttendance } from './records/teamMarks';
import type { TeamPlayersAttendance } from './records/teamMarks';

const DASHBOARD = '/stakeholders_dashboard';
export const SHEET = `${DASHBOARD}/attendance-sheet/`;

const filterParams = ({ year, month, sportId }: AttendanceFilter) =>
  queryString({ year, month, sports: [sportId] }, 'bracketed');

const monthParams = ({ sportId, teamId, month, year }: TeamMonth) => ({
  sport_id: sportId,
  team_id: teamId,
  month,
  year,
});

export const sheetParams = (filter: AttendanceSheetFilter) => ({
  ...monthParams(filter),
  session_start: filter.sessionStart,
  session_end: filter.sessionEnd,
  selected_session: filter.selectedSession,
});

export async function getQuickInsights(filter: AttendanceFilter): Promise<AttendanceQuickInsights> {
  const answer = await apiClient(`${DASHBOARD}/attendance-quick-insights/${filterParams(filter)}`);
  return toQuickInsights(unwrap(answer));
}

export async function getInsights(filter: AttendanceFilter): Promise<AttendanceInsights> {
  return toInsights(unwrap(await apiClient(`${DASHBOARD}/attendance-insights/${filterParams(filter)}`)));
}

export async function getTeamCalendar(teamId: string, filter: AttendanceFilter): Promise<TeamCalendar> {
  const address = path`/stakeholders_dashboard/teams/team-attendance-calendar/${teamId}/`;
  return toTeamCalendar(unwrap(await apiClient(address + filterParams(filter))));
}

export async function getAvailableSessions(filter: TeamMonth): Promise<AvailableSession[]> {
  const answer = await apiClient(`${SHEET}available-sessions/${queryString(monthParams(filter))}`);
  return extractList(answer, ['sessions', 'available_sessions', 'results', 'data', 'items']).map(
    toAvailableSession,
  );
}

export async function getAttendanceSheet(filter: AttendanceSheetFilter): Promise<AttendanceSheet> {
  return toAttendanceSheet(unwrap(await apiClient(SHEET + queryString(sheetParams(filter)))), filter);
}

export async function getPlayersAttendance(
  teamId: string,
  filter: AttendanceFilter,
): Promise<TeamPlayersAttendance> {
  const address = path`/stakeholders_dashboard/teams/players-attendance-list/${teamId}/`;
  return toTeamPlayersAttendance(await apiClient(address + filterParams(filter)));
}

/** Fails when none of the days could be had. */
export async function addTeamAttendance(input: TeamAttendanceInput): Promise<TeamAttendanceResult> {
  const body = {
    team_id: Number(input.teamId),
    date: input.dates,
    start_time: input.startTime,
    end_time: input.endTime,
    session_type: input.sessionType,
    court_id: input.courtId || undefined,
    player_ids: input.playerIds.map(Number),
  };
  const answer = await apiClient(`${DASHBOARD}/teams/add-team-attendance/`, {
    method: 'POST',
    addsRecord: true,
    body: JSON.stringify(body),
  });
  const result = toAttendanceResult(unwrap(answer) ?? answer);
  const isRefused = (day: string) => result.skipped.some(({ date }) => date === day);
  if (input.dates.every(isRefused)) throw new Error(refusedDays(result));
  return result;
}

export async function deleteTeamAttendance(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/teams/delete-team-attendance/${id}/`, { method: 'DELETE' });
}

export type AttendanceUnit = 'DAY' | 'SESSION';

export const updatePlayerDay = (id: string, status: string) => writeMark('day', id, { status });
export const updatePlayerSession = (id: string, status: string) => writeMark('session', id, { status });

/** The team's own words for it: who attended also has a time of arrival. */
export function updatePlayerAttendance(id: string, unit: AttendanceUnit, status: 'ATTENDED' | 'ABSENT') {
  const arrival = status === 'ATTENDED' ? { checkin_time: nowStamp() } : {};
  return writeMark(unit === 'SESSION' ? 'session' : 'day', id, { status, ...arrival });
}

async function writeMark(
  unit: 'day' | 'session',
  id: string,
  mark: { status: string; checkin_time?: string },
): Promise<void> {
  const address = path`/user-generals/player-update-attendance-${unit}/${id}/`;
  await apiClient(address, { method: 'PATCH', body: JSON.stringify(mark) });
}

/** "YYYY-MM-DD HH:MM:SS" by the clock of the phone. */
function nowStamp(): string {
  const now = new Date();
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()];
  return `${localDay(now)} ${time.map((part) => padded(part)).join(':')}`;
}
