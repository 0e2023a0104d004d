import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, Icon, Line, Lines, Text, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { FlaggedCoach } from '../alerts/records';

export function FlaggedCoaches({ coaches }: { coaches: readonly FlaggedCoach[] }) {
  const { t } = useTranslation();
  if (coaches.length === 0) {
    return (
      <EmptyState
        compact
        icon="verified"
        title={t('coachEvaluations.anomalies.dashboard.noCoachesTitle')}
        hint={t('coachEvaluations.anomalies.dashboard.noCoachesHint')}
      />
    );
  }
  return (
    <Lines>
      {coaches.map(({ coachId, name, openAlerts }) => (
        <Line key={coachId}>
          <Icon name="person" size={18} color={colors.brandInk} />
          <Text weight="semibold" numberOfLines={1} style={{ flex: 1 }}>
            {name || '—'}
          </Text>
          <View>
            <TonePill tone="negative" icon="warning" label={openAlerts} />
          </View>
        </Line>
      ))}
    </Lines>
  );
}
