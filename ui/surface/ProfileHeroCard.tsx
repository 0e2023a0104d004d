import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';

import { BrandGround } from './BrandGround';
import { Glow } from './Glow';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const CREST = { size: 190, top: -40, end: -44, opacity: 0.09 };

/** The club's ground for the head of a profile. */
export function ProfileHeroCard({ style, children }: Props) {
  return (
    <View style={styles.raised}>
      <BrandGround crest={CREST} style={[styles.card, style]}>
        <View style={styles.light}>
          <Glow size={240} />
        </View>
        {children}
      </BrandGround>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: 26, backgroundColor: palette.navy, ...shadows.nav },
  card: { borderRadius: 26 },
  light: { position: 'absolute', top: -78, start: 0, end: 0, alignItems: 'center', pointerEvents: 'none' },
}));
