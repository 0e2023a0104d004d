import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard, ProgressBar, RankBadge, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { TopCoach } from '../records/overview';

/** Who has led the most events. */
export function TopCoaches({ coaches }: { coaches: readonly TopCoach[] }) {
  const { t } = useTranslation();
  const most = Math.max(1, ...coaches.map(({ count }) => count));
  return (
    <PressableCard icon="emoji_events" title={t('planner.topCoachesByEvents')}>
      <View style={styles.list}>
        {coaches.map(({ name, count, share }, index) => (
          <View key={index} accessible style={styles.row}>
            <RankBadge plain index={index} />
            <View style={styles.words}>
              <View style={styles.line}>
                <Text size="small" weight="bold" numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                <Text size="caption" color={colors.muted}>
                  {[count, ' ', t('planner.eventUnit', { count })]}
                </Text>
              </View>
              <ProgressBar height={5} pct={share > 0 ? share : (count / most) * 100} />
            </View>
          </View>
        ))}
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  list: { gap: 12, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { flex: 1 },
}));
