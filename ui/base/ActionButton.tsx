import { ActivityIndicator, Pressable } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import type { IconName } from './Icon';

interface Props {
  icon: IconName;
  label: string;
  a11yLabel: string;
  onPress: () => void;
  disabled?: boolean;
  /** What it began is still under way. */
  busy?: boolean;
}

/** Several share their row equally. */
export function ActionButton({ icon, label, a11yLabel, onPress, disabled = false, busy = false }: Props) {
  const off = disabled || busy;
  return (
    <Pressable
      onPress={onPress}
      disabled={off}
      accessibilityRole="button"
      accessibilityLabel={a11yLabel}
      aria-disabled={off}
      aria-busy={busy}
      style={({ pressed }) => [styles.button, off && styles.disabled, pressed && styles.pressed]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={colors.gold} />
      ) : (
        <Icon name={icon} size={18} color={colors.gold} />
      )}
      <Text size="small" weight="extrabold" color={colors.onBrand} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.navy,
  },
  label: { flexShrink: 1 },
  disabled: { opacity: 0.42 },
  pressed: { opacity: 0.72 },
}));
