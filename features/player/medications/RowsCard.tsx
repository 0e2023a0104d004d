import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

/** For rows that draw a line below themselves: the last one's is cut off. */
export const RowsCard = ({ children }: { children: ReactNode }) => (
  <Card padding={0} style={styles.card}>
    <View style={styles.window}>
      <View style={styles.rows}>{children}</View>
    </View>
  </Card>
);

const styles = themedStyleSheet(() => ({
  card: { paddingHorizontal: 14, paddingVertical: 2 },
  window: { overflow: 'hidden' },
  rows: { marginBottom: -1 },
}));
