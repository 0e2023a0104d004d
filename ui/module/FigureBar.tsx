import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { ProgressBar } from '@/ui/dashboard/ProgressBar';

interface Props {
  label: string;
  /** Percent; null when there is none. */
  value: number | null;
  /** What stands in place of the percentage. */
  text?: string;
  color?: string;
}

/** A share in words and as a bar. */
export function FigureBar({ label, value, text, color }: Props) {
  return (
    <View style={styles.figure}>
      <View style={styles.line}>
        <Text size="small" weight="semibold" color={colors.muted} numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <Text size="small" weight="extrabold">
          {text ?? (value === null ? '—' : `${figure(value)}%`)}
        </Text>
      </View>
      <ProgressBar pct={value ?? 0} color={color} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  figure: { gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
}));
