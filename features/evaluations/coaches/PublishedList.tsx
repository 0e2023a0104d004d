import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, OverlaySection, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { dateOnly, formatPeriod } from '@/features/evaluations/shared/words';
import { useCoachPublished } from './hooks';
import type { PublishedEvaluation } from './records';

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
    <View style={styles.line}>
      <View style={styles.words}>
        <Text weight="bold">{formatPeriod(period, t)}</Text>
        <Text size="small" color={colors.muted}>
          {teams.map(({ name }) => name).join(' · ') || t('coachEvaluations.noTeams')}
        </Text>
        {publishedAt !== '' && (
          <Text size="caption" color={colors.mutedAlt}>
            {t('coachEvaluations.publishedOn', { date: dateOnly(publishedAt) })}
          </Text>
        )}
      </View>
      <ScorePlate score={overallScore} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  words: { flex: 1, gap: 2 },
}));
