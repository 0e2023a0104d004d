import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import { MEDAL_TYPES } from '@/core/words/medals';
import type { MedalCounts, MedalType } from '@/core/words/medals';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

const toCounts = (row: unknown): MedalCounts => ({
  Gold: pickNumber(row, ['gold_medals']),
  Silver: pickNumber(row, ['silver_medals']),
  Bronze: pickNumber(row, ['bronze_medals']),
});

const toTotal = (row: unknown) => pickNumber(row, ['total_medals', 'total']);

export type TrophyReport = ReturnType<typeof toTrophyReport>;

export function toTrophyReport(answer: unknown) {
  const stats = asRecord(asRecord(answer)?.dashboard_stats) ?? asRecord(answer);
  const overTime = asRecord(stats?.medals_over_time);
  return {
    totalMedals: pickNumber(stats, ['total_medals']),
    counts: toCounts(stats),
    countriesReached: pickNumber(stats, ['countries_reached']),
    sportsCovered: pickNumber(stats, ['sports_covered']),
    teamsWithMedals: pickNumber(stats, ['teams_with_medals']),
    athletesWithMedals: pickNumber(stats, ['athletes_with_medals']),
    starredAthletesWithMedals: pickNumber(stats, ['starred_athletes_with_medals']),
    overTime: {
      months: pickArray(overTime?.monthly_data, []).map(toMedalMonth),
      peakMonth: pickString(overTime?.summary, ['peak_month']),
      total: pickNumber(asRecord(overTime?.summary), ['total_medals']),
    },
    bySport: pickArray(stats?.medals_by_sport, []).map(toSportMedals),
  };
}

export type MedalMonth = ReturnType<typeof toMedalMonth>;

const toMedalMonth = (row: unknown) => ({
  month: pickString(row, ['month', 'period', 'label']),
  total: toTotal(row),
  counts: toCounts(row),
});

export type SportMedals = ReturnType<typeof toSportMedals>;

const toSportMedals = (row: unknown) => ({
  name: pickString(row, ['sport_name', 'name'], '—'),
  total: toTotal(row),
  counts: toCounts(row),
  percentage: pickNumber(row, ['percentage']),
  countriesCount: pickNumber(row, ['countries_count']),
  athletesCount: pickNumber(row, ['athletes_count']),
});

/** What somebody has won in all. */
export interface MedalSummary {
  total: number;
  counts: MedalCounts;
  sportsCount: number;
  countriesCount: number;
}

const toSummary = (row: unknown): MedalSummary => ({
  total: toTotal(row),
  counts: toCounts(row),
  sportsCount: pickNumber(row, ['sports_count']),
  countriesCount: pickNumber(row, ['countries_count']),
});

export interface TopAthlete extends RowId {
  rank: number;
  name: string;
  iconUrl: string | null;
  code: string;
  primarySport: string;
  summary: MedalSummary;
  /** In the server's words. */
  lastMedalDate: string;
}

export const toTopAthlete = (row: unknown, position: number): TopAthlete => ({
  ...rowId(row, ['player_id', 'id'], position),
  rank: pickNumber(row, ['rank'], position + 1),
  name: pickString(row, ['player_name', 'name']),
  iconUrl: pickString(row, ['icon_url', 'image', 'avatar']) || null,
  code: pickString(row, ['ID', 'code']),
  primarySport: pickString(row, ['primary_sport', 'sport']),
  summary: toSummary(row),
  lastMedalDate: pickString(row, ['last_medal_date']),
});

export type TrophyAchievement = ReturnType<typeof toAchievement>;

export function toAthleteTrophyDetail(answer: unknown) {
  const athlete = asRecord(asRecord(answer)?.athlete) ?? asRecord(answer);
  return {
    name: pickString(athlete, ['player_name', 'name']),
    code: pickString(athlete, ['ID', 'code']),
    summary: toSummary(asRecord(athlete?.summary)),
    timeline: pickArray(athlete?.timeline, []).map(toAchievement),
  };
}

const toAchievement = (row: unknown) => ({
  event: pickString(row, ['event', 'type', 'name']),
  sport: pickString(row, ['sport']),
  location: pickString(row, ['location', 'country']),
  medal: medalNamed(pickString(row, ['medal_type', 'medal', 'rank'])),
  date: pickString(row, ['date']),
  category: pickString(row, ['category']),
});

function medalNamed(word: string): MedalType | null {
  const name = word.trim().toLowerCase();
  return MEDAL_TYPES.find((medal) => medal.toLowerCase() === name) ?? null;
}
