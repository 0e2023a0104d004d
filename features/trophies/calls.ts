import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { readPage } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import type { QueryParams } from '@/data/shared/queryString';

import { hasDates } from './filters/values';
import type { TrophyFilterValues } from './filters/values';
import { toTrophyMap } from './map/records';
import { toAthleteTrophyDetail, toTopAthlete, toTrophyReport } from './report/records';

const sportsOf = ({ sports }: TrophyFilterValues) => sports.map(Number).filter(Number.isFinite);

const mapParams = (filters: TrophyFilterValues) => ({
  search: filters.search.trim(),
  sports: sportsOf(filters),
  from_date: filters.fromDate,
  to_date: filters.toDate,
  rank: filters.medals,
  holder: filters.holder,
});

const reportParams = (filters: TrophyFilterValues) => ({
  search: filters.search.trim(),
  time_period: hasDates(filters) ? '' : filters.timePeriod,
  from_date: filters.fromDate,
  to_date: filters.toDate,
  countries: filters.countries,
  nationalities: filters.nationalities,
  sports: sportsOf(filters),
  medals: filters.medals,
  gender: filters.gender,
  holder: filters.holder,
});

const ask = (address: string, params: QueryParams, signal: AbortSignal) =>
  apiClient(`/stakeholders_dashboard/${address}/${queryString(params, 'quoted')}`, { signal });

export const getTrophyMap = async (filters: TrophyFilterValues, signal: AbortSignal) =>
  toTrophyMap(await ask('player-trophy-trail', mapParams(filters), signal));

export const getTrophyReport = async (filters: TrophyFilterValues, signal: AbortSignal) =>
  toTrophyReport(await ask('trophy-trail-report', reportParams(filters), signal));

export async function getTopAthletes(filters: TrophyFilterValues, page: number, signal: AbortSignal) {
  const answer = await ask('top-athletes', { ...reportParams(filters), page }, signal);
  return readPage(answer, page, { keys: [], toRow: toTopAthlete, totals: ['count'] });
}

export const getAthleteTrophyDetail = async (id: string, filters: TrophyFilterValues, signal: AbortSignal) =>
  toAthleteTrophyDetail(await ask(path`top-athletes/${id}`, reportParams(filters), signal));
