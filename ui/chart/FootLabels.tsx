import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';

const LETTER = 5.2;
const GAP = 8;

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
        <Text key={index} size="micro" weight="semibold" color={colors.muted}>
          {(labels.length - 1 - index) % each === 0 ? label : ''}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
});
