/*
 * Draws a bordered button with an optional icon before its label, and passes each tap straight to
 * the caller. It keeps no state beyond the pressed look that Pressable reports.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { authTheme } from '../look/authTheme';

interface Props {
  label: string;
  onPress: () => void;
  icon?: IconName;
}

/**
 * It has no disabled or busy mode, so a caller whose action must not overlap has to hold back
 * repeated taps itself.
 */
export function GhostButton({ label, onPress, icon }: Props) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {icon && <Icon name={icon} size={20} color={authTheme.gold} />}
      <Text family="body" weight="bold" size="title" color={authTheme.white}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The pressed style is applied after the button style, so its background replaces the resting one.
 */
const styles = StyleSheet.create({
  button: {
    height: 57,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 9,
    borderWidth: 1,
    borderColor: authTheme.ghostBorder,
    borderRadius: 18,
    backgroundColor: authTheme.ghostBg,
  },
  pressed: { backgroundColor: authTheme.ghostPressed },
});
