import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The surface on which a list of options lies. */
export function DropdownPanel({ children, style }: Props) {
  return (
    <View style={[styles.shadow, style]}>
      <View style={styles.panel}>{children}</View>
    </View>
  );
}

const styles = themedStyleSheet((colors, shadows) => ({
  // A view that clips its content clips its shadow too, so there are two.
  shadow: {
    flexShrink: 1,
    marginTop: 6,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
    ...shadows.lifted,
  },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderTopWidth: 3,
    borderColor: colors.border,
    borderTopColor: colors.gold,
    borderRadius: radius.lg,
  },
}));
