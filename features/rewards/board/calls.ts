import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickString } from '@/core/server/readers';
import { plainNumber } from '@/core/words/digits';
import { exportList } from '@/data/shared/exportList';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { translator } from '@/i18n/translator';

import { toPlayerLeaderboardDetail, toTeamLeaderboardDetail, toTopStatistics } from './details';
import type { PlayerLeaderboardDetail, TeamLeaderboardDetail, TopStatistics } from './details';
import { toBoardRow } from './records';
import type { LeaderboardKind, LeaderboardRow } from './records';

export const NOT_NARROWED = {
  sports: [] as string[],
  teams: [] as string[],
  achievement_category: '',
  min_points: '',
  max_points: '',
  from_date: '',
  to_date: '',
};
/** What a board can be filtered by, under the server's names and in its order; empty for all. */
export const NO_FILTERS = { search: '', ...NOT_NARROWED };
export type LeaderboardFilters = typeof NO_FILTERS;

const PAGE_SIZE = 20;
const boardOf = (kind: LeaderboardKind) => `/leaderboard/${kind}-leaderboard/`;
const asked = (filters: LeaderboardFilters) => ({
  ...filters,
  search: filters.search.trim(),
  min_points: plainNumber(filters.min_points, 'whole'),
  max_points: plainNumber(filters.max_points, 'whole'),
  get_top_three: false,
});

export async function getLeaderboard(
  kind: LeaderboardKind,
  page: number,
  filters: LeaderboardFilters,
  signal?: AbortSignal,
): Promise<PageResult<LeaderboardRow>> {
  const query = queryString({ ...asked(filters), page, size: PAGE_SIZE });
  return readPage(await apiClient(boardOf(kind) + query, { signal }), page, {
    keys: [kind, 'leaderboard', 'players', 'coaches', 'sports', 'teams', 'results', 'data', 'items'],
    toRow: (row, place) => toBoardRow(kind, row, (page - 1) * PAGE_SIZE + place),
    lastPage: 80,
  });
}

export const exportLeaderboard = (kind: LeaderboardKind, filters: LeaderboardFilters): Promise<void> =>
  exportList(boardOf(kind), asked(filters), translator.t(`rewards.fileOf.${kind}`));

export async function getPlayerLeaderboardDetail(id: string): Promise<PlayerLeaderboardDetail> {
  const query = queryString({ player_id: id });
  return toPlayerLeaderboardDetail(await apiClient(path`/leaderboard/players-leaderboard/${id}/` + query));
}

export async function getTeamLeaderboardDetail(id: string): Promise<TeamLeaderboardDetail> {
  const query = queryString({ team_id: id });
  return toTeamLeaderboardDetail(await apiClient(path`/leaderboard/teams-leaderboard/${id}/` + query));
}

export async function getTopStatistics(): Promise<TopStatistics> {
  return toTopStatistics(await apiClient('/leaderboard/top-statistics/'));
}

export async function getAchievementCategories(): Promise<NamedOption[]> {
  const rows = extractList(await apiClient('/user-generals/achievements-categories/'), [
    'categories',
    'results',
    'data',
    'items',
  ]);
  return toOptions(rows, ['id', 'pk'], (row) => pickString(row, ['name', 'title', 'label']));
}
