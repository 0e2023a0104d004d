/*
 * Draws a password input that starts hidden, with a button beside it that shows or hides the text.
 * The owner keeps the text through `value` and `onChangeText`; only whether it is shown is held
 * here. The props not used by the input go on to FormField in `field`, of which `error` also marks
 * the shell as invalid.
 */
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { RowName } from '@/ui/base/rowName';

import { FormField } from './FormField';
import { InputShell } from './InputShell';
import { KitInput } from './KitInput';

interface Props {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  required?: boolean;
  hint?: string;
  error?: string;
  /** Lets the device fill it in, or remember it. */
  autoComplete?: 'current-password' | 'new-password';
}

export function FormPasswordField({
  label,
  value,
  onChangeText,
  placeholder,
  autoComplete,
  ...field
}: Props) {
  const { t } = useTranslation();
  // Goes into `secureTextEntry` inverted: false hides the text and offers 'visibility', true shows
  // it and offers 'visibility_off'.
  const [shown, setShown] = useState(false);
  // Serves as the label and as the row name around the button, so the two can't differ.
  const name = label ?? t('auth.password');
  return (
    <FormField {...field} label={name}>
      {({ focused, input }) => (
        <InputShell focused={focused} invalid={!!field.error} style={{ paddingVertical: 0 }}>
          <KitInput
            {...input}
            value={value}
            onChangeText={onChangeText}
            placeholder={placeholder ?? t('auth.password')}
            secureTextEntry={!shown}
            autoComplete={autoComplete}
            autoCapitalize="none"
          />
          <RowName value={name}>
            <IconButton
              icon={shown ? 'visibility_off' : 'visibility'}
              label={t(shown ? 'auth.a11y.hidePassword' : 'auth.a11y.showPassword')}
              onPress={() => setShown(!shown)}
              size={30}
              rounded={9}
              iconSize={18}
              background={colors.tintNavy}
            />
          </RowName>
        </InputShell>
      )}
    </FormField>
  );
}
