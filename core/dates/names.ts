/** Ends of the keys of weekday names, Sunday first: "dates.weekdays." for initials, "dates.weekdaysShort." for short ones. */
export const WEEKDAY_KEYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

/** Ends of the keys of month names: "dates.months." for full ones, "dashboard.month." for short ones. */
export { MONTH_ABBR as MONTH_KEYS } from './dashboardValues';
