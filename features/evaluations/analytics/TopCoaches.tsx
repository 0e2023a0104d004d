import { View } from 'react-native';

import type { CoachTopPerformer } from '@/data/evaluations/analytics';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, EmptyState, PersonIdentity, RankBadge } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

export function TopCoaches({ coaches }: { coaches: readonly CoachTopPerformer[] }) {
  const { t } = useTranslation();
  if (coaches.length === 0) {
    return (
      <EmptyState
        compact
        icon="military_tech"
        title={t('coachEvaluations.analytics.noTopTitle')}
        hint={t('coachEvaluations.analytics.noTopHint')}
      />
    );
  }
  return (
    <Card padding={0}>
      {coaches.map(({ coachId, rank, name, avatarUrl, sport, averageScore }, index) => (
        <View key={coachId} style={[styles.row, index > 0 && styles.ruled]}>
          <RankBadge index={rank - 1} />
          <PersonIdentity compact size={36} name={name || '—'} avatarUrl={avatarUrl} meta={sport?.name} />
          <ScorePlate score={averageScore} />
        </View>
      ))}
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 11, paddingHorizontal: 14 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
}));
