/*
 * Draws a dashed button that asks its owner to add something to a form. The owner does the adding
 * in `onPress`; the button itself only guards against a second tap that would land on whatever has
 * just appeared in its place.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { ignoreDouble } from '@/ui/base/strayTap';
import { Text } from '@/ui/base/Text';

interface Props {
  icon?: IconName;
  label: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress: () => void;
  /**
   * Applied last, so it wins over the button's own styles, including those for the disabled and
   * the pressed state.
   */
  style?: StyleProp<ViewStyle>;
}

/** The place of the next thing that a form gathers. */
export function AddRowButton({
  icon = 'add',
  label,
  accessibilityLabel,
  disabled = false,
  onPress,
  style,
}: Props) {
  return (
    <Pressable
      onPress={() => {
        // What it adds takes its place.
        ignoreDouble();
        // Runs after the guard, which is thus set before the owner can change what lies under the
        // finger.
        onPress();
      }}
      disabled={disabled}
      accessibilityRole="button"
      aria-disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      style={({ pressed }) => [styles.button, disabled && styles.off, pressed && styles.pressed, style]}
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
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.borderStrong,
    borderRadius: radius.lg,
  },
  off: { opacity: 0.42 },
  pressed: { opacity: 0.7 },
}));
