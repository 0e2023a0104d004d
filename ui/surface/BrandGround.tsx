import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { brandAssets, colors, themedStyleSheet } from '@/theme';
import { Picture } from '@/ui/base/Picture';

interface Props {
  /** How large the watermark is, and how far it reaches over the upper corner. */
  crest?: { size: number; top: number; end: number; opacity: number };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const BANNER_CREST = { size: 148, top: -32, end: -38, opacity: 0.1 };

/** The club's ground, for the heads of screens and dialogs: its gradient, its crest, a line of light on top. */
export function BrandGround({ crest = BANNER_CREST, style, children }: Props) {
  const { size, ...place } = crest;
  return (
    <LinearGradient
      colors={[colors.navyLight, colors.navy, colors.navyDeep]}
      locations={[0, 0.52, 1]}
      start={{ x: 0.12, y: 0 }}
      end={{ x: 0.88, y: 1 }}
      style={[styles.ground, style]}
    >
      <Picture
        source={brandAssets.crest}
        contentFit="contain"
        style={[styles.crest, { width: size, height: size }, place]}
      />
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
  ground: { overflow: 'hidden' },
  crest: { position: 'absolute', pointerEvents: 'none' },
  light: { position: 'absolute', top: 0, start: 0, end: 0, height: 1, pointerEvents: 'none' },
}));
