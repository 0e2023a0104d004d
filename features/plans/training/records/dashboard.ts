import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';

import { rowsIn } from './schedule';

/** The club's events in figures. */
export interface DashboardOverview {
  quickStats: { championships: number; trainingSessions: number; camps: number; specialEvents: number };
  mostActiveSport: ActivityHighlight;
  mostActiveTeam: ActivityHighlight;
  topCoaches: ActivityHighlight[];
}

export interface ActivityHighlight {
  name: string;
  eventsCount: number;
}

export interface DashboardEvent {
  id: string;
  title: string;
  date: string;
}

/** The club's training plans in figures. */
export interface PlansOverview {
  summary: {
    activePlans: number;
    pendingPlans: number;
    totalWeeks: number;
    coaches: number;
    totalRequests: number;
    aiPlans: number;
  };
  bySport: { sport: string; count: number }[];
  byStatus: { status: string; count: number; percent: number }[];
}

export function toDashboardOverview(answer: unknown): DashboardOverview {
  const { quick_stats: stats, most_active_sport: sport, most_active_team: team } = asRecord(answer) ?? {};
  return {
    quickStats: {
      championships: pickNumber(stats, ['championships']),
      trainingSessions: pickNumber(stats, ['training_sessions']),
      camps: pickNumber(stats, ['camps']),
      specialEvents: pickNumber(stats, ['special_events']),
    },
    mostActiveSport: toHighlight(sport),
    mostActiveTeam: toHighlight(team),
    topCoaches: rowsIn(answer, 'top_5_coaches_by_events').map(toHighlight),
  };
}

const toHighlight = (row: unknown): ActivityHighlight => ({
  name: pickString(row, ['name', 'coach_name']),
  eventsCount: pickNumber(row, ['events_count']),
});

export const toUpcomingEvents = (answer: unknown): DashboardEvent[] =>
  rowsIn(asRecord(answer)?.upcoming_events, 'events').map((event, index) => ({
    id: pickId(event, ['id'], String(index)),
    title: pickString(event, ['title', 'name']),
    date: pickString(event, ['date']),
  }));

export function toPlansOverview(answer: unknown): PlansOverview {
  const summary = asRecord(answer)?.summary;
  return {
    summary: {
      activePlans: pickNumber(summary, ['active_plans']),
      pendingPlans: pickNumber(summary, ['pending_plans']),
      totalWeeks: pickNumber(summary, ['total_weeks']),
      coaches: pickNumber(summary, ['coaches']),
      totalRequests: pickNumber(summary, ['total_requests']),
      aiPlans: pickNumber(summary, ['ai_plans']),
    },
    bySport: rowsIn(answer, 'plans_by_sport').map((row) => ({
      sport: pickString(row, ['sport']),
      count: pickNumber(row, ['count']),
    })),
    byStatus: rowsIn(answer, 'plans_by_status').map((row) => ({
      status: pickString(row, ['status']),
      count: pickNumber(row, ['count']),
      percent: pickNumber(row, ['percentage']),
    })),
  };
}
