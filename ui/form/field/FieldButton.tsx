import type { ReactNode } from 'react';
import { useId } from 'react';
import { Pressable, View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';
import { useNameInRow } from '@/ui/base/rowName';

import type { FieldWords } from './FormField';
import { InputShell } from './InputShell';

interface Props {
  accessibilityLabel: string;
  /** The value in words, for those who hear it. */
  spoken: string;
  words?: FieldWords;
  onPress: () => void;
  /** Whether the list that belongs to it is open. */
  expanded?: boolean;
  disabled?: boolean;
  focused?: boolean;
  invalid?: boolean;
  compact?: boolean;
  /** Shows what a press opens. */
  mark: ReactNode;
  children: ReactNode;
}

/** A field that is filled by choosing: a press opens what there is to choose from. */
export function FieldButton({
  accessibilityLabel,
  spoken,
  words,
  onPress,
  expanded,
  disabled,
  mark,
  ...props
}: Props) {
  const contentId = useId();
  // Phones read the value after the name, browsers only as a description.
  const description = [contentId, words?.['aria-describedby']].filter(Boolean).join(' ');
  const value = { 'aria-valuetext': spoken, 'aria-describedby': description };
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(accessibilityLabel)}
      accessibilityHint={words?.accessibilityHint}
      aria-expanded={expanded}
      aria-disabled={disabled}
      {...value}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <InputShell
        focused={props.focused}
        invalid={props.invalid}
        compact={props.compact}
        style={disabled && styles.disabled}
      >
        <View id={contentId} style={styles.content}>
          {props.children}
        </View>
        {mark}
      </InputShell>
    </Pressable>
  );
}

const styles = themedStyleSheet((colors) => ({
  button: { borderRadius: radius.lg },
  pressed: { opacity: 0.72 },
  disabled: { backgroundColor: colors.canvasAlt, opacity: 0.7 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
}));
