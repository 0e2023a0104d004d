import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { BrandGround } from '@/ui/surface/BrandGround';
import { HeroGlow } from '@/ui/surface/Glow';

interface Props {
  eyebrow: string;
  title: string;
  subtitle: string;
  /** The title is a price. */
  display?: boolean;
  accent: string | null;
}

const CREST = { size: 170, top: -30, end: -36, opacity: 0.09 };

/** What is being booked. */
export const FacilityHero = ({ eyebrow, title, subtitle, display = false, accent }: Props) => (
  <View style={styles.raised}>
    <BrandGround crest={CREST} style={styles.hero}>
      <HeroGlow />
      <View style={styles.eyebrow}>
        <View style={[styles.rule, { backgroundColor: accent ?? colors.gold }]} />
        <Text size="micro" weight="extrabold" tracking={1.5} color={accent ?? colors.gold} numberOfLines={1}>
          {eyebrow.toUpperCase()}
        </Text>
      </View>
      <Text
        accessibilityRole="header"
        size={display ? 'display' : 'figure'}
        weight="extrabold"
        color={colors.onBrand}
        numberOfLines={2}
      >
        {title}
      </Text>
      <Text size="small" weight="medium" color={colors.onBrandMuted} numberOfLines={2}>
        {subtitle}
      </Text>
    </BrandGround>
  </View>
);

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl + 6, backgroundColor: palette.navy, ...shadows.nav },
  hero: { gap: 5, padding: 20, borderRadius: radius.xxl + 6 },
  eyebrow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rule: { width: 18, height: 2, borderRadius: 1 },
}));
