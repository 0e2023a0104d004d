/*
 * Draws the coloured head of a dashboard: an eyebrow line, the title, then counts, children and a
 * footer where they are given. Whatever the hero does not use itself goes on to HeroTitle, so a
 * prop added there reaches it without a change here. The last block decides how much room is left
 * at the bottom.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { BrandGround } from '@/ui/surface/BrandGround';
import { HeroGlow } from '@/ui/surface/Glow';

import { HeroCounts } from './HeroCounts';
import type { HeroCountItem } from './HeroCounts';
import { HeroTitle } from './HeroTitle';
import type { HeroTitleProps } from './HeroTitle';

export interface DashboardHeroProps extends HeroTitleProps {
  eyebrow: string;
  icon?: IconName;
  headerRight?: ReactNode;
  /**
   * An empty list is the same as none: no grid is drawn and the full bottom padding stays.
   */
  counts?: HeroCountItem[];
  /**
   * Drawn between the counts and the footer.
   */
  children?: ReactNode;
  footer?: ReactNode;
}

const CREST = { size: 186, top: -34, end: -40, opacity: 0.1 };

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
  // The counts bring room of their own.
  const endsWithCounts = counts.length > 0 && !children && !footer;
  // The outer box carries the shadow and the inner one the ground, and both use the same radius so
  // that their corners meet. withCounts follows hero in the list, so its bottom padding of 6
  // replaces the 20; with a footer or children after the counts, the 20 stays.
  return (
    <View style={styles.raised}>
      <BrandGround crest={CREST} style={[styles.hero, endsWithCounts && styles.withCounts]}>
        <HeroGlow />
        <View style={styles.top}>
          {icon && <Icon name={icon} size={scale(13)} color={colors.gold} />}
          <Text
            size={scale(10.5)}
            weight="extrabold"
            tracking={1.7}
            color={colors.gold}
            numberOfLines={2}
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
      </BrandGround>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl + 6, backgroundColor: palette.navy, ...shadows.nav },
  hero: {
    borderRadius: radius.xxl + 6,
    paddingTop: scale(18),
    paddingHorizontal: scale(20),
    paddingBottom: scale(20),
  },
  withCounts: { paddingBottom: scale(6) },
  top: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  eyebrow: { flex: 1 },
  footer: { alignSelf: 'flex-end', marginTop: scale(12) },
}));
