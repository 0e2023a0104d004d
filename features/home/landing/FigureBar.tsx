/*
 * Draws a label and its percentage in one line, with a progress bar below. A null value is written
 * as "—" while the bar gets 0, so the text is what tells a missing figure from a real 0%.
 */
import { View } from 'react-native';

import { ProgressBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';

import { exactPercent } from './percentText';

interface Props {
  label: string;
  /** Percent; null when there is none. */
  value: number | null;
  /**
   * Paints the bar only; the words keep their own colours.
   */
  color: string;
}

/** A percentage in words and as a bar. */
export function FigureBar({ label, value, color }: Props) {
  return (
    <View style={styles.figure}>
      <View style={styles.line}>
        <Text size="small" weight="semibold" color={colors.muted} style={styles.label}>
          {label}
        </Text>
        <Text size="small" weight="extrabold">
          {exactPercent(value)}
        </Text>
      </View>
      <ProgressBar pct={value ?? 0} color={color} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  figure: { gap: scale(5) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  label: { flex: 1 },
}));
