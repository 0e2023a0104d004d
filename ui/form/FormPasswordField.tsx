import { useState } from 'react';
import { Pressable } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { themedStyleSheet } from '@/theme';

import { ControlChip } from './ControlChip';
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
}

export function FormPasswordField({ label, value, onChangeText, placeholder, required = true, hint }: Props) {
  const { t } = useTranslation();
  const [shown, setShown] = useState(false);
  const name = label ?? t('auth.password');
  return (
    <FormField label={name} required={required} hint={hint}>
      {(focused, setFocused) => (
        <InputShell focused={focused} style={styles.shell}>
          <KitInput
            value={value}
            onChangeText={onChangeText}
            placeholder={placeholder ?? t('auth.password')}
            accessibilityLabel={name}
            secureTextEntry={!shown}
            autoCapitalize="none"
            autoCorrect={false}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
          />
          <Pressable
            onPress={() => setShown(!shown)}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel={t(shown ? 'auth.a11y.hidePassword' : 'auth.a11y.showPassword')}
            style={({ pressed }) => [styles.eye, pressed && styles.pressed]}
          >
            <ControlChip icon={shown ? 'visibility_off' : 'visibility'} />
          </Pressable>
        </InputShell>
      )}
    </FormField>
  );
}

const styles = themedStyleSheet(() => ({
  shell: { paddingVertical: 0 },
  eye: { borderRadius: 9 },
  pressed: { opacity: 0.72 },
}));
