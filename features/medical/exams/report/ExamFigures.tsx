import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles, Eyebrow, ModuleHero } from '@/shell/uiKit';

import { Note } from '../Note';
import type { ExamStatistics } from '../records';
import { DEFAULT_CRITICAL_THRESHOLD } from '../status';

interface Props {
  statistics: ExamStatistics | undefined;
  loading: boolean;
  /** What can be done with the report. */
  children: ReactNode;
}

/** How the whole club stands. */
export function ExamFigures({ statistics, loading, children }: Props) {
  const { t } = useTranslation();
  // What hasn't been read is no zero.
  const valueOf = (name: Exclude<keyof ExamStatistics, 'criticalThreshold'>) =>
    String(statistics?.[name] ?? '—');
  const pct = statistics?.criticalThreshold ?? DEFAULT_CRITICAL_THRESHOLD;
  const stats = [
    ['players', 'totalPlayers'],
    ['complete', 'totalCompleteFiles'],
    ['critical', 'totalCriticalPlayers'],
  ] as const;
  return (
    <>
      <ModuleHero
        icon="fact_check"
        eyebrow={t('medical.examReport.eyebrow')}
        title={t('medical.examReport.title')}
        subtitle={t('medical.examReport.subtitle')}
        stats={stats.map(([key, name]) => ({
          key,
          label: t(`medical.examReport.stat.${key}`),
          value: valueOf(name),
          loading,
        }))}
      />
      {children}
      <Eyebrow label={t('medical.examReport.group.documentation')} />
      <Note>{t('medical.examReport.clubWideNote')}</Note>
      <CountTiles>
        <CountTile
          icon="groups"
          tone="info"
          label={t('medical.examReport.stat.players')}
          value={valueOf('totalPlayers')}
          loading={loading}
        />
        <CountTile
          icon="task_alt"
          tone="positive"
          label={t('medical.examReport.stat.complete')}
          value={valueOf('totalCompleteFiles')}
          loading={loading}
        />
      </CountTiles>
      <CountTiles>
        <CountTile
          icon="pending_actions"
          tone="warning"
          label={t('medical.examReport.stat.incomplete')}
          value={valueOf('totalIncompleteFiles')}
          loading={loading}
        />
        <CountTile
          icon="report"
          tone="negative"
          label={t('medical.examReport.stat.criticalBelow', { pct })}
          value={valueOf('totalCriticalPlayers')}
          loading={loading}
        />
      </CountTiles>
      <Eyebrow label={t('medical.examReport.group.verification')} />
      <Note>{t('medical.examReport.verificationNote')}</Note>
      <CountTiles>
        <CountTile
          icon="hourglass_top"
          tone="warning"
          label={t('medical.examReport.stat.awaitingReview')}
          value={valueOf('totalExamsAwaitingReview')}
          loading={loading}
        />
        <CountTile
          icon="smart_toy"
          tone="info"
          label={t('medical.examReport.stat.aiVerified')}
          value={valueOf('totalExamsAiVerified')}
          loading={loading}
        />
        <CountTile
          icon="verified_user"
          tone="positive"
          label={t('medical.examReport.stat.doctorApproved')}
          value={valueOf('totalExamsDoctorApproved')}
          loading={loading}
        />
      </CountTiles>
    </>
  );
}
