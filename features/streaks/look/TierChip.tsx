import { Pressable, View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { TIER_METALS } from '@/theme/tierMetals';
import type { TierKey } from '@/theme/tierMetals';

import { Medallion } from './Medallion';

interface Props {
  tier: TierKey | null;
  label: string;
  onPress?: () => void;
}

export function TierChip({ tier, label, onPress }: Props) {
  const backgroundColor = tier ? TIER_METALS[tier].light : colors.tintNeutral;
  return (
    <Pressable
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole={onPress && 'button'}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
    >
      <View style={[styles.chip, { backgroundColor }]}>
        {tier ? (
          <Medallion tier={tier} size={15} earned />
        ) : (
          <Icon name="lock" size={13} color={colors.faint} />
        )}
        <Text size="caption" weight="bold" color={tier ? TIER_METALS[tier].ink : colors.muted}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  // A thumb finds more than the chip.
  touch: { marginVertical: -6, paddingVertical: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: radius.pill,
  },
  pressed: { opacity: 0.85, transform: [{ translateY: 1 }] },
}));
