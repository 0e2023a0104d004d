import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { heardAs } from '@/ui/base/heardAs';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Skeleton } from '@/ui/state/Skeleton';
import { BrandGround } from '@/ui/surface/BrandGround';
import { HeroGlow } from '@/ui/surface/Glow';
import { IconChip } from '@/ui/surface/IconChip';

export interface HeroStat {
  key: string;
  icon?: IconName;
  label: string;
  value: string | number;
  loading?: boolean;
}

interface Props {
  eyebrow?: string;
  title: string;
  /** The title is the figure that all is about. */
  isFigure?: boolean;
  subtitle?: string;
  icon?: IconName;
  /** In place of the club's gold. */
  accent?: string | null;
  stats?: readonly HeroStat[];
  /** Beside the figures: what can be done here. */
  action?: ReactNode;
  children?: ReactNode;
}

const CREST = { size: 180, top: -34, end: -40, opacity: 0.1 };

/** The head of a tool of the club: what it is, and its figures at a glance. */
export function ModuleHero({
  eyebrow,
  title,
  isFigure = false,
  subtitle,
  icon,
  accent,
  stats = [],
  action,
  children,
}: Props) {
  return (
    <View style={styles.raised}>
      <BrandGround crest={CREST} style={styles.hero}>
        <HeroGlow />
        <View style={styles.head}>
          {icon && <IconChip name={icon} size={42} background={colors.brandFillStrong} color={colors.gold} />}
          <View style={styles.words}>
            {eyebrow ? (
              <Text
                size="micro"
                weight="extrabold"
                tracking={1.5}
                color={accent ?? colors.gold}
                numberOfLines={1}
              >
                {eyebrow.toUpperCase()}
              </Text>
            ) : null}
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
        {stats.length > 0 && (
          <View style={styles.stats}>
            {stats.map((stat) => (
              <Stat key={stat.key} stat={stat} />
            ))}
            {action}
          </View>
        )}
        {children}
      </BrandGround>
    </View>
  );
}

function Stat({ stat: { icon, label, value, loading = false } }: { stat: HeroStat }) {
  // A single word is rather smaller than broken.
  const isWord = !label.includes(' ');
  return (
    <View {...heardAs(loading ? label : `${value} ${label}`)} style={styles.stat}>
      {icon && <Icon name={icon} size={18} color={colors.gold} />}
      {loading ? (
        <Skeleton tone="brand" width={38} height={17} style={styles.coming} />
      ) : (
        <Text size="heading" weight="extrabold" color={colors.onBrand} numberOfLines={1} adjustsFontSizeToFit>
          {value}
        </Text>
      )}
      <Text
        size="micro"
        weight="bold"
        align="center"
        color={colors.onBrandFaint}
        numberOfLines={isWord ? 1 : 2}
        adjustsFontSizeToFit={isWord}
      >
        {label.toUpperCase()}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl + 6, backgroundColor: palette.navy, ...shadows.nav },
  hero: { gap: 16, padding: 18, borderRadius: radius.xxl + 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  stats: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  stat: {
    flexGrow: 1,
    flexBasis: '28%',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 10,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: palette.brandBorder,
    borderRadius: radius.lg,
    backgroundColor: palette.brandFill,
  },
  coming: { marginVertical: 2 },
}));
