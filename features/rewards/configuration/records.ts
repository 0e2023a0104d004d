import { pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { MEDAL_TYPES } from '@/core/words/medals';
import { firstGiven, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import type { Translate } from '@/i18n/translator';

import { medalWord, scopeWord } from '../words';

/** How many points there are for a medal, or for having taken part. */
export interface PointsConfiguration extends RowId {
  /** The name of an option. */
  optionType: string;
  category: string;
  /** Empty where the club only names it. */
  categoryId: string;
  /** Empty for taking part. */
  medal: string;
  points: number;
  /** As the club has them. */
  storedPoints: unknown;
}

const CATEGORY: Keys = ['championship_category', 'category', 'achievement_category'];
const POINTS: Keys = ['points', 'value', 'score'];

export const toPointsConfiguration = (row: unknown, position: number): PointsConfiguration => ({
  ...rowId(row, ['id', 'pk'], position),
  optionType: pickString(row, ['option_type', 'option', 'type', 'points_type']),
  category: pickNamed(row, CATEGORY) || pickString(row, ['category_name', 'name', 'title']),
  categoryId: pickId(firstGiven(row, CATEGORY), ['id'], ''),
  medal: pickNamed(row, ['medal', 'rank', 'level', 'tier', 'medal_type']),
  points: pickNumber(row, POINTS),
  storedPoints: firstGiven(row, POINTS),
});

export const isAchievement = (option: string): boolean => /achiev/i.test(option);
const isParticipation = (option: string) => /particip/i.test(option);

const CATEGORIES = ['Local', 'National', 'International'];
export const MEDAL_NAMES = [...MEDAL_TYPES];

/** The rules for medals and those for taking part, each from near to far and from gold to bronze. */
export function inGroups(rules: readonly PointsConfiguration[]) {
  const place = (known: string[], name: string) =>
    known.includes(name) ? known.indexOf(name) : known.length;
  const sorted = [...rules].sort(
    (a, b) =>
      place(CATEGORIES, a.category) - place(CATEGORIES, b.category) ||
      place(MEDAL_NAMES, a.medal) - place(MEDAL_NAMES, b.medal),
  );
  const forMedals = ({ optionType, medal }: PointsConfiguration) =>
    isAchievement(optionType) || (!isParticipation(optionType) && medal !== '');
  return {
    achievement: sorted.filter(forMedals),
    participation: sorted.filter((rule) => !forMedals(rule)),
  };
}

export const configurationLabel = ({ category, medal }: PointsConfiguration, t: Translate): string =>
  [category && scopeWord(category, t), medal && `(${medalWord(medal, t)})`].filter(Boolean).join(' ') || '—';
