/** The head of every query about attendance: whoever changes sessions or marks has all of them read again. */
export const ATTENDANCE_QUERY_KEY = ['attendance'];

export const SHEETS_KEY = [...ATTENDANCE_QUERY_KEY, 'sheet'];
export const TEAM_MARKS_KEY = [...ATTENDANCE_QUERY_KEY, 'team-players-attendance'];
