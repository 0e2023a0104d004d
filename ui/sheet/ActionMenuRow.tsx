import { Pressable, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';

import type { SheetAction } from './actions';
import { toneColors } from './tones';

export function ActionMenuRow({ action, onPress }: { action: SheetAction; onPress: () => void }) {
  const { label, accessibilityLabel, subtitle, icon, tone, disabled } = action;
  const danger = tone === 'danger';
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}
    >
      {icon && <IconChip name={icon} size={40} {...toneColors(danger ? 'negative' : tone)} />}
      <View style={styles.texts}>
        <Text weight="bold" color={danger ? colors.red : colors.ink}>
          {label}
        </Text>
        {subtitle ? (
          <Text size="caption" color={colors.muted}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <Icon name="chevron_right" size={20} color={colors.faint} />
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    // Puts the labels under the record's name.
    gap: 18,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderRadius: radius.md,
    outlineOffset: -2,
  },
  texts: { flex: 1, gap: 1 },
  pressed: { backgroundColor: palette.tintNeutral },
  disabled: { opacity: 0.42 },
}));
