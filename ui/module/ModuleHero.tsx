import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { BrandGround } from '@/ui/surface/BrandGround';
import { HeroGlow } from '@/ui/surface/Glow';
import { IconChip } from '@/ui/surface/IconChip';

interface Props {
  eyebrow: string;
  title: string;
  /** The title is the figure that all is about. */
  isFigure?: boolean;
  subtitle?: string;
  icon?: IconName;
  /** In place of the club's gold. */
  accent?: string | null;
  children?: ReactNode;
}

const CREST = { size: 180, top: -34, end: -40, opacity: 0.1 };

/** The head of a tool of the club: what it is, and its figures at a glance. */
export function ModuleHero({ eyebrow, title, isFigure = false, subtitle, icon, accent, children }: Props) {
  return (
    <View style={styles.raised}>
      <BrandGround crest={CREST} style={styles.hero}>
        <HeroGlow />
        <View style={styles.head}>
          {icon && <IconChip name={icon} size={42} background={colors.brandFillStrong} color={colors.gold} />}
          <View style={styles.words}>
            <Text
              size="micro"
              weight="extrabold"
              tracking={1.5}
              color={accent ?? colors.gold}
              numberOfLines={1}
            >
              {eyebrow.toUpperCase()}
            </Text>
            <Text
              accessibilityRole="header"
              size={isFigure ? 'display' : 'heading'}
              weight="extrabold"
              color={colors.onBrand}
            >
              {title}
            </Text>
            {subtitle ? (
              <Text size="small" weight="medium" color={colors.onBrandMuted}>
                {subtitle}
              </Text>
            ) : null}
          </View>
        </View>
        {children}
      </BrandGround>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl + 6, backgroundColor: palette.navy, ...shadows.nav },
  hero: { gap: 16, padding: 18, borderRadius: radius.xxl + 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
}));
