/*
 * Draws the button that shows a select's value while its list is closed, and reports presses to
 * its owner. It keeps no state: `open` turns the arrow, gives the shell its focused look and tells
 * screen readers whether the list is expanded. The content is `children` if there are some,
 * otherwise the value or the placeholder.
 */
import type { ReactNode } from 'react';
import { useId } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';

import { Text } from '@/ui/base/Text';
import { colors, radius, themedStyleSheet } from '@/theme';

import { ControlChip } from './ControlChip';
import { InputShell } from './InputShell';

interface Props {
  /**
   * Nothing chosen must come as null: an empty string is not replaced by the placeholder and would
   * leave the line blank.
   */
  value: string | null;
  placeholder: string;
  open: boolean;
  /**
   * Still called while `busy`, which only swaps the arrow for a spinner; `disabled` is what stops
   * presses.
   */
  onPress: () => void;
  accessibilityLabel?: string;
  disabled?: boolean;
  /** The options are still coming. */
  busy?: boolean;
  /** Drawn in place of the value. */
  children?: ReactNode;
}

/** The closed face of a select. */
export function SelectTrigger({
  value,
  placeholder,
  open,
  onPress,
  disabled = false,
  busy = false,
  ...props
}: Props) {
  // Ties the button to the view around its content, so that a browser can read what is drawn there
  // as the description.
  const contentId = useId();
  // Phones read the value out by itself, browsers only as a description.
  const described = { 'aria-valuetext': value ?? placeholder, 'aria-describedby': contentId };
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel ?? placeholder}
      aria-expanded={open}
      aria-disabled={disabled}
      {...described}
      style={({ pressed }) => [styles.trigger, pressed && styles.pressed]}
    >
      <InputShell focused={open} style={disabled && styles.disabled}>
        <View id={contentId} style={styles.content}>
          {props.children || (
            <Text
              weight={value ? 'semibold' : 'regular'}
              color={value ? colors.ink : colors.faint}
              numberOfLines={1}
              style={styles.value}
            >
              {value ?? placeholder}
            </Text>
          )}
        </View>
        {busy ? (
          <ActivityIndicator size="small" color={colors.brandInk} />
        ) : (
          <ControlChip icon={open ? 'expand_less' : 'expand_more'} />
        )}
      </InputShell>
    </Pressable>
  );
}

const styles = themedStyleSheet((colors) => ({
  trigger: { borderRadius: radius.lg },
  pressed: { opacity: 0.72 },
  disabled: { backgroundColor: colors.canvasAlt, opacity: 0.7 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1 },
}));
