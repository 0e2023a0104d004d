import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import { firstGiven } from '@/data/shared/rows';

/** What the club's attendance figures are about. */
export interface AttendanceFilter {
  year: number;
  /** 1 to 12; the whole year without it. */
  month?: number;
  sportId?: string;
}

export interface AttendanceHighlight {
  name: string;
  /** Percent, like all rates here. */
  rate: number;
}

export interface AttendanceQuickInsights {
  overallRate: number;
  /** The server's verdict, such as "Good". */
  overallLabel: string;
  bestSport: AttendanceHighlight | null;
  bestTeam: AttendanceHighlight | null;
}

export interface SportAttendance {
  sport: string;
  players: number;
  sessions: number;
  presentPct: number;
  absentPct: number;
}

export interface TeamAttendanceRank {
  rank: number;
  team: string;
  sport: string;
  sessions: number;
  rate: number;
}

export interface AttendanceInsights {
  bySport: SportAttendance[];
  teamRankings: TeamAttendanceRank[];
}

export function toQuickInsights(answer: unknown): AttendanceQuickInsights {
  return {
    overallRate: pickNumber(asRecord(answer), [
      'overall_rate',
      'overall_attendance_rate',
      'overall_percentage',
      'rate',
    ]),
    overallLabel: pickString(answer, [
      'rate_status',
      'overall_label',
      'rating',
      'rate_label',
      'label',
      'status',
    ]),
    bestSport: toHighlight(firstGiven(answer, ['best_sport', 'top_sport'])),
    bestTeam: toHighlight(firstGiven(answer, ['best_team', 'top_team'])),
  };
}

function toHighlight(value: unknown): AttendanceHighlight | null {
  const name = pickString(value, ['name', 'sport_name', 'team_name', 'title']);
  return name ? { name, rate: pickNumber(value, ['rate', 'percentage', 'attendance_rate', 'pct']) } : null;
}

const SESSION_COUNTS = ['total_sessions', 'sessions_count', 'sessions'];

export function toInsights(answer: unknown): AttendanceInsights {
  const sports = [
    'sport_performance',
    'player_attendance_by_sport',
    'attendance_by_sport',
    'by_sport',
    'sports',
  ];
  return {
    bySport: pickArray(answer, sports).map(toSportAttendance),
    teamRankings: pickArray(answer, ['team_rankings', 'rankings', 'teams']).map(toTeamRank),
  };
}

function toSportAttendance(row: unknown): SportAttendance {
  const presentPct = pickNumber(row, ['attendance_percentage', 'present_percentage', 'present_pct']);
  return {
    sport: pickString(row, ['sport_name', 'sport', 'name'], '—'),
    players: pickNumber(row, ['players_count', 'players', 'total_players']),
    sessions: pickNumber(row, SESSION_COUNTS),
    presentPct,
    absentPct: pickNumber(row, ['absent_percentage', 'absent_pct'], restOf(presentPct)),
  };
}

/** Without the digits that a subtraction of fractions brings along. */
const restOf = (percent: number) => Math.max(0, Number((100 - percent).toFixed(2)));

function toTeamRank(row: unknown, position: number): TeamAttendanceRank {
  return {
    rank: pickNumber(row, ['rank'], position + 1),
    team: pickString(row, ['team_name', 'team', 'name'], '—'),
    sport: pickString(row, ['sport_name', 'sport']),
    sessions: pickNumber(row, SESSION_COUNTS),
    rate: pickNumber(row, ['attendance_percentage', 'attendance_rate', 'rate', 'percentage', 'pct']),
  };
}
