/*
 * Shows label and value pairs as pills that wrap onto further lines where the row is full.
 */
import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

/**
 * Labels must differ within one row, since each is the React key of its pill. An empty list still
 * leaves an empty row.
 */
export function StatPillRow({ stats }: { stats: { label: string; value: number | string }[] }) {
  return (
    <View style={styles.row}>
      {stats.map(({ label, value }) => (
        <View key={label} style={styles.pill}>
          <Text size="micro" weight="extrabold" color={colors.accentInk}>
            {`${label}: ${figure(value)}`}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    paddingVertical: 5,
    paddingHorizontal: 11,
    borderRadius: radius.pill,
    backgroundColor: palette.tintGold,
  },
}));
