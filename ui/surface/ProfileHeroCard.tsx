import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { brandAssets, colors, themedStyleSheet } from '@/theme';

import { Glow } from './HeroGlow';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The club's ground for the head of a profile. */
export function ProfileHeroCard({ style, children }: Props) {
  return (
    <View style={styles.raised}>
      <LinearGradient
        colors={[colors.navyLight, colors.navy, colors.navyDeep]}
        locations={[0, 0.52, 1]}
        start={{ x: 0.12, y: 0 }}
        end={{ x: 0.88, y: 1 }}
        style={[styles.card, style]}
      >
        <Image source={brandAssets.crest} contentFit="contain" accessible={false} style={styles.crest} />
        <View style={styles.light}>
          <Glow size={240} strength={0.34} reach={0.68} style={styles.glow} />
        </View>
        <LinearGradient
          colors={['transparent', colors.shimmer, 'transparent']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.edge}
        />
        {children}
      </LinearGradient>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: 26, backgroundColor: palette.navy, ...shadows.nav },
  card: { borderRadius: 26, overflow: 'hidden' },
  crest: {
    position: 'absolute',
    top: -40,
    end: -44,
    width: 190,
    height: 190,
    opacity: 0.09,
    pointerEvents: 'none',
  },
  light: { position: 'absolute', top: -78, start: 0, end: 0, alignItems: 'center', pointerEvents: 'none' },
  glow: { position: 'relative' },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 1, pointerEvents: 'none' },
}));
