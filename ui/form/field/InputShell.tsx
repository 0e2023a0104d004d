/*
 * Draws the border, the background and the inner spacing around a control. It follows the flags it
 * is given and finds out neither focus nor validity by itself.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';

interface Props {
  children: ReactNode;
  focused?: boolean;
  invalid?: boolean;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The bordered row that holds a control. */
export function InputShell({ children, focused = false, invalid = false, compact = false, style }: Props) {
  // Later styles win, so the order matters: a field that is both focused and invalid gets the red
  // border. The caller's `style` comes last and can override everything before it.
  return (
    <View
      style={[
        styles.shell,
        compact && styles.compact,
        focused && styles.focused,
        invalid && styles.invalid,
        style,
      ]}
    >
      {children}
    </View>
  );
}

/**
 * The height includes the borders: an input 44 high in a shell without vertical padding gives 44 +
 * 2 × 1 = 46, just the minimum.
 */
const styles = themedStyleSheet((colors) => ({
  shell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  compact: { minHeight: 44, paddingVertical: 5, paddingHorizontal: 10 },
  focused: { borderColor: colors.brandInk },
  invalid: { borderColor: colors.red },
}));
