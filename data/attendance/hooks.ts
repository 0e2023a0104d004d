import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useQuickWrite } from '@/data/shared/quickWrites';

import {
  addTeamAttendance,
  deleteTeamAttendance,
  getAttendanceSheet,
  getAvailableSessions,
  getInsights,
  getPlayersAttendance,
  getQuickInsights,
  getTeamCalendar,
  updatePlayerAttendance,
  updatePlayerDay,
  updatePlayerSession,
} from './calls';
import type { AttendanceUnit } from './calls';
import { ATTENDANCE_QUERY_KEY, SHEETS_KEY, TEAM_MARKS_KEY } from './keys';
import { useMarking } from './marking';
import type { AttendanceFilter } from './records/insights';
import { withoutSessions } from './records/sessions';
import type { TeamCalendar } from './records/sessions';
import type { AttendanceSheetFilter, TeamMonth } from './records/sheet';

export { ATTENDANCE_QUERY_KEY } from './keys';

export function useQuickInsights(filter: AttendanceFilter) {
  return useSessionQuery({
    queryKey: [...ATTENDANCE_QUERY_KEY, 'quick-insights', filter],
    queryFn: () => getQuickInsights(filter),
  });
}

export function useInsights(filter: AttendanceFilter) {
  return useSessionQuery({
    queryKey: [...ATTENDANCE_QUERY_KEY, 'insights', filter],
    queryFn: () => getInsights(filter),
  });
}

const CALENDARS_KEY = [...ATTENDANCE_QUERY_KEY, 'team-calendar'];

/** The query of one team and month, shared by all screens that show it, also by those that read several at once. */
export const teamCalendarQuery = (teamId: string, filter: AttendanceFilter) => ({
  queryKey: [...CALENDARS_KEY, teamId, filter],
  queryFn: () => getTeamCalendar(teamId, filter),
});

export function useTeamCalendar(teamId: string, filter: AttendanceFilter, enabled = true) {
  return useSessionQuery({ ...teamCalendarQuery(teamId, filter), enabled: enabled && teamId !== '' });
}

export function useAvailableSessions(filter: TeamMonth, enabled: boolean) {
  return useSessionQuery({
    queryKey: [...ATTENDANCE_QUERY_KEY, 'available-sessions', filter],
    queryFn: () => getAvailableSessions(filter),
    enabled,
  });
}

export function useAttendanceSheet(filter: AttendanceSheetFilter, enabled: boolean) {
  return useSessionQuery({
    queryKey: [...SHEETS_KEY, filter],
    queryFn: () => getAttendanceSheet(filter),
    enabled,
  });
}

export function useTeamPlayersAttendance(
  teamId: string,
  filter: AttendanceFilter,
  enabled: boolean,
  isLinked: boolean,
) {
  return useSessionQuery({
    queryKey: [...TEAM_MARKS_KEY, teamId, filter],
    queryFn: () => getPlayersAttendance(teamId, filter),
    enabled,
    // The session of a link may be newer than a list that was read a moment ago.
    refetchOnMount: !isLinked || 'always',
  });
}

export const useAddTeamAttendance = () => useWrite(addTeamAttendance);

export const useDeleteTeamAttendance = () =>
  useQuickWrite<string>({
    mutationKey: [...ATTENDANCE_QUERY_KEY, 'deletion'],
    write: deleteTeamAttendance,
    recordOf: (id) => `session ${id}`,
    updates: (id) => [
      { queryKey: CALENDARS_KEY, change: (calendar: TeamCalendar) => withoutSessions(calendar, [id]) },
    ],
    queryKey: ATTENDANCE_QUERY_KEY,
    heard: 'form.deleted',
  });

export const useUpdatePlayerDay = () =>
  useMarking<{ id: string; status: string }>(({ id, status }) => updatePlayerDay(id, status));

export const useUpdatePlayerSession = () =>
  useMarking<{ id: string; status: string }>(({ id, status }) => updatePlayerSession(id, status));

export const useUpdatePlayerAttendance = () =>
  useMarking<{ recordId: string; attendType: AttendanceUnit; status: 'ATTENDED' | 'ABSENT' }>(
    ({ recordId, attendType, status }) => updatePlayerAttendance(recordId, attendType, status),
  );
