import { memo } from 'react';
import { View } from 'react-native';

import { CoachIdentity } from '@/features/evaluations/shared/CoachIdentity';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, RowCard } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { CoachScoreRow } from './records';
import { TrendChip } from './TrendChip';
import { lastEvaluated } from './words';

interface Props {
  coach: CoachScoreRow;
  /** Absent for whoever may not see the record. */
  onOpen?: (coach: CoachScoreRow) => void;
}

export const CoachListRow = memo(function CoachListRow({ coach, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, noId, avatarUrl, sport, averageScore, scoreTrend, openAlerts } = coach;
  const opens = onOpen && !noId;
  return (
    <RowCard
      onPress={opens ? () => onOpen(coach) : undefined}
      accessibilityHint={opens ? t('coachEvaluations.coaches.a11y.openHint') : undefined}
    >
      <View style={styles.line}>
        <CoachIdentity name={name} avatarUrl={avatarUrl} meta={sport?.name} />
        <ScorePlate score={averageScore} />
      </View>
      <View style={styles.facts}>
        <MetaLine icon="event_note" text={lastEvaluated(coach, t)} />
        <TrendChip value={scoreTrend} />
        {openAlerts > 0 && (
          <MetaLine
            icon="warning"
            color={colors.red}
            text={t('coachEvaluations.coaches.openAlerts', { count: openAlerts })}
          />
        )}
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 5 },
}));
