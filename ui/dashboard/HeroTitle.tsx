/*
 * Draws a hero's title in one of two layouts: a heading with its subtitle beneath, or a large
 * figure with the subtitle beside it. While loading, a skeleton takes the place of the title
 * alone, and a subtitle that is already known stays visible.
 */
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Skeleton } from '@/ui/state/Skeleton';

export interface HeroTitleProps {
  title: string;
  /**
   * An empty string draws nothing, as if it were left out.
   */
  subtitle?: string;
  /** A large figure with its subtitle beside it. */
  display?: boolean;
  loading?: boolean;
}

/**
 * The skeleton's height and margins make up one line of text, so nothing jumps when the title
 * arrives: 38 + 2 * 5 = 48 for the figure of size 40, and 19 + 2 * 3 = 25 for the heading of size
 * 20, before scaling.
 */
export function HeroTitle({ title, subtitle, display = false, loading = false }: HeroTitleProps) {
  return (
    <View style={display ? styles.beside : styles.under}>
      {loading ? (
        <Skeleton
          tone="brand"
          width={display ? scale(132) : '72%'}
          height={scale(display ? 38 : 19)}
          style={display ? styles.figure : styles.skeleton}
        />
      ) : (
        <Text
          size={scale(display ? 40 : 20)}
          weight="extrabold"
          tracking={display ? -1.4 : -0.4}
          color={colors.onBrand}
          numberOfLines={display ? 1 : 2}
          accessibilityRole="header"
        >
          {title}
        </Text>
      )}
      {subtitle ? (
        <Text
          size={scale(12.5)}
          weight="medium"
          color={colors.onBrandMuted}
          numberOfLines={display ? 2 : 1}
          style={display && styles.subtitle}
        >
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The subtitle's bottom margin lifts it from the row's lower edge towards the foot of the figure.
 */
const styles = themedStyleSheet(() => ({
  beside: { flexDirection: 'row', alignItems: 'flex-end', gap: scale(10), marginTop: scale(8) },
  under: { gap: scale(3), marginTop: scale(8) },
  subtitle: { flex: 1, marginBottom: scale(7) },
  // With them a box is as high as the line that it stands for.
  figure: { marginVertical: scale(5) },
  skeleton: { marginVertical: scale(3) },
}));
