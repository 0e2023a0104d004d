import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

const LETTER = 5.2;
const GAP = 6;

/** Labels spread along the foot of a drawing, the first at its start. Where not all have room, the last keeps its own. */
export function FootLabels({ labels, inset = 0 }: { labels: string[]; inset?: number }) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const longest = Math.max(...labels.map(({ length }) => length)) * LETTER * fontScale + GAP;
  const each = Math.ceil(labels.length / Math.max(1, Math.floor(width / longest)));
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.labels, { marginStart: inset }]}
    >
      {labels.map((label, index) => (
        <Text key={index} size="micro" weight="semibold" color={colors.faint}>
          {(labels.length - 1 - index) % each === 0 ? label : ''}
        </Text>
      ))}
    </View>
  );
}

export interface LegendItem {
  key: string;
  label: string;
  color: string;
}

export function Legend({ items }: { items: LegendItem[] }) {
  return (
    <View style={styles.legend}>
      {items.map(({ key, label, color }) => (
        <View key={key} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text size="caption" weight="semibold" color={colors.muted}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 14,
    rowGap: 4,
    marginTop: 10,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
}));
