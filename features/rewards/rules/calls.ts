import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, pickString } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { idSent } from '@/data/shared/rows';

import { toPointsRule } from './records';
import type { PointsRule } from './records';

const RULES = '/leaderboard/configurations/';

export async function getPointsRules(): Promise<PointsRule[]> {
  const keys = ['configurations', 'configs', 'results', 'data', 'items'];
  return extractList(await apiClient(RULES), keys).map(toPointsRule);
}

export async function getPointsOptions(): Promise<NamedOption[]> {
  const answer = await apiClient('/leaderboard/configuration-options/');
  return toOptions(extractList(answer, ['options', 'results', 'data', 'items']), ['id', 'pk'], (row) =>
    pickString(row, ['name', 'title', 'label']),
  );
}

export interface RuleEntries {
  /** Empty for a new rule. */
  id: string;
  optionId: string;
  categoryId: string;
  /** Empty unless it is for one. */
  medal: string;
  points: string;
}

export async function savePointsRule({ id, ...entries }: RuleEntries): Promise<void> {
  const rule = {
    option: idSent(entries.optionId),
    medal: entries.medal || undefined,
    category: idSent(entries.categoryId),
    points: Number(entries.points),
  };
  await (id
    ? apiClient(path`/leaderboard/configurations/${id}/`, {
        method: 'PUT',
        body: JSON.stringify({ id: idSent(id), ...rule }),
      })
    : apiClient(RULES, { method: 'POST', addsRecord: true, body: JSON.stringify(rule) }));
}

export async function deletePointsRule(id: string): Promise<void> {
  await apiClient(path`/leaderboard/configurations/${id}/`, { method: 'DELETE' });
}
