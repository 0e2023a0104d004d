import { Pressable, View } from 'react-native';

import { FeatureGate } from '@/core/accessHooks';
import type { FeatureKey } from '@/core/featureKeys';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  title: string;
  add: { feature: FeatureKey; label: string; a11yLabel: string; onPress: () => void };
}

/** Names a list, beside the way to add to it. */
export function SectionHead({ title, add }: Props) {
  return (
    <View style={styles.row}>
      <Text size="heading" weight="extrabold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <FeatureGate feature={add.feature}>
        <Pressable
          onPress={add.onPress}
          accessibilityRole="button"
          accessibilityLabel={add.a11yLabel}
          style={({ pressed }) => [styles.add, pressed && styles.pressed]}
        >
          <Icon name="add" size={17} color={colors.gold} />
          <Text size="small" weight="extrabold" color={colors.onBrand}>
            {add.label}
          </Text>
        </Pressable>
      </FeatureGate>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flex: 1 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: radius.pill,
    backgroundColor: palette.navy,
  },
  pressed: { opacity: 0.72 },
}));
