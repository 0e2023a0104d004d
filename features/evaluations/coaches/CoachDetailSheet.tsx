import { formatScore, formatTrend, scoreTone } from '@/features/evaluations/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailGrid, DetailSheet, OverlayNote } from '@/shell/uiKit';

import { PublishedList } from './PublishedList';
import type { CoachScoreRow } from './records';
import { lastEvaluated } from './words';

interface Props {
  /** The sheet is open while there is one. */
  coach: CoachScoreRow | undefined;
  onClose: () => void;
}

/** A coach's record. */
export function CoachDetailSheet({ coach, onClose }: Props) {
  const { t } = useTranslation();
  const average = coach?.averageScore ?? null;
  return (
    <DetailSheet
      visible={coach !== undefined}
      onClose={onClose}
      eyebrow={t('coachEvaluations.title')}
      icon="sports"
      title={coach?.name || '—'}
      subtitle={coach?.sport?.name}
      status={{
        label: t('coachEvaluations.coaches.averageShort', { score: formatScore(average) }),
        tone: scoreTone(average),
      }}
    >
      {coach && (
        <>
          <DetailGrid
            items={[
              {
                icon: 'grade',
                label: t('coachEvaluations.coaches.average'),
                value: formatScore(average),
                tone: scoreTone(average),
              },
              {
                icon: 'trending_up',
                label: t('coachEvaluations.coaches.trend'),
                value: formatTrend(coach.scoreTrend),
              },
              {
                icon: 'event_note',
                label: t('coachEvaluations.coaches.lastEvaluation'),
                value: lastEvaluated(coach, t),
              },
              {
                icon: 'warning',
                label: t('coachEvaluations.coaches.openAlertsLabel'),
                value: coach.openAlerts,
                tone: coach.openAlerts > 0 ? 'negative' : 'positive',
              },
            ]}
          />
          <PublishedList coachId={coach.id} />
        </>
      )}
      <OverlayNote icon="info">{t('coachEvaluations.coaches.publishedNote')}</OverlayNote>
    </DetailSheet>
  );
}
