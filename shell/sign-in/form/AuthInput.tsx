/*
 * Draws one labelled field of the signed-out forms, with a note below for its error or hint. The
 * text belongs to the caller; focus and masking are the only state kept here. Error, validity and
 * focus are folded into a single state that goes to the frame and picks the icon's colour.
 */
import type { ReactNode, Ref } from 'react';
import { useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { atStart } from '@/ui/form/field/KitInput';

import { authTheme } from '../look/authTheme';
import { AuthTextInput } from './AuthTextInput';
import type { ReturnKey } from './AuthTextInput';
import { FieldFrame, FieldLabel, FieldNote, fieldState } from './FieldFrame';

/**
 * onFocus is not among these, since the field uses it to track its own focus.
 */
type InputProps = Pick<
  TextInputProps,
  'autoCapitalize' | 'autoComplete' | 'keyboardType' | 'maxLength' | 'onBlur' | 'placeholder' | 'textAlign'
>;

interface Props extends InputProps, ReturnKey {
  ref?: Ref<TextInput>;
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  icon?: IconName;
  /** In the icon's place. */
  leading?: ReactNode;
  secure?: boolean;
  hint?: string;
  error?: string | null;
  valid?: boolean;
}

export function AuthInput({
  label,
  icon,
  leading,
  secure = false,
  hint,
  error,
  valid = false,
  onBlur,
  textAlign,
  ...input
}: Props) {
  const { t } = useTranslation();
  const [focused, setFocused] = useState(false);
  // Takes secure from the first render only: a later change adds or removes the eye button but
  // leaves the masking as it was.
  const [masked, setMasked] = useState(secure);
  const state = fieldState(error, valid, focused);

  // A given leading replaces the icon. A secure field has the eye button at its end, so it shows
  // no tick even when valid. Passing textAlign also spaces the characters out and drops the
  // atStart() style.
  return (
    <View>
      <FieldLabel>{label}</FieldLabel>
      <FieldFrame state={state}>
        {leading ?? (icon && <Icon name={icon} size={20} color={ICON_COLORS[state]} />)}
        <AuthTextInput
          {...input}
          accessibilityLabel={label}
          secureTextEntry={masked}
          onFocus={() => setFocused(true)}
          onBlur={(event) => {
            // The spread props no longer hold onBlur, so the caller's handler has to be called
            // here by hand.
            setFocused(false);
            onBlur?.(event);
          }}
          textAlign={textAlign}
          style={textAlign ? styles.spaced : atStart()}
        />
        {secure ? (
          <Pressable
            onPress={() => setMasked(!masked)}
            accessibilityRole="button"
            accessibilityLabel={t(masked ? 'auth.a11y.showPassword' : 'auth.a11y.hidePassword')}
            style={styles.eye}
          >
            <Icon name={masked ? 'visibility_off' : 'visibility'} size={20} color={authTheme.textSecondary} />
          </Pressable>
        ) : (
          state === 'valid' && <Icon name="check_circle" size={19} color={authTheme.validText} />
        )}
      </FieldFrame>
      <FieldNote error={error} hint={hint} />
    </View>
  );
}

/**
 * Needs a colour for each state of the field. An error leaves the icon in its idle colour.
 */
const ICON_COLORS = {
  idle: authTheme.textSecondary,
  focused: authTheme.gold,
  valid: authTheme.validText,
  error: authTheme.textSecondary,
};

const styles = StyleSheet.create({
  spaced: { letterSpacing: 4 },
  // Reaches 10 beyond the glyph on each side, into the frame's own margin.
  eye: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginEnd: -12 },
});
