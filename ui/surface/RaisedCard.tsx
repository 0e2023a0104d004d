import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { Platform, View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';

interface Props {
  rounded?: number;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
}

/** The ground of every dialog. What it holds is cut at its corners. */
export function RaisedCard({ rounded = radius.xxl, style, onLayout, children }: Props) {
  return (
    <View onLayout={onLayout} style={[styles.raised, { borderRadius: rounded }, style]}>
      <View style={[styles.card, { borderRadius: rounded }]}>{children}</View>
    </View>
  );
}

const styles = themedStyleSheet((colors, shadows) => ({
  // A view that clips its content clips its shadow too, so there are two. Android needs a ground to cast one.
  raised: {
    flexShrink: 1,
    width: '100%',
    ...shadows.lifted,
    ...(Platform.OS === 'android' && { backgroundColor: colors.surface }),
  },
  card: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', backgroundColor: colors.surface },
}));
