import { asRecord, pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { perMedal } from '@/core/words/medals';
import type { PerMedal } from '@/core/words/medals';
import { isSet, listIn } from '@/data/shared/readers';

import { pickPercent, toLandingDay } from '../landing/records';
import type { LandingDay } from '../landing/records';

export interface SessionDay {
  /** "YYYY-MM-DD" */
  date: string;
  hasSession: boolean;
  /**
   * The three counts read 0 when the server leaves them out, so 0 alone doesn't prove that nobody
   * came.
   */
  attendedCount: number;
  absentCount: number;
  totalPlayers: number;
}

/**
 * Both halves declare a date and read it from the same key, so it doesn't matter which one wins
 * the merge.
 */
export type CalendarDay = LandingDay & SessionDay;

export interface Alert {
  message: string;
  /**
   * "info" when the server names none, which severityColors paints in its default blue.
   */
  severity: string;
  /**
   * Holds the coach's name when the alert has no team name.
   */
  teamName: string;
}

export interface Weakness {
  name: string;
  percentage: number | null;
}

export interface TeamPerformance {
  id: string;
  name: string;
  sport: string;
  /**
   * Read as a percentage: "85%" and 85 both give 85, and an unreadable text gives null, not 0.
   */
  avgScore: number | null;
  attendancePercentage: number | null;
  weaknesses: Weakness[];
}

export interface AiPlanBucket {
  /**
   * The server's own label, or else the English word that toCoachLanding passes in.
   */
  label: string;
  playersCount: number;
  overallPercentage: number | null;
}

/** A coach's month. Percentages are null where the month has none. */
export interface CoachLanding {
  periodLabel: string;
  profile: { id: string; name: string; iconUrl: string | null };
  summary: { totalPlayers: number; activeTeams: number; weakPlayers: number };
  /**
   * The server sends today's sessions as a list of their own, without the day number and status
   * that calendar days carry.
   */
  calendar: { days: CalendarDay[]; today: SessionDay[] };
  priorityAlerts: Alert[];
  trainingReview: {
    commonWeakKpis: { name: string; playersCount: number }[];
    overallAttendancePercentage: number | null;
  };
  aiPlans: { development: AiPlanBucket; nutrition: AiPlanBucket };
  achievements: PerMedal;
  injuryRecordsCount: number;
  teamPerformance: TeamPerformance[];
  /**
   * Read apart from teamPerformance; useTodaysSessions hands these teams on to find the sessions
   * of the day.
   */
  teams: { id: string; name: string; sport: string }[];
}

export function toCoachLanding(answer: unknown): CoachLanding {
  const root = asRecord(answer);
  // A key that is absent or holds no object gives no record, and the readers below then use their
  // fallbacks.
  const part = (key: string) => asRecord(root?.[key]);
  const [profile, summary, calendar] = [part('profile'), part('summary'), part('calendar')];
  const review = part('training_program_review');
  const attendance = asRecord(review?.attendance);
  const [plans, achievements] = [part('ai_plans'), part('achievements')];
  // The counts lie one level down, in achievements.medals, and are picked there medal by medal.
  const medals = asRecord(achievements?.medals);
  return {
    periodLabel: pickString(root?.filter, ['label']),
    profile: {
      id: pickId(profile, ['id'], ''),
      name: pickString(profile, ['name'], '—'),
      iconUrl: pickString(profile, ['icon_url']) || null,
    },
    summary: {
      totalPlayers: pickNumber(summary, ['total_players']),
      activeTeams: pickNumber(summary, ['active_teams']),
      weakPlayers: pickNumber(summary, ['weak_players']),
    },
    calendar: {
      days: pickArray(calendar, ['calendar_days']).map(toCalendarDay),
      today: pickArray(calendar, ['today']).map(toSessionDay),
    },
    priorityAlerts: pickArray(root, ['priority_alerts']).map(toAlert),
    trainingReview: {
      commonWeakKpis: pickArray(review, ['common_weak_kpis']).map((row) => ({
        name: pickString(row, ['name'], '—'),
        playersCount: pickNumber(asRecord(row), ['players_count']),
      })),
      overallAttendancePercentage: pickPercent(attendance, 'overall_percentage'),
    },
    aiPlans: {
      development: toAiPlanBucket(plans?.development, 'Development'),
      nutrition: toAiPlanBucket(plans?.nutrition, 'Nutrition'),
    },
    achievements: perMedal((medal) => pickNumber(medals, [medal])),
    injuryRecordsCount: pickArray(root?.injuries, ['records']).length,
    teamPerformance: pickArray(root, ['team_performance']).map(toTeamPerformance),
    teams: pickArray(root, ['teams']).map((row) => ({
      id: pickId(row, ['id'], ''),
      name: pickString(row, ['name'], '—'),
      sport: pickString(row, ['sport']),
    })),
  };
}

/**
 * An empty row still makes a day: date "", day 0, status "none", and counts of 0.
 */
const toCalendarDay = (row: unknown): CalendarDay => ({ ...toLandingDay(row), ...toSessionDay(row) });

const toSessionDay = (row: unknown): SessionDay => ({
  date: pickString(row, ['date']),
  hasSession: isSet(row, 'has_session'),
  attendedCount: pickNumber(asRecord(row), ['attended_count']),
  absentCount: pickNumber(asRecord(row), ['absent_count']),
  totalPlayers: pickNumber(asRecord(row), ['total_players']),
});

const toAlert = (row: unknown): Alert => ({
  message: pickString(row, ['message']),
  severity: pickString(row, ['severity'], 'info'),
  teamName: pickString(row, ['team_name', 'coach_name']),
});

/**
 * Takes a second argument, so it can't be passed bare to map as the other converters are: the
 * index would arrive as the label.
 */
const toAiPlanBucket = (value: unknown, label: string): AiPlanBucket => ({
  label: pickString(value, ['label'], label),
  playersCount: pickNumber(asRecord(value), ['players_count']),
  overallPercentage: pickPercent(value, 'overall_percentage'),
});

const toTeamPerformance = (row: unknown): TeamPerformance => ({
  id: pickId(row, ['id'], ''),
  name: pickString(row, ['name'], '—'),
  sport: pickString(row, ['sport']),
  avgScore: pickPercent(row, 'avg_score'),
  attendancePercentage: pickPercent(row, 'attendance_percentage'),
  weaknesses: listIn(row, 'weaknesses').map((weakness) => ({
    name: pickString(weakness, ['name'], '—'),
    percentage: pickPercent(weakness, 'percentage'),
  })),
});
