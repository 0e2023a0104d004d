import { apiClient } from '@/core/api';
import { path } from '@/core/path';
import { extractList, pickNamed, pickNumber, pickString } from '@/core/readers';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { useDeletion } from '@/data/shared/recordWrites';
import { idSent, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import type { Translate } from '@/i18n/translator';

import { REWARDS_KEY } from '../board/hooks';
import { medalWord, scopeWord } from '../words';

/** How many points there are for a medal, or for having taken part. */
export interface PointsRule extends RowId {
  /** The name of an option. */
  option: string;
  category: string;
  /** Empty for taking part. */
  medal: string;
  points: number;
}

export const toPointsRule = (row: unknown, position: number): PointsRule => ({
  ...rowId(row, ['id', 'pk'], position),
  option: pickString(row, ['option_type', 'option', 'type', 'points_type']),
  category:
    pickNamed(row, ['championship_category', 'category', 'achievement_category']) ||
    pickString(row, ['category_name', 'name', 'title']),
  medal: pickNamed(row, ['medal', 'rank', 'level', 'tier', 'medal_type']),
  points: pickNumber(row, ['points', 'value', 'score']),
});

export const isAchievement = (option: string): boolean => /achiev/i.test(option);
const isParticipation = (option: string) => /particip/i.test(option);

const CATEGORIES = ['Local', 'National', 'International'];
export const MEDAL_NAMES = ['Gold', 'Silver', 'Bronze'];

/** The rules for medals and those for taking part, each from near to far and from gold to bronze. */
export function inGroups(rules: readonly PointsRule[]) {
  const place = (known: string[], name: string) =>
    known.includes(name) ? known.indexOf(name) : known.length;
  const sorted = [...rules].sort(
    (a, b) =>
      place(CATEGORIES, a.category) - place(CATEGORIES, b.category) ||
      place(MEDAL_NAMES, a.medal) - place(MEDAL_NAMES, b.medal),
  );
  const forMedals = ({ option, medal }: PointsRule) =>
    isAchievement(option) || (!isParticipation(option) && medal !== '');
  return {
    achievement: sorted.filter(forMedals),
    participation: sorted.filter((rule) => !forMedals(rule)),
  };
}

export const ruleLabel = ({ category, medal }: PointsRule, t: Translate): string =>
  [category && scopeWord(category, t), medal && `(${medalWord(medal, t)})`].filter(Boolean).join(' ') || '—';

const RULES = '/leaderboard/configurations/';
const RULES_KEY = ['points-rules'];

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
    : apiClient(RULES, { method: 'POST', body: JSON.stringify(rule) }));
}

async function deletePointsRule(id: string): Promise<void> {
  await apiClient(path`/leaderboard/configurations/${id}/`, { method: 'DELETE' });
}

export const usePointsRules = () => useSessionQuery({ queryKey: RULES_KEY, queryFn: getPointsRules });

export const usePointsOptions = () =>
  useSessionQuery({ queryKey: ['points-options'], queryFn: getPointsOptions });

/** Another rule makes other boards. */
export const useSavePointsRule = () => useWrite(savePointsRule, () => [RULES_KEY, REWARDS_KEY]);
export const useDeletePointsRule = () => useDeletion(deletePointsRule, [RULES_KEY], () => [REWARDS_KEY]);
