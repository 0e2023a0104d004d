/*
 * Draws the gold main button in two sizes, with a label and optional icon, or a spinner in their
 * place while loading. The outer Pressable takes taps and carries the shadow and the pressed and
 * dimmed looks, while the gold fill inside clips its content to the rounded shape. In the hero
 * size an active button also gets a moving band of light, drawn first so that the text stays above
 * it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { withAlpha } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { useMotion } from '@/ui/base/motion';
import type { Motion } from '@/ui/base/motion';
import { Moving } from '@/ui/base/Moving';
import { Text } from '@/ui/base/Text';

import { authTheme } from '../look/authTheme';
import { GoldFill } from './gold';

interface Props {
  label: string;
  onPress: () => void;
  icon?: IconName;
  loading?: boolean;
  disabled?: boolean;
  /**
   * Each name is also a key in the styles, where it must supply height and borderRadius; the fill
   * reads the radius from there.
   */
  size?: 'card' | 'hero';
}

export function PrimaryButton({
  label,
  onPress,
  icon,
  loading = false,
  disabled = false,
  size = 'card',
}: Props) {
  // Loading disables the button too, so a second tap can't fire while the parent reports work in
  // progress. The label remains the accessible name when the spinner replaces the text.
  const off = disabled || loading;
  const hero = size === 'hero';
  return (
    <Pressable
      onPress={onPress}
      disabled={off}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={off}
      aria-busy={loading}
      style={({ pressed }) => [styles.button, styles[size], pressed && styles.pressed, off && styles.off]}
    >
      <GoldFill style={[styles.fill, { borderRadius: styles[size].borderRadius }]}>
        {hero && !off && <Sheen />}
        <View style={styles.edge} />
        {loading ? (
          <ActivityIndicator color={authTheme.onGold} />
        ) : (
          <>
            <Text
              family="body"
              weight="extrabold"
              size="title"
              color={authTheme.onGold}
              tracking={hero ? -0.16 : undefined}
            >
              {label}
            </Text>
            {icon && <Icon name={icon} size={20} color={authTheme.onGold} />}
          </>
        )}
      </GoldFill>
    </Pressable>
  );
}

// In parts of the band's own width, which is 0.38 of the button's: from beyond one side to beyond the other.
const CROSSING: Motion = {
  animationName: {
    '0%': {
      transform: [{ translateX: '-342%' }, { skewX: '-18deg' }],
      animationTimingFunction: 'ease-in-out',
    },
    '55%': { transform: [{ translateX: '605%' }, { skewX: '-18deg' }] },
    '100%': { transform: [{ translateX: '605%' }, { skewX: '-18deg' }] },
  },
  animationDuration: 4600,
  animationIterationCount: 'infinite',
};

/** A reflection that wanders across the button. */
function Sheen() {
  // No motion means no band at all, rather than one standing still. With a button 300 wide the
  // band is 114 wide and travels from about -390 to 690. It crosses in the first 55% of 4600 ms,
  // about 2530 ms, then waits beyond the edge for the remaining 2070 ms.
  const motion = useMotion(CROSSING);
  if (!motion) return null;
  return (
    <Moving style={styles.sheen} motion={motion}>
      <LinearGradient
        colors={[authTheme.sheenFade, authTheme.sheenPeak, authTheme.sheenFade]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Moving>
  );
}

/**
 * The fill's overflow must stay hidden, or the band would show outside the button on its way
 * across. Both the band's width of 38% and the percentages in CROSSING depend on each other, so
 * change them together.
 */
const styles = StyleSheet.create({
  button: {},
  hero: {
    height: 57,
    borderRadius: 18,
    boxShadow: `0px 12px 28px ${withAlpha(authTheme.gold, 0.3)}`,
  },
  card: {
    height: 55,
    marginTop: 2,
    borderRadius: 16,
    boxShadow: `0px 10px 24px ${withAlpha(authTheme.gold, 0.26)}`,
  },
  pressed: { transform: [{ scale: 0.99 }] },
  off: { opacity: 0.5 },
  fill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 9,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 1, backgroundColor: authTheme.sheenPeak },
  sheen: { position: 'absolute', top: 0, bottom: 0, start: 0, width: '38%' },
});
