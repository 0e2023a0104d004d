import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { colors } from '@/theme';

import { useNameInRow } from './rowName';
import { Text } from './Text';

interface Props extends Pick<ComponentProps<typeof Text>, 'size' | 'weight' | 'color'> {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** Words to press. They take the room of a line, and are found by a thumb all the same. */
export function TextButton({ label, onPress, disabled = false, ...look }: Props) {
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(label)}
      aria-disabled={disabled}
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.faded]}
    >
      <Text size="small" weight="bold" color={colors.accentInk} numberOfLines={1} {...look}>
        {label}
      </Text>
    </Pressable>
  );
}

const REACH = { vertical: 13, horizontal: 8 };

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    minHeight: 44,
    marginVertical: -REACH.vertical,
    marginHorizontal: -REACH.horizontal,
    paddingHorizontal: REACH.horizontal,
  },
  faded: { opacity: 0.6 },
});
