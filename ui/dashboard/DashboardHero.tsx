import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { brandAssets, colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';

import { HeroCounts } from './HeroCounts';
import type { HeroCountItem } from './HeroCounts';
import { HeroGlow } from './HeroGlow';
import { HeroTitle } from './HeroTitle';
import type { HeroTitleProps } from './HeroTitle';

export interface DashboardHeroProps extends HeroTitleProps {
  eyebrow: string;
  icon?: IconName;
  headerRight?: ReactNode;
  counts?: HeroCountItem[];
  children?: ReactNode;
  footer?: ReactNode;
}

/** The head of a dashboard on the brand's ground. */
export function DashboardHero({
  eyebrow,
  icon,
  headerRight,
  counts = [],
  children,
  footer,
  ...title
}: DashboardHeroProps) {
  return (
    <View style={styles.raised}>
      <LinearGradient
        colors={[colors.navyLight, colors.navy, colors.navyDeep]}
        locations={[0, 0.52, 1]}
        start={{ x: 0.12, y: 0 }}
        end={{ x: 0.88, y: 1 }}
        style={[styles.hero, counts.length > 0 && styles.withCounts]}
      >
        <Image source={brandAssets.crest} contentFit="contain" accessible={false} style={styles.crest} />
        <HeroGlow />
        <LinearGradient
          colors={['transparent', colors.shimmer, 'transparent']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.edge}
        />
        <View style={styles.top}>
          {icon && <Icon name={icon} size={scale(13)} color={colors.gold} />}
          <Text
            size={scale(10.5)}
            weight="extrabold"
            tracking={1.7}
            color={colors.gold}
            numberOfLines={1}
            style={styles.eyebrow}
          >
            {eyebrow.toUpperCase()}
          </Text>
          {headerRight}
        </View>
        <HeroTitle {...title} />
        {counts.length > 0 && <HeroCounts counts={counts} />}
        {children}
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </LinearGradient>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl + 6, backgroundColor: palette.navy, ...shadows.nav },
  hero: {
    overflow: 'hidden',
    borderRadius: radius.xxl + 6,
    paddingTop: scale(18),
    paddingHorizontal: scale(20),
    paddingBottom: scale(20),
  },
  withCounts: { paddingBottom: scale(6) },
  crest: {
    position: 'absolute',
    top: -34,
    end: -40,
    width: 186,
    height: 186,
    opacity: 0.1,
    pointerEvents: 'none',
  },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 1, pointerEvents: 'none' },
  top: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  eyebrow: { flex: 1 },
  footer: { alignSelf: 'flex-end', marginTop: scale(12) },
}));
