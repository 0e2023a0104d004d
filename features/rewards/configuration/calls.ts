import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickString } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { idSent } from '@/data/shared/rows';

import { toPointsConfiguration } from './records';
import type { PointsConfiguration } from './records';

const CONFIGURATIONS = '/leaderboard/configurations/';

export async function getConfigurations(): Promise<PointsConfiguration[]> {
  const keys = ['configurations', 'configs', 'results', 'data', 'items'];
  return extractList(await apiClient(CONFIGURATIONS), keys).map(toPointsConfiguration);
}

export async function getConfigurationOptions(): Promise<NamedOption[]> {
  const answer = await apiClient('/leaderboard/configuration-options/');
  return toOptions(extractList(answer, ['options', 'results', 'data', 'items']), ['id', 'pk'], (row) =>
    pickString(row, ['name', 'title', 'label']),
  );
}

export interface ConfigurationEntries {
  optionId: string;
  categoryId: string;
  /** Empty unless it is for one. */
  medal: string;
  points: string;
  /** Go back where none are entered. */
  storedPoints?: unknown;
}

const buildConfigurationBody = (entries: ConfigurationEntries) => ({
  option: idSent(entries.optionId),
  medal: entries.medal || undefined,
  category: idSent(entries.categoryId),
  points: entries.points ? Number(entries.points) : entries.storedPoints,
});

export async function createConfiguration(entries: ConfigurationEntries): Promise<void> {
  const body = JSON.stringify(buildConfigurationBody(entries));
  await apiClient(CONFIGURATIONS, { method: 'POST', addsRecord: true, body });
}

export async function updateConfiguration(id: string, entries: ConfigurationEntries): Promise<void> {
  const body = JSON.stringify({ id: idSent(id), ...buildConfigurationBody(entries) });
  await apiClient(path`/leaderboard/configurations/${id}/`, { method: 'PUT', body });
}

export async function deleteConfiguration(id: string): Promise<void> {
  await apiClient(path`/leaderboard/configurations/${id}/`, { method: 'DELETE' });
}
