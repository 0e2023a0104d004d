import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import { spokenPoints } from './spoken';

export interface ChartPoint {
  label: string;
  value: number;
}

export interface MiniBarsProps {
  /** Bars that stand for different things have colours of their own. */
  data: (ChartPoint & { color?: string })[];
  height?: number;
  color?: string;
  showValues?: boolean;
}

/** What the value above a bar and the label below it take. */
const TEXTS_HEIGHT = 26;

export function MiniBars({ data, height = 110, color = colors.brandInk, showValues = true }: MiniBarsProps) {
  const highest = Math.max(...data.map((point) => point.value));
  const perUnit = highest > 0 ? (height - TEXTS_HEIGHT) / highest : 0;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spokenPoints(data)}
      style={[styles.row, { height }]}
    >
      {data.map(({ label, value, color: own = color }, index) => (
        <View key={index} style={styles.column}>
          {showValues && (
            <Text size="micro" weight="extrabold" numberOfLines={1}>
              {value}
            </Text>
          )}
          <View style={[styles.bar, { backgroundColor: own, height: Math.max(6, value * perUnit) }]} />
          <Text size="micro" weight="bold" color={colors.faint} numberOfLines={1}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: 6 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { width: '100%', maxWidth: 22, borderTopStartRadius: 6, borderTopEndRadius: 6 },
}));
