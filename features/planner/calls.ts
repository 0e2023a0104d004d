import { apiClient } from '@/core/server/api';
import { extractList, unwrap } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';
import { mentionedPerson } from '@/data/shared/rows';

import { toCalendar } from './records/calendar';
import type { PlannerCalendarData } from './records/calendar';
import { addEventPathForRole, buildEventForm } from './records/newEvent';
import type { EventInput } from './records/newEvent';
import { toOverview } from './records/overview';
import type { PlannerOverview } from './records/overview';

export interface PlannerCalendarFilters {
  year: number;
  /** 1 to 12. */
  month: number;
  /** The id of a coach whose events alone are wanted. */
  coach?: string;
}

export async function getPlannerOverview(year: number): Promise<PlannerOverview> {
  return toOverview(unwrap(await apiClient(`/planner/dashboard-overview/${queryString({ year })}`)));
}

/** Whole months only: the server would choose itself which week of one it tells of. */
export async function getPlannerCalendar({
  year,
  month,
  coach,
}: PlannerCalendarFilters): Promise<PlannerCalendarData> {
  const query = queryString({ year, month, view_filter: 'month', coach });
  return toCalendar(unwrap(await apiClient(`/planner/dashboard-calendar/${query}`)));
}

export async function getAllCoachesLookup(): Promise<NamedOption[]> {
  const rows = extractList(await apiClient('/core/coaches/'), ['coaches', 'results', 'data', 'items']);
  return toOptions(rows, ['id', 'coach_id', 'user_id', 'pk', 'uuid'], mentionedPerson);
}

export async function createEvent(input: EventInput, role: string): Promise<void> {
  await apiClient(addEventPathForRole(role), {
    method: 'POST',
    addsRecord: true,
    body: buildEventForm(input),
  });
}
