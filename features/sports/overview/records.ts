import { asRecord, pickArray, pickId, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { pickClock } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** Rates and scores are percentages throughout. */
export interface SportSeasonSummary {
  sportId: string;
  sportName: string;
  startDate: string;
  endDate: string;
  winRate: number;
  matches: number;
  wins: number;
  losses: number;
  teams: number;
  players: number;
  kpis: number;
}

export interface SportTrendPoint {
  matchId: string;
  date: string;
  winRate: number;
}

export interface SportPerformanceTrend {
  /** How many of the last matches it spans. */
  windowSize: number;
  points: SportTrendPoint[];
}

export interface SportUpcomingMatch extends RowId {
  title: string;
  teamId: string;
  teamName: string;
  opponent: string;
  /** The competition, or what kind of match it is. */
  kind: string;
  date: string;
  time: string;
  location: string;
}

export interface SportTopTeam extends RowId {
  name: string;
  iconUrl: string | null;
  winRate: number;
  matches: number;
  score: number;
}

export interface SportTopPerformer extends RowId {
  name: string;
  iconUrl: string | null;
  score: number;
  /** Null when the server tells of no change. */
  trend: number | null;
}

export interface SportAttentionItem extends RowId {
  name: string;
  iconUrl: string | null;
  teamName: string;
  /** A short code of the reason, such as "low_attendance". */
  signal: string;
  message: string;
}

export function toSeasonSummary(sportId: string, answer: unknown): SportSeasonSummary {
  const range = asRecord(answer)?.date_range;
  return {
    sportId: pickId(answer, ['sport_id'], sportId),
    sportName: pickString(answer, ['sport_name']),
    startDate: pickString(range, ['start_date']),
    endDate: pickString(range, ['end_date']),
    winRate: pickNumber(answer, ['win_rate']),
    matches: pickNumber(answer, ['matches']),
    wins: pickNumber(answer, ['wins']),
    losses: pickNumber(answer, ['losses']),
    teams: pickNumber(answer, ['teams_count']),
    players: pickNumber(answer, ['players_count']),
    kpis: pickNumber(answer, ['kpis_count']),
  };
}

export function toPerformanceTrend(answer: unknown): SportPerformanceTrend {
  return {
    windowSize: pickNumber(answer, ['window_size']),
    points: pickArray(answer, ['points']).map((point, position) => ({
      matchId: pickId(point, ['match_id'], String(position)),
      date: pickString(point, ['date']),
      winRate: pickNumber(point, ['win_rate']),
    })),
  };
}

export function toUpcomingMatch(row: unknown, position: number): SportUpcomingMatch {
  return {
    ...rowId(row, ['id'], position),
    title: pickString(row, ['match_title']),
    teamId: pickId(row, ['team'], ''),
    teamName: pickString(row, ['team_name']),
    opponent: pickString(row, ['opponent_name']),
    kind: pickString(row, ['competition_name', 'type']),
    date: pickString(row, ['formatted_date', 'date']),
    time: pickString(row, ['formatted_time']) || pickClock(row, ['time']),
    location: pickString(row, ['court_name', 'location']),
  };
}

export function toTopTeam(row: unknown, position: number): SportTopTeam {
  return {
    ...rowId(row, ['team_id'], position),
    name: pickString(row, ['team_name'], '—'),
    iconUrl: iconOf(row),
    winRate: pickNumber(row, ['win_rate']),
    matches: pickNumber(row, ['matches_count']),
    score: pickNumber(row, ['score']),
  };
}

export function toTopPerformer(row: unknown, position: number): SportTopPerformer {
  const score = pickNumber(row, ['score']);
  const trend = pickNumberOrNull(row, ['trend']);
  return {
    ...playerOf(row, position),
    score,
    // Some answers repeat the score where a change should stand.
    trend: trend === score ? null : trend,
  };
}

export function toAttentionItem(row: unknown, position: number): SportAttentionItem {
  return {
    ...playerOf(row, position),
    teamName: pickString(row, ['team_name']),
    signal: pickString(row, ['signal']),
    message: pickString(row, ['message']),
  };
}

const playerOf = (row: unknown, position: number) => ({
  ...rowId(row, ['player_id'], position),
  name: pickString(row, ['player_name'], '—'),
  iconUrl: iconOf(row),
});

const iconOf = (row: unknown) => pickString(row, ['icon_url']) || null;
