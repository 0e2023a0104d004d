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

/** Twelve months have room for "Jan" to "Dec"; Arabic has no short names, and shows every second one. */
const isCrowded = (data: ChartPoint[]) => data.length > 8 && data.some(({ label }) => label.length > 4);

export function MiniBars({ data, height = 110, color = colors.brandInk, showValues = true }: MiniBarsProps) {
  const highest = Math.max(...data.map((point) => point.value));
  const crowded = isCrowded(data);
  const shareOf = (value: number) => (highest > 0 ? value / highest : 0);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spokenPoints(data)}
      style={[styles.row, { height }]}
    >
      {data.map(({ label, value, color: own = color }, index) => (
        <View key={index} style={styles.column}>
          <View style={{ flexGrow: 1 - shareOf(value) }} />
          {showValues && (
            <Text size="micro" weight="extrabold" align="center" numberOfLines={1} style={styles.wide}>
              {value}
            </Text>
          )}
          <View style={[styles.bar, { backgroundColor: own, flexGrow: shareOf(value) }]} />
          <Text
            size={9}
            weight="bold"
            align="center"
            color={colors.muted}
            numberOfLines={1}
            style={styles.wide}
          >
            {crowded && index % 2 ? '\u00A0' : label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: 6 },
  column: { flex: 1, alignItems: 'center' },
  wide: { width: '200%', maxWidth: '200%' },
  bar: { width: '100%', maxWidth: 22, minHeight: 6, borderTopStartRadius: 6, borderTopEndRadius: 6 },
}));
