/*
 * Draws a multi-select's values as a wrapping row of small pills, each with a dot before its text.
 * The number of pills is limited, and one last pill counts what was left out.
 */
import { View } from 'react-native';

import { Text } from '@/ui/base/Text';
import { colors, radius, themedStyleSheet } from '@/theme';

/** A form stays a form when somebody chooses everything: the rest is a number. */
const MOST = 40;

/** The chosen texts of a multi-select, wrapping onto further lines. */
export function ChosenPills({ values }: { values: readonly string[] }) {
  // Zero or negative while everything fits, and then no counting pill follows: 43 values give 40
  // pills and "+3", exactly 40 give no number.
  const rest = values.length - MOST;
  return (
    <View style={styles.pills}>
      {values.slice(0, MOST).map((value, index) => (
        <ChosenPill key={index}>{value}</ChosenPill>
      ))}
      {rest > 0 && <ChosenPill>{`+${rest}`}</ChosenPill>}
    </View>
  );
}

/**
 * No wider than the row, with a text that may shrink, so a long value stays inside.
 */
function ChosenPill({ children }: { children: string }) {
  return (
    <View style={styles.pill}>
      <View style={styles.dot} />
      <Text size="caption" weight="bold" color={colors.onBrand} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((colors) => ({
  pills: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 9,
    borderRadius: radius.pill,
    backgroundColor: colors.navy,
  },
  dot: { width: 5, height: 5, borderRadius: radius.pill, backgroundColor: colors.gold },
  text: { flexShrink: 1 },
}));
