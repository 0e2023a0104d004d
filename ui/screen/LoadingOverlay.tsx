import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { BrandLoader } from './BrandLoader';

interface Props {
  visible: boolean;
  label?: string;
  size?: number;
  rounded?: number;
  style?: StyleProp<ViewStyle>;
}

/** Covers its parent and takes every touch. */
export function LoadingOverlay({ visible, label, size = 96, rounded, style }: Props) {
  if (!visible) return null;
  return (
    <View
      style={[styles.cover, { backgroundColor: colors.canvas, borderRadius: rounded }, style]}
      onStartShouldSetResponder={() => true}
    >
      <BrandLoader size={size} label={label} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    elevation: 20,
    alignItems: 'center',
    paddingTop: 20,
    overflow: 'hidden',
  },
});
