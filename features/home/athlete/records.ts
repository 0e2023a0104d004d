import { asRecord, pickId, pickNumber, pickString } from '@/core/server/readers';
import { toChild } from '@/data/players/myPlayers';
import type { ChildPlayer } from '@/data/players/myPlayers';
import { isSet, listIn, pickClock } from '@/data/shared/readers';
import { firstGiven, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { inOneLine } from '@/i18n/inOneLine';

import { pickPercent, toLandingDay } from '../landing/records';
import type { LandingDay } from '../landing/records';

export interface LandingProfile {
  id: string;
  name: string;
}

export interface FocusNeed {
  name: string;
  percentage: number | null;
}

export interface AiPlanSummary {
  hasPlan: boolean;
  planType: string;
  /** How much of the plan is done. */
  percentage: number | null;
  kcalConsumed: number | null;
  kcalTarget: number | null;
}

export interface LandingAchievement extends RowId {
  name: string;
  date: string;
  rank: string;
}

export interface LandingInjury extends RowId {
  name: string;
  status: string;
  date: string;
}

/** A session or an event still to come. */
export interface UpcomingItem extends RowId {
  title: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** "HH:MM"; empty for what lasts all day. */
  time: string;
  teamName: string;
  type: string;
  location: string;
}

export interface LandingTeam extends RowId {
  name: string;
  sport: string;
}

export interface AthleteDay extends LandingDay {
  hasSession: boolean;
}

/** An athlete's month. Percentages are null where the month has none. */
export interface AthleteLanding {
  month: number;
  year: number;
  profile: LandingProfile;
  aiInsight: { text: string; lastUpdated: string } | null;
  attendance: {
    percentage: number | null;
    total: number;
    attended: number;
    absent: number;
    calendar: AthleteDay[];
  };
  needsFocus: FocusNeed[];
  commonWeaknessesCount: number;
  aiPlans: { development: AiPlanSummary; nutrition: AiPlanSummary };
  achievements: LandingAchievement[];
  injuries: {
    recoveryProgress: number | null;
    total: number;
    recovered: number;
    ongoing: number;
    records: LandingInjury[];
  };
  comingUp: UpcomingItem[];
  overallPerformance: number | null;
  teams: LandingTeam[];
}

export interface ParentLanding extends AthleteLanding {
  children: ChildPlayer[];
}

export function toAthleteLanding(answer: unknown): AthleteLanding {
  const root = asRecord(answer);
  const part = (key: string) => asRecord(root?.[key]);
  const rows = (of: unknown, key: string) => listIn(of, key);
  const [filter, attendance, injuries, plans] = [
    part('filter'),
    part('attendance'),
    part('injuries'),
    part('ai_plans'),
  ];
  return {
    month: pickNumber(filter, ['month']),
    year: pickNumber(filter, ['year']),
    profile: {
      id: pickId(part('profile'), ['id'], ''),
      name: pickString(part('profile'), ['name']),
    },
    aiInsight: toInsight(root?.ai_insight),
    attendance: {
      percentage: pickPercent(attendance, 'percentage'),
      total: pickNumber(attendance, ['total']),
      attended: pickNumber(attendance, ['attended']),
      absent: pickNumber(attendance, ['absent']),
      calendar: rows(attendance, 'calendar').map((row) => ({
        ...toLandingDay(row),
        hasSession: firstGiven(row, ['has_session', 'hasSession']) === true,
      })),
    },
    needsFocus: rows(root, 'needs_focus').map((row) => ({
      name: pickString(row, ['name'], '—'),
      percentage: pickPercent(row, 'percentage'),
    })),
    commonWeaknessesCount: pickNumber(part('team_development_plan'), ['common_weaknesses_count']),
    aiPlans: { development: toAiPlan(plans?.development), nutrition: toAiPlan(plans?.nutrition) },
    achievements: rows(root, 'achievements').map(toAchievement),
    injuries: {
      recoveryProgress: pickPercent(injuries, 'recovery_progress'),
      total: pickNumber(injuries, ['total']),
      recovered: pickNumber(injuries, ['recovered']),
      ongoing: pickNumber(injuries, ['ongoing']),
      records: rows(injuries, 'records').map(toInjury),
    },
    comingUp: rows(root, 'coming_up').map(toUpcoming),
    overallPerformance: pickPercent(root, 'overall_performance'),
    teams: rows(root, 'teams').map((row, position) => ({
      ...rowId(row, ['id'], position),
      name: pickString(row, ['name'], '—'),
      sport: pickString(row, ['sport', 'sport_name']),
    })),
  };
}

export const toParentLanding = (answer: unknown): ParentLanding => ({
  ...toAthleteLanding(answer),
  children: listIn(answer, 'players').map(toChild),
});

function toInsight(row: unknown): AthleteLanding['aiInsight'] {
  const text = pickString(row, ['text']);
  return text ? { text, lastUpdated: pickString(row, ['last_updated']) } : null;
}

const toAiPlan = (row: unknown): AiPlanSummary => ({
  hasPlan: isSet(row, 'has_plan'),
  planType: pickString(row, ['plan_type']),
  percentage: pickPercent(row, 'percentage'),
  kcalConsumed: pickPercent(row, 'kcal_consumed'),
  kcalTarget: pickPercent(row, 'kcal_target'),
});

const toAchievement = (row: unknown, position: number): LandingAchievement => ({
  ...rowId(row, ['id'], position),
  name: pickString(row, ['name', 'title', 'championship_name'], '—'),
  date: pickString(row, ['date', 'achieved_at', 'created_at']),
  rank: pickString(row, ['rank', 'position', 'medal', 'place']),
});

const toInjury = (row: unknown, position: number): LandingInjury => ({
  ...rowId(row, ['id'], position),
  name: pickString(row, ['name', 'injury_name', 'title'], '—'),
  status: pickString(row, ['status', 'injury_status']),
  date: pickString(row, ['date', 'injury_date', 'created_at']),
});

const toUpcoming = (row: unknown, position: number): UpcomingItem => ({
  ...rowId(row, ['id'], position),
  title: pickString(row, ['name', 'title', 'session_type', 'type'], '—'),
  date: pickString(row, ['date', 'start_date']),
  time: pickClock(row, ['time', 'from_hour', 'start_time']) || startOf(row),
  teamName: pickString(row, ['team_name', 'team']),
  type: pickString(row, ['team_type', 'type', 'session_type', 'event_type']),
  location: pickString(row, ['location', 'location_name', 'venue']),
});

/** From midnight to the end of the day is all day, and has no time. */
function startOf(row: unknown): string {
  const [start, end] = ['from_datetime', 'to_datetime'].map((key) => pickString(row, [key]).slice(11, 16));
  return start === '00:00' && (!end || end === '23:59') ? '' : (start ?? '');
}

export const teamNames = (athlete: AthleteLanding | undefined): string =>
  inOneLine((athlete?.teams ?? []).map(({ name }) => name));
