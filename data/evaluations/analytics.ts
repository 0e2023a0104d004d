/*
 * Reads a year's figures on coach evaluations and shapes them for charts and a ranking. The hook
 * keeps one cached answer per year and calls getAnalytics, which opens the answer once and maps
 * its three lists. Rows that lack a month or a rank are numbered by their place in the list.
 */
import { apiClient } from '@/core/server/api';
import {
  asRecord,
  pickArray,
  pickId,
  pickNumber,
  pickNumberOrNull,
  pickString,
  unwrap,
} from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';

import { reference } from './readers';

export interface AnalyticsMonthPoint {
  /** 1 to 12. */
  month: number;
  label: string;
  /**
   * Null when there is no figure, so that a gap is not mistaken for a zero.
   */
  value: number | null;
}

export interface CoachTopPerformer {
  rank: number;
  coachId: string;
  name: string;
  avatarUrl: string | null;
  sport: NamedOption | null;
  averageScore: number | null;
}

/** How the coaches were evaluated in a year. */
export interface EvaluationAnalytics {
  /**
   * The year named in the answer, or the one asked for if the answer names none.
   */
  year: number;
  scoreTrend: AnalyticsMonthPoint[];
  evaluationsPerMonth: AnalyticsMonthPoint[];
  topPerformers: CoachTopPerformer[];
}

export const ANALYTICS_KEY = ['coach-eval-analytics'];

export function useEvaluationAnalytics(year: number) {
  return useSessionQuery({ queryKey: [...ANALYTICS_KEY, year], queryFn: () => getAnalytics(year) });
}

export async function getAnalytics(year: number): Promise<EvaluationAnalytics> {
  const address = `/stakeholders_dashboard/coach-evaluations/analytics/${queryString({ year })}`;
  const answer = asRecord(unwrap(await apiClient(address)));
  // Looks up the list by its key first, so pickArray needs no keys; the optional access covers an
  // answer that is no record.
  const listed = (key: string) => pickArray(answer?.[key], []);
  return {
    year: pickNumber(answer, ['year'], year),
    scoreTrend: listed('score_trend_over_time').map(toMonthPoint('average_score')),
    evaluationsPerMonth: listed('evaluations_per_month').map(toMonthPoint('count')),
    topPerformers: listed('top_performers').map(toTopPerformer),
  };
}

/**
 * Takes the name of the value field and returns the mapper, since both series share their shape
 * but not that field. A third row without a month becomes month 3, which relies on the rows
 * starting in January.
 */
const toMonthPoint =
  (value: string) =>
  (row: unknown, position: number): AnalyticsMonthPoint => ({
    month: pickNumber(asRecord(row), ['month'], position + 1),
    label: pickString(row, ['month_label']),
    value: pickNumberOrNull(row, [value]),
  });

/**
 * Without a coach_id the position stands in as the id, so such an id does not identify a coach.
 */
function toTopPerformer(row: unknown, position: number): CoachTopPerformer {
  return {
    rank: pickNumber(asRecord(row), ['rank'], position + 1),
    coachId: pickId(row, ['coach_id'], String(position)),
    name: pickString(row, ['coach_name']),
    avatarUrl: pickString(row, ['avatar_url']) || null,
    sport: reference(asRecord(row)?.sport),
    averageScore: pickNumberOrNull(row, ['average_score']),
  };
}
