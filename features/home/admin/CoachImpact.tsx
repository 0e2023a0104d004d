import { useEvaluationAnalytics } from '@/data/evaluations/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyNote, ListCard, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { ListedRow } from './ListedRow';

export function CoachImpact({ year }: { year: number }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { data, error, refetch } = useEvaluationAnalytics(year);
  return (
    <ListCard
      icon="workspace_premium"
      title={t('dashboard.coachImpact')}
      trailing={t('dashboard.coachImpactHint')}
      onPress={wayTo('/coach-evaluations', { tab: 'evaluations' })}
      a11yLabel={t('dashboard.a11y.openCoachEvaluations')}
      query={{ data: data?.topPerformers, error, refetch }}
      empty={<EmptyNote>{t('dashboard.noCoachScores')}</EmptyNote>}
    >
      {({ coachId, name, avatarUrl, sport, averageScore }, index) => (
        <ListedRow
          key={coachId}
          ranked
          index={index}
          name={name}
          detail={sport?.name ?? t('dashboard.noSport')}
          imageUrl={avatarUrl}
        >
          {averageScore !== null && (
            <Text weight="extrabold" color={colors.accentInk}>
              {String(Math.round(averageScore * 100) / 100)}
            </Text>
          )}
        </ListedRow>
      )}
    </ListCard>
  );
}
