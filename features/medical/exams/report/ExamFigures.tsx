import { useTranslation } from '@/i18n/useTranslation';
import { Eyebrow, FigureLine } from '@/shell/uiKit';

import { Note } from '../Note';
import type { ExamStatistics } from '../records';
import { DEFAULT_CRITICAL_THRESHOLD } from '../status';

interface Props {
  statistics: ExamStatistics | undefined;
  loading: boolean;
}

const DOCUMENTATION = [
  ['players', 'totalPlayers'],
  ['complete', 'totalCompleteFiles'],
  ['incomplete', 'totalIncompleteFiles'],
  ['criticalBelow', 'totalCriticalPlayers'],
] as const;

const VERIFICATION = [
  ['awaitingReview', 'totalExamsAwaitingReview'],
  ['aiVerified', 'totalExamsAiVerified'],
  ['doctorApproved', 'totalExamsDoctorApproved'],
] as const;

type Figure = (typeof DOCUMENTATION)[number] | (typeof VERIFICATION)[number];

/** How the whole club stands. */
export function ExamFigures({ statistics, loading }: Props) {
  const { t } = useTranslation();
  const pct = statistics?.criticalThreshold ?? DEFAULT_CRITICAL_THRESHOLD;
  const lineOf = (figures: readonly Figure[]) => (
    <FigureLine
      figures={figures.map(([key, name]) => ({
        label: t(`medical.examReport.stat.${key}`, { pct }),
        value: statistics?.[name],
        loading,
      }))}
    />
  );
  return (
    <>
      <Eyebrow label={t('medical.examReport.group.documentation')} />
      <Note>{t('medical.examReport.clubWideNote')}</Note>
      {lineOf(DOCUMENTATION)}
      <Eyebrow label={t('medical.examReport.group.verification')} />
      <Note>{t('medical.examReport.verificationNote')}</Note>
      {lineOf(VERIFICATION)}
    </>
  );
}
