import { localDay } from '@/core/dates/dateValues';
import { monthOf } from '@/core/dates/months';
import { apiClient } from '@/core/server/api';
import { unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';

import { averageOf, lastMonths, monthFigure, monthLabel, toFigure, toTopPerformers } from './records';
import type { PerformanceSeries, TopPerformer } from './records';

/** A figure of the club is one of a year. */
export interface OfYear {
  year: number;
}

const ask = async (figure: string, { year }: OfYear): Promise<unknown> =>
  unwrap(await apiClient(`/stakeholders_dashboard/${figure}/${queryString({ year })}`));

export const fetchPlayersCount = async (when: OfYear) => ({
  count: toFigure(await ask('players-count', when), ['players_count', 'count', 'total']),
});

export const fetchTeamsCount = async (when: OfYear) => ({
  total: toFigure(await ask('teams-count', when), ['total_teams', 'count', 'total']),
});

export const fetchSportsCount = async (when: OfYear) => ({
  count: toFigure(await ask('sports-count', when), ['total_sports', 'count', 'total']),
});

/** The server answers by calendar years, so in the first half of one the year before is asked as well. */
export async function fetchAveragePerformance(): Promise<PerformanceSeries> {
  const months = lastMonths(monthOf(localDay(new Date())));
  const years = [...new Set(months.map(({ year }) => year))];
  const answers = await Promise.all(years.map((year) => ask('players-average-performance', { year })));
  const labels = months.map(monthLabel);
  const series = months.map(({ year }, index) =>
    monthFigure(answers[years.indexOf(year)], labels[index] ?? ''),
  );
  return { average: averageOf(series), series, labels };
}

export const fetchLeaderboard = async (when: OfYear): Promise<TopPerformer[]> =>
  toTopPerformers(await ask('leaderboard-top-performers', when));
