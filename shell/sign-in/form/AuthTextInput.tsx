import type { Ref } from 'react';
import type { TextInputProps, TextStyle } from 'react-native';
import { Platform, TextInput } from 'react-native';

import { bodyFonts } from '@/theme';
import { asTyped, fromLeft } from '@/ui/form/field/KitInput';
import { useFigures } from '@/ui/form/field/useFigures';

import { authTheme } from '../look/authTheme';

/** What the keyboard's return key does. */
export type ReturnKey = Pick<TextInputProps, 'onSubmitEditing' | 'returnKeyType' | 'submitBehavior'>;

/** The key leads to the next field, and the keyboard stays. */
export const NEXT_FIELD: ReturnKey = { returnKeyType: 'next', submitBehavior: 'submit' };

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The bare input of the signed-out fields. All of them take what reads from the left in every language. */
export function AuthTextInput({ style, onBlur, ...input }: Props) {
  const { value, onChangeText, settle } = useFigures(input);
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      keyboardAppearance="dark"
      placeholderTextColor={authTheme.textMuted}
      selectionColor={authTheme.gold}
      maxFontSizeMultiplier={1.2}
      {...input}
      value={value}
      onChangeText={onChangeText}
      onBlur={(event) => {
        onBlur?.(event);
        settle?.();
      }}
      style={[INPUT, { fontFamily: bodyFonts.medium }, fromLeft, asTyped(input.keyboardType), style]}
    />
  );
}

const INPUT: TextStyle = {
  flex: 1,
  minWidth: 0,
  height: '100%',
  padding: 0,
  fontSize: 14,
  color: authTheme.fieldText,
  ...Platform.select({
    web: {
      // The frame shows the focus.
      outlineStyle: 'none',
      // Otherwise a browser paints what it fills in for the user pale blue.
      colorScheme: 'dark',
      transition: 'background-color 9999999s',
    } as object,
  }),
};
