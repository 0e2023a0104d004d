import { useCoachPublished } from '@/data/evaluations/published';
import type { PublishedEvaluation } from '@/data/evaluations/published';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { formatPeriod } from '@/features/evaluations/shared/words';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { EmptyState, OverlaySection, OverlayLine, QueryBoundary } from '@/shell/uiKit';

export function PublishedList({ coachId }: { coachId: string }) {
  const { t } = useTranslation();
  const published = useCoachPublished(coachId);
  const rows = published.data ?? [];
  return (
    <>
      <OverlaySection
        icon="workspace_premium"
        title={t('coachEvaluations.coaches.publishedTitle')}
        count={published.data?.length}
      />
      <QueryBoundary
        compact
        query={published}
        loadingLabel={t('coachEvaluations.coaches.loadingPublished')}
        errorTitle={t('coachEvaluations.coaches.loadPublishedError')}
        empty={
          rows.length === 0 && (
            <EmptyState
              compact
              icon="workspace_premium"
              title={t('coachEvaluations.coaches.noPublishedTitle')}
              hint={t('coachEvaluations.coaches.noPublishedHint')}
            />
          )
        }
      >
        {rows.map((evaluation) => (
          <Line key={evaluation.id} {...evaluation} />
        ))}
      </QueryBoundary>
    </>
  );
}

function Line({ period, teams, publishedAt, overallScore }: PublishedEvaluation) {
  const { t } = useTranslation();
  return (
    <OverlayLine
      title={formatPeriod(period, t)}
      detail={inOneLine(teams.map(({ name }) => name)) || t('coachEvaluations.noTeams')}
      note={publishedAt && t('coachEvaluations.publishedOn', { date: longDate(publishedAt) })}
    >
      <ScorePlate score={overallScore} />
    </OverlayLine>
  );
}
