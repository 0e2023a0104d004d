import { Pressable } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  label: string;
  look?: 'filled' | 'outlined' | 'danger';
  icon?: IconName;
  disabled?: boolean;
  onPress: () => void;
}

export function DialogButton({ label, look = 'filled', icon, disabled = false, onPress }: Props) {
  const ink = { filled: colors.onBrand, outlined: colors.inkSoft, danger: colors.red }[look];
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={disabled}
      style={({ pressed }) => [
        styles.button,
        styles[look],
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      {icon && <Icon name={icon} size={17} color={ink} />}
      <Text align="center" weight="extrabold" size={13} color={ink} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    minHeight: 46,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 15,
    borderWidth: 1,
  },
  filled: { backgroundColor: palette.navy, borderColor: palette.navy },
  outlined: { backgroundColor: palette.surface, borderColor: palette.borderStrong },
  danger: { backgroundColor: palette.surface, borderColor: palette.tintRed },
  pressed: { opacity: 0.85 },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1 },
}));
