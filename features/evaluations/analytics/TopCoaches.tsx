import { View } from 'react-native';

import type { CoachTopPerformer } from '@/data/evaluations/analytics';
import { CoachIdentity } from '@/features/evaluations/shared/CoachIdentity';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, EmptyState, heardAs, IconChip, RankBadge } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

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
          <Place rank={rank} />
          <CoachIdentity compact size={36} name={name} avatarUrl={avatarUrl} meta={sport?.name} />
          <ScorePlate score={averageScore} />
        </View>
      ))}
    </Card>
  );
}

const Place = ({ rank }: { rank: number }) =>
  rank === 1 ? (
    <View {...heardAs('1')}>
      <IconChip name="emoji_events" size={28} background={colors.gold} color={colors.navy} />
    </View>
  ) : (
    <RankBadge plain index={rank - 1} />
  );

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 11, paddingHorizontal: 14 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
}));
