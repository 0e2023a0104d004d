import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { brandAssets, colors, themedStyleSheet } from '@/theme';

interface BrandBannerProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The brand's ground at the head of a dialog: its gradient, its crest as a watermark, a line of light on top. */
export function BrandBanner({ children, style }: BrandBannerProps) {
  return (
    <LinearGradient
      colors={[colors.navyLight, colors.navy, colors.navyDeep]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.banner, style]}
    >
      <Image source={brandAssets.crest} contentFit="contain" style={styles.crest} accessible={false} />
      <LinearGradient
        colors={['transparent', colors.shimmer, 'transparent']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.light}
      />
      {children}
    </LinearGradient>
  );
}

const styles = themedStyleSheet(() => ({
  banner: { overflow: 'hidden' },
  crest: {
    position: 'absolute',
    top: -32,
    end: -38,
    width: 148,
    height: 148,
    opacity: 0.1,
    pointerEvents: 'none',
  },
  light: { position: 'absolute', top: 0, start: 0, end: 0, height: 1, pointerEvents: 'none' },
}));
