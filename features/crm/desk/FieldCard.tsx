import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/shell/uiKit';

/** Holds fields among the filters of a list. */
export const FieldCard = ({ children }: { children: ReactNode }) => (
  <Card style={styles.card}>{children}</Card>
);

const styles = StyleSheet.create({
  // The fields' labels bring room of their own.
  card: { paddingTop: 0 },
});
