/*
 * Sets a caption between two short gold lines, each solid beside the words and faded at its far
 * end. The row mirrors itself in right-to-left layouts, but the gradients don't, so they are
 * swapped to match.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { Text } from '@/ui/base/Text';

import { authTheme } from './authTheme';

/**
 * Both are listed from left to right. In a right-to-left row the first line stands on the right
 * and must be solid at its left end, which is INWARD.
 */
const OUTWARD = [authTheme.goldRuleFade, authTheme.goldRule] as const;
const INWARD = [authTheme.goldRule, authTheme.goldRuleFade] as const;

/** A small caption between two lines that fade away from it. */
export function EyebrowRule({ label }: { label: string }) {
  // Gradients know only left and right.
  const [first, last] = isLayoutRTL() ? [INWARD, OUTWARD] : [OUTWARD, INWARD];
  return (
    <View style={styles.row}>
      <LinearGradient colors={first} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.rule} />
      <Text family="body" weight="extrabold" size="micro" color={authTheme.gold} tracking={3}>
        {label}
      </Text>
      <LinearGradient colors={last} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 9 },
  rule: { width: 22, height: 1 },
});
