import { Pressable } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface Props {
  label: string;
  onPress: () => void;
  icon?: IconName;
}

export function AddRowButton({ label, onPress, icon = 'add' }: Props) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={18} color={colors.brandInk} />
      <Text size="small" weight="bold" color={colors.brandInk}>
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
    gap: 8,
    minHeight: 46,
    marginTop: 10,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.borderStrong,
    borderRadius: radius.lg,
  },
  pressed: { opacity: 0.7 },
}));
