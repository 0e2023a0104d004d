import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import { chipTone, toneColors } from './tones';
import type { StatusChip } from './tones';

/** A status on the brand's ground, where only the dot can carry its colour. */
export function GlassStatus({ status }: { status: StatusChip }) {
  const tone = chipTone(status);
  const dotColor = status.dotColor ?? (tone === 'neutral' ? colors.gold : toneColors(tone).color);
  return <GlassPill label={status.label.toUpperCase()} dotColor={status.hideDot ? undefined : dotColor} />;
}

/** A word or two on the brand's ground. */
export function GlassPill({ label, dotColor }: { label: string; dotColor?: string }) {
  return (
    <View style={styles.pill}>
      {dotColor && <View style={[styles.dot, { backgroundColor: dotColor }]} />}
      <Text size="micro" weight="extrabold" tracking={0.8} color={colors.onBrand} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    marginTop: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: palette.brandBorder,
    backgroundColor: palette.brandFillStrong,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
}));
