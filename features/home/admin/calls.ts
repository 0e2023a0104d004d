import { apiClient } from '@/core/api';
import { monthOf } from '@/core/dates/months';
import { unwrap } from '@/core/readers';
import { queryString } from '@/data/shared/queryString';

import { averageOf, lastMonths, monthFigure, monthLabel, toFigure, toTopPerformers } from './records';
import type { MetricFilter, PerformanceSeries, TopPerformer } from './records';

async function ask(figure: string, { year, country, is_active }: MetricFilter): Promise<unknown> {
  const query = queryString({ year, country, is_active });
  return unwrap(await apiClient(`/stakeholders_dashboard/${figure}/${query}`));
}

export const fetchPlayersCount = async (filter: MetricFilter) => ({
  count: toFigure(await ask('players-count', filter), ['players_count', 'count', 'total']),
});

export const fetchTeamsCount = async (filter: MetricFilter) => ({
  total: toFigure(await ask('teams-count', filter), ['total_teams', 'count', 'total']),
});

export const fetchSportsCount = async (filter: MetricFilter) => ({
  count: toFigure(await ask('sports-count', filter), ['total_sports', 'count', 'total']),
});

/** The server answers by calendar years, so in the first half of one the year before is asked as well. */
export async function fetchAveragePerformance(filter: MetricFilter): Promise<PerformanceSeries> {
  const months = lastMonths({ ...monthOf(), year: filter.year });
  const years = [...new Set(months.map(({ year }) => year))];
  const answers = await Promise.all(
    years.map((year) => ask('players-average-performance', { ...filter, year })),
  );
  const labels = months.map(monthLabel);
  const series = months.map(({ year }, index) =>
    monthFigure(answers[years.indexOf(year)], labels[index] ?? ''),
  );
  return { average: averageOf(series), series, labels };
}

export const fetchLeaderboard = async (filter: MetricFilter): Promise<TopPerformer[]> =>
  toTopPerformers(await ask('leaderboard-top-performers', filter));
