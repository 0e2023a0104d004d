/*
 * Lays out the entries of a legend as a centred row that wraps, each a sign followed by its label.
 * An entry's own mark takes the place of the dot, and its colour is then not used.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';

/**
 * The label is also the key in the list, so no two entries of a legend may share one.
 */
export interface LegendEntry {
  label: string;
  /**
   * Needed for an entry without a mark: its dot has no other fill and couldn't be seen.
   */
  color?: string;
  /** In place of a dot in the colour. */
  mark?: ReactNode;
}

interface Props {
  entries: readonly LegendEntry[];
  style?: StyleProp<ViewStyle>;
}

/** What the colours and signs of a drawing mean. */
export const Legend = ({ entries, style }: Props) => (
  <View style={[styles.legend, style]}>
    {entries.map(({ label, color, mark }) => (
      <View key={label} style={styles.entry}>
        {mark ?? <View style={[styles.dot, { backgroundColor: color }]} />}
        <Text size="caption" weight="semibold" color={colors.muted}>
          {label}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 14, rowGap: 5 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
