/*
 * Draws a bordered, padded dashboard row and lends the same look to rows that another component
 * draws. Both ways go through dashRowStyle, so a change to the shared base reaches either.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';

interface DashRowProps {
  children: ReactNode;
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DashRow({ children, stacked, style }: DashRowProps) {
  // The caller's style comes last and so wins over the row's own values.
  return <View style={[dashRowStyle(stacked), style]}>{children}</View>;
}

/** The look of a dashboard's row, for rows that are buttons. */
export const dashRowStyle = (stacked = false): ViewStyle => (stacked ? styles.stacked : styles.inline);

/**
 * The stacked look sets no direction, so its children keep the default column and lie beneath one
 * another.
 */
const styles = themedStyleSheet((palette) => {
  const row = {
    paddingVertical: scale(9),
    paddingHorizontal: scale(10),
    borderRadius: radius.lg,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    backgroundColor: palette.canvasAlt,
  };
  return {
    inline: { ...row, flexDirection: 'row', alignItems: 'center', gap: scale(10) },
    stacked: { ...row, gap: scale(8) },
  };
});
