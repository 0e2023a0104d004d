import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles, Eyebrow, ModuleHero } from '@/shell/uiKit';

import { Note } from '../Note';
import type { ExamStatistics } from '../records';
import { DEFAULT_CRITICAL_THRESHOLD } from '../status';

interface Props {
  statistics: ExamStatistics | undefined;
  loading: boolean;
  /** Stands between the figures at a glance and all of them. */
  children: ReactNode;
}

const AT_A_GLANCE = [
  ['players', 'totalPlayers'],
  ['complete', 'totalCompleteFiles'],
  ['critical', 'totalCriticalPlayers'],
] as const;

const DOCUMENTATION = [
  ['groups', 'info', 'players', 'totalPlayers'],
  ['task_alt', 'positive', 'complete', 'totalCompleteFiles'],
  ['pending_actions', 'warning', 'incomplete', 'totalIncompleteFiles'],
  ['report', 'negative', 'criticalBelow', 'totalCriticalPlayers'],
] as const;

const VERIFICATION = [
  ['hourglass_top', 'warning', 'awaitingReview', 'totalExamsAwaitingReview'],
  ['smart_toy', 'info', 'aiVerified', 'totalExamsAiVerified'],
  ['verified_user', 'positive', 'doctorApproved', 'totalExamsDoctorApproved'],
] as const;

type Tile = (typeof DOCUMENTATION)[number] | (typeof VERIFICATION)[number];

/** How the whole club stands, whatever the list below is narrowed to. */
export function ExamFigures({ statistics, loading, children }: Props) {
  const { t } = useTranslation();
  const pct = statistics?.criticalThreshold ?? DEFAULT_CRITICAL_THRESHOLD;
  const tilesOf = (tiles: readonly Tile[]) => (
    <CountTiles>
      {tiles.map(([icon, tone, key, name]) => (
        <CountTile
          key={key}
          icon={icon}
          tone={tone}
          label={t(`medical.examReport.stat.${key}`, { pct })}
          value={statistics?.[name] ?? '—'}
          loading={loading}
        />
      ))}
    </CountTiles>
  );
  return (
    <>
      <ModuleHero
        icon="fact_check"
        eyebrow={t('medical.examReport.eyebrow')}
        title={t('medical.examReport.title')}
        subtitle={t('medical.examReport.subtitle')}
        stats={AT_A_GLANCE.map(([key, name]) => ({
          key,
          label: t(`medical.examReport.stat.${key}`),
          value: statistics?.[name] ?? '—',
          loading,
        }))}
      />
      {children}
      {/* Where nothing could be read, what to do about it is at hand. */}
      {(statistics || loading) && (
        <>
          <Eyebrow label={t('medical.examReport.group.documentation')} />
          <Note>{t('medical.examReport.clubWideNote')}</Note>
          {tilesOf(DOCUMENTATION)}
          <Eyebrow label={t('medical.examReport.group.verification')} />
          <Note>{t('medical.examReport.verificationNote')}</Note>
          {tilesOf(VERIFICATION)}
        </>
      )}
    </>
  );
}
