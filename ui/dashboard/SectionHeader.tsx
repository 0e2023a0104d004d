/*
 * Draws a section's heading with an optional short text at the other end; an empty trailing text
 * is left out.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';

export function SectionHeader({ title, trailing }: { title: string; trailing?: string }) {
  return (
    <View style={styles.row}>
      <Text size="title" weight="extrabold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {trailing ? (
        <Text size="small" weight="bold" color={colors.muted}>
          {trailing}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Both texts differ in size and so share a baseline. The title may shrink, so a long one wraps
 * before it pushes the trailing text out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
});
