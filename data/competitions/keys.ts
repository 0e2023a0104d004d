export const COMPETITIONS_KEY = ['competitions'];
/** What is read of single ones, their matches among it. */
export const COMPETITION_RECORDS_KEY = [...COMPETITIONS_KEY, 'record'];
/** What the club's calendars show of them. */
export const COMPETITION_STATISTICS_KEY = [...COMPETITIONS_KEY, 'statistics'];
