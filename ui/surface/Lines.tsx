import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';

import { Card } from './Card';
import { Pill } from './Pill';

/** A card of lines with a rule between them. */
export const Lines = ({ children }: { children: ReactNode }) => (
  <Card padding={0}>
    <View style={styles.lines}>{children}</View>
  </Card>
);

/** What it says, and the figure at its end. */
export function Line({ end, children }: { end?: number; children: ReactNode }) {
  return (
    <View style={styles.line}>
      {children}
      {end !== undefined && (
        <Pill label={String(end)} color={colors.brandInk} background={colors.tintNavy} style={styles.end} />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  // Cuts off the rule above the first.
  lines: { overflow: 'hidden' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginTop: -1,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  end: { alignSelf: 'center', justifyContent: 'center', minWidth: 38 },
}));
