import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

export interface FactRow {
  label: string;
  /** A row without one isn't shown. */
  value: ReactNode;
  /** Unique among the rows; the label when absent. */
  key?: string;
}

/** What is known, a line for each fact. */
export function FactRows({ rows }: { rows: readonly FactRow[] }) {
  const known = rows.filter(({ value }) => value !== '' && value !== null && value !== undefined);
  return known.map(({ label, key = label, value }, index) => (
    <View key={key} style={[styles.row, index > 0 && styles.ruled]}>
      <Text size="small" weight="bold" color={colors.muted} style={styles.label}>
        {label}
      </Text>
      <View style={styles.value}>
        {typeof value === 'object' ? (
          value
        ) : (
          <Text size="small" weight="semibold" align="end" style={styles.text}>
            {value}
          </Text>
        )}
      </View>
    </View>
  ));
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 9 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  label: { width: 118 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  // Also an address without a blank stays within its half.
  text: { flexShrink: 1, minWidth: 0 },
}));
