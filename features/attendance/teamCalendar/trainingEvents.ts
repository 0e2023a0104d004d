import type { TeamCalendar } from '@/data/attendance/records/sessions';
import { plannerEvent } from '@/data/calendar/events';
import type { PlannerEvent } from '@/data/calendar/events';

/** A team's month for the calendar: its sessions, then the days that the server marks without naming any. */
export function trainingEvents({ sessions, dates }: TeamCalendar): PlannerEvent[] {
  const named = new Set(sessions.map(({ date }) => date));
  return [
    ...sessions.map(({ key, date, startTime, endTime, type }) =>
      plannerEvent({ id: key, title: type, date, startTime, endTime, type }),
    ),
    ...dates.filter((date) => !named.has(date)).map((date) => plannerEvent({ id: `d-${date}`, date })),
  ];
}
