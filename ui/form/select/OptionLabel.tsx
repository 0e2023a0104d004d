import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/base/Text';
import type { TextWeight } from '@/ui/base/Text';

/** From here on two lines may not hold all of it. */
const LONG = 36;

/** A label in two lines. What tells a long name from its namesakes has the second for itself: it would be cut first. */
export function OptionLabel({ label, weight }: { label: string; weight: TextWeight }) {
  const at = label.length > LONG ? label.indexOf(' · ') : -1;
  if (at < 0) {
    return (
      <Text weight={weight} numberOfLines={2} style={[styles.fills, styles.line]}>
        {label}
      </Text>
    );
  }
  return (
    <View style={styles.fills}>
      <Text weight={weight} numberOfLines={1} style={styles.line}>
        {label.slice(0, at)}
      </Text>
      <Text size="small" weight={weight} numberOfLines={1} style={styles.line}>
        {label.slice(at + 3)}
      </Text>
    </View>
  );
}

// Two lines fit into a row: what is added to a name later moves no other row away from the finger.
const styles = StyleSheet.create({ fills: { flex: 1 }, line: { lineHeight: 18 } });
