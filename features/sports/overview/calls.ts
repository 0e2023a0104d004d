import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { pickArray, unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';

import { ATTENDANCE_KINDS, EVENT_KINDS, toActivityCalendar } from './activity';
import type { SportActivityCalendar } from './activity';
import {
  toAttentionItem,
  toPerformanceTrend,
  toSeasonSummary,
  toTopPerformer,
  toTopTeam,
  toUpcomingMatch,
} from './records';
import type {
  SportAttentionItem,
  SportPerformanceTrend,
  SportSeasonSummary,
  SportTopPerformer,
  SportTopTeam,
  SportUpcomingMatch,
} from './records';

/** One of the answers that the overview of a sport is made of. */
async function read(sportId: string, part: string, params = {}): Promise<unknown> {
  const sport = path`/stakeholders_dashboard/sport-overview/${sportId}/`;
  return unwrap(await apiClient(`${sport}${part}/${queryString(params)}`));
}

const readList = async (sportId: string, part: string) =>
  pickArray(await read(sportId, part), ['results', 'data']);

export async function getSportSummary(sportId: string): Promise<SportSeasonSummary> {
  return toSeasonSummary(sportId, await read(sportId, 'summary'));
}

export async function getSportPerformanceTrend(sportId: string): Promise<SportPerformanceTrend> {
  return toPerformanceTrend(await read(sportId, 'performance-trend'));
}

export async function getSportCalendarEvents(
  sportId: string,
  month: number,
  year: number,
): Promise<SportActivityCalendar> {
  return toActivityCalendar(await read(sportId, 'calendar/events', { month, year }), EVENT_KINDS);
}

export async function getSportCalendarAttendance(
  sportId: string,
  month: number,
  year: number,
): Promise<SportActivityCalendar> {
  return toActivityCalendar(await read(sportId, 'calendar/attendance', { month, year }), ATTENDANCE_KINDS);
}

export async function getSportUpcomingMatches(sportId: string): Promise<SportUpcomingMatch[]> {
  return (await readList(sportId, 'upcoming-matches')).map(toUpcomingMatch);
}

export async function getSportTopTeams(sportId: string): Promise<SportTopTeam[]> {
  return (await readList(sportId, 'top-teams')).map(toTopTeam);
}

export async function getSportTopPerformers(sportId: string): Promise<SportTopPerformer[]> {
  return (await readList(sportId, 'top-performers')).map(toTopPerformer);
}

export async function getSportAttentionRequired(sportId: string): Promise<SportAttentionItem[]> {
  return (await readList(sportId, 'attention-required')).map(toAttentionItem);
}
