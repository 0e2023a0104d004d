import { MEDAL_KEYS } from '@/core/words/medals';
import { listed } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { colors } from '@/theme';

import { SCOPES } from './records';
import type { LeaderboardKind, LeaderboardMedals, LeaderboardRow } from './records';

/** What a board's figures tell. The server's order stays as it is. */
export type Metric = 'points' | 'medals';

export interface Column {
  key: string;
  label: string;
  width: number;
  /** A colour that stands for what is counted. */
  dot?: string;
  /** Words begin at the edge and may take two lines; figures stand in the middle. */
  words?: boolean;
  text: (row: LeaderboardRow) => string;
}

export const cellOf = ({ width, words }: Column) =>
  ({ width, justifyContent: words ? 'flex-start' : 'center' }) as const;

export interface ColumnGroup {
  key: string;
  label?: string;
  columns: Column[];
}

/** What tells more of a row, then its figures. */
export function columnsOf(kind: LeaderboardKind, metric: Metric, t: Translate): ColumnGroup[] {
  const figure = (
    key: string,
    label: string,
    width: number,
    of: (row: LeaderboardRow) => number,
  ): Column => ({
    key,
    label,
    width,
    text: (row) => String(of(row)),
  });
  const words = (key: string, label: string, width: number, text: Column['text']): Column => ({
    key,
    label,
    width,
    words: true,
    text: (row) => text(row) || '—',
  });
  const medals = (of: (row: LeaderboardRow) => LeaderboardMedals) =>
    MEDAL_KEYS.map((medal) => ({
      ...figure(medal, t(`rewards.medals.${medal}`), 68, (row) => of(row)[medal]),
      dot: colors[medal],
    }));

  const points = figure('points', t('rewards.column.points'), 72, (row) => row.points);
  const allMedals = [
    figure('medals', t('rewards.column.medals'), 80, (row) => row.medals.total),
    ...medals((row) => row.medals),
  ];
  const teams = words('teams', t('rewards.column.teams'), 150, (row) => listed(row.teams));
  const sport = words('sport', t('rewards.column.sport'), 104, (row) => row.sport);

  if (kind === 'players') {
    const sports = words(
      'sports',
      t('rewards.column.sports'),
      130,
      (row) => listed(row.sportsList) || row.sport,
    );
    return [
      { key: 'about', columns: [teams, sports] },
      { key: 'all', columns: [points] },
    ];
  }
  if (kind === 'teams') {
    return [
      { key: 'about', columns: [sport] },
      { key: 'all', columns: [points, ...allMedals] },
    ];
  }

  const scopes = SCOPES.map((scope) => ({
    key: scope,
    label: t(`rewards.scopes.${scope}`),
    columns:
      metric === 'medals'
        ? medals((row) => row.categoryBreakdown[scope].medals)
        : (['achievementPoints', 'participationPoints', 'totalPoints'] as const).map((name) =>
            figure(name, t(`rewards.column.${name}`), 76, (row) => row.categoryBreakdown[scope][name]),
          ),
  }));
  const about =
    kind === 'sports'
      ? [figure('coaches', t('rewards.column.coaches'), 76, (row) => row.coachesCount)]
      : [sport, teams];
  return [
    { key: 'about', columns: about },
    { key: 'all', columns: metric === 'medals' ? allMedals : [points] },
    ...scopes,
  ];
}
