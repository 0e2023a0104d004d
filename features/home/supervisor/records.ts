import { asRecord, pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { textOrNull } from '@/data/shared/readers';

import { pickPercent, toLandingDay } from '../landing/records';
import type { LandingDay } from '../landing/records';

export interface SessionDay extends LandingDay {
  attended: number;
  missed: number;
}

interface TeamRow {
  teamId: string;
  teamName: string;
}

export interface Alert {
  coachId: string | null;
  /** Empty where the alert is about the whole team. */
  coachName: string;
  coachAvatarUrl: string | null;
  teamId: string | null;
  teamName: string;
  message: string;
  severity: string;
}

export interface SessionCompletion extends TeamRow {
  attended: number;
  total: number;
  attendedPercentage: number | null;
}

export interface InjuryOverview extends TeamRow {
  playersCount: number;
  ongoingInjuries: number;
}

export interface TeamPerformance extends TeamRow {
  coachName: string | null;
  coachAvatarUrl: string | null;
  avgScore: number | null;
  weaknesses: string;
  weaknessLevel: string;
}

export interface AiPlanByTeam extends TeamRow {
  developmentPercentage: number | null;
  nutritionPercentage: number | null;
}

export interface TeamOption {
  id: string;
  name: string;
}

export const COMPARISONS = [
  'attendance',
  'performance',
  'achievements',
  'nutrition',
  'aiDevelopment',
] as const;

/** A supervisor's month, of all teams or of one. Percentages are null where the month has none. */
export interface SupervisorLanding {
  periodLabel: string;
  /** The team that the answer is narrowed to. */
  teamId: string | null;
  profile: { clubName: string; sportName: string };
  summary: { totalCoaches: number; avgPerformance: number | null; sessionRate: number | null };
  sessions: {
    total: number;
    attended: number;
    missed: number;
    calendar: SessionDay[];
  };
  priorityAlerts: Alert[];
  comparison: Record<(typeof COMPARISONS)[number], number | null>;
  sessionCompletionRate: SessionCompletion[];
  injuryOverview: InjuryOverview[];
  teamPerformance: TeamPerformance[];
  aiPlans: AiPlanByTeam[];
  achievementsCount: number;
  teams: TeamOption[];
}

export function toSupervisorLanding(answer: unknown): SupervisorLanding {
  const root = asRecord(answer);
  const part = (key: string) => asRecord(root?.[key]);
  const [profile, summary, sessions] = [part('profile'), part('summary'), part('sessions')];
  const comparison = part('comparison');
  return {
    periodLabel: pickString(root?.filter, ['label']),
    teamId: pickId(root?.filter, ['team_id']),
    profile: {
      clubName: pickString(profile, ['club_name']),
      sportName: pickString(profile, ['sport_name']),
    },
    summary: {
      totalCoaches: pickNumber(summary, ['total_coaches']),
      avgPerformance: pickPercent(summary, 'avg_performance'),
      sessionRate: pickPercent(summary, 'session_rate'),
    },
    sessions: {
      total: pickNumber(sessions, ['total']),
      attended: pickNumber(sessions, ['attended']),
      missed: pickNumber(sessions, ['missed']),
      calendar: pickArray(sessions, ['calendar']).map(toSessionDay),
    },
    priorityAlerts: pickArray(root, ['priority_alerts']).map(toAlert),
    comparison: {
      attendance: pickPercent(comparison, 'attendance'),
      performance: pickPercent(comparison, 'performance'),
      achievements: pickPercent(comparison, 'achievements'),
      nutrition: pickPercent(comparison, 'nutrition'),
      aiDevelopment: pickPercent(comparison, 'ai_development'),
    },
    sessionCompletionRate: pickArray(root, ['session_completion_rate']).map(toSessionCompletion),
    injuryOverview: pickArray(root, ['injury_overview']).map(toInjuryOverview),
    teamPerformance: pickArray(root, ['team_performance']).map(toTeamPerformance),
    aiPlans: pickArray(root, ['ai_plans']).map(toAiPlanByTeam),
    achievementsCount: pickArray(root, ['achievements']).length,
    teams: pickArray(root, ['teams']).map(toTeamOption),
  };
}

const count = (row: unknown, key: string) => pickNumber(asRecord(row), [key]);

const toTeamRow = (row: unknown): TeamRow => ({
  teamId: pickId(row, ['team_id'], ''),
  teamName: pickString(row, ['team_name'], '—'),
});

const toSessionDay = (row: unknown): SessionDay => ({
  ...toLandingDay(row),
  attended: count(row, 'sessions_attended'),
  missed: count(row, 'sessions_missed'),
});

const toAlert = (row: unknown): Alert => ({
  coachId: pickId(row, ['coach_id']),
  coachName: pickString(row, ['coach_name']),
  coachAvatarUrl: textOrNull(row, 'coach_avatar_url'),
  teamId: pickId(row, ['team_id']),
  teamName: pickString(row, ['team_name']),
  message: pickString(row, ['message']),
  severity: pickString(row, ['severity'], 'info'),
});

const toSessionCompletion = (row: unknown): SessionCompletion => ({
  ...toTeamRow(row),
  attended: count(row, 'attended'),
  total: count(row, 'total'),
  attendedPercentage: pickPercent(row, 'attended_percentage'),
});

const toInjuryOverview = (row: unknown): InjuryOverview => ({
  ...toTeamRow(row),
  playersCount: count(row, 'players_count'),
  ongoingInjuries: count(row, 'ongoing_injuries'),
});

const toTeamPerformance = (row: unknown): TeamPerformance => ({
  ...toTeamRow(row),
  coachName: textOrNull(row, 'coach_name'),
  coachAvatarUrl: textOrNull(row, 'coach_avatar_url'),
  avgScore: pickPercent(row, 'avg_score'),
  weaknesses: pickString(row, ['weaknesses']),
  weaknessLevel: pickString(row, ['weakness_level'], 'none'),
});

const toAiPlanByTeam = (row: unknown): AiPlanByTeam => ({
  ...toTeamRow(row),
  developmentPercentage: pickPercent(row, 'development_percentage'),
  nutritionPercentage: pickPercent(row, 'nutrition_percentage'),
});

const toTeamOption = (row: unknown): TeamOption => ({
  id: pickId(row, ['id'], ''),
  name: pickString(row, ['name'], '—'),
});
