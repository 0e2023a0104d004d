import type { ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';

interface Props extends ViewProps {
  lifted?: boolean;
  bordered?: boolean;
  padding?: number;
}

export function Card({ lifted = false, bordered = true, padding = 16, style, ...rest }: Props) {
  return (
    <View
      {...rest}
      style={[styles.card, lifted && styles.lifted, bordered && styles.bordered, padded(padding), style]}
    />
  );
}

const paddings = new Map<number, ViewStyle>();

/** A browser lets an inline padding win over that of one side, so each is a style of its own. */
function padded(padding: number): ViewStyle {
  const known = paddings.get(padding) ?? StyleSheet.create({ padded: { padding } }).padded;
  paddings.set(padding, known);
  return known;
}

const styles = themedStyleSheet((colors, shadows) => ({
  card: { backgroundColor: colors.surface, borderRadius: radius.xxl, ...shadows.card },
  lifted: shadows.lifted,
  bordered: { borderWidth: 1, borderColor: colors.borderSoft },
}));
