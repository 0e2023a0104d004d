import type { Ref } from 'react';
import type { TextInputProps } from 'react-native';
import { TextInput } from 'react-native';

import { activeAppearance, bodyFonts, colors, themedStyleSheet } from '@/theme';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  size?: number;
}

// Numbers and addresses read from the left in every language.
const READS_FROM_LEFT = new Set<TextInputProps['keyboardType']>([
  'phone-pad',
  'email-address',
  'url',
  'numeric',
  'number-pad',
  'decimal-pad',
]);

/** The bare text input of every field; its shell draws the border and the focus. */
export function KitInput({ size = 14, style, ...input }: Props) {
  return (
    <TextInput
      keyboardAppearance={activeAppearance()}
      placeholderTextColor={colors.faint}
      selectionColor={colors.brandInk}
      maxFontSizeMultiplier={1.2}
      {...input}
      style={[
        styles.input,
        { fontSize: size },
        READS_FROM_LEFT.has(input.keyboardType) && styles.fromLeft,
        style,
      ]}
    />
  );
}

const styles = themedStyleSheet(() => ({
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 30,
    padding: 0,
    fontFamily: bodyFonts.medium,
    color: colors.ink,
    outlineWidth: 0,
  },
  fromLeft: { direction: 'ltr', writingDirection: 'ltr' },
}));
