/*
 * Draws a text input of several lines inside the usual label, hint and error. The owner holds the
 * text, and FormField supplies the focus and the control's props.
 */
import type { TextInputProps } from 'react-native';

import { themedStyleSheet } from '@/theme';

import { FormField } from './FormField';
import { InputShell } from './InputShell';
import { KitInput } from './KitInput';

interface Props extends Pick<TextInputProps, 'placeholder' | 'maxLength' | 'autoFocus'> {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  required?: boolean;
  hint?: string;
  error?: string;
  minHeight?: number;
}

/**
 * `minHeight` applies to the shell, not to the text. `control` is spread after the caller's props,
 * so FormField has the last word where both set one.
 */
export function FormTextArea({ label, required, hint, error, minHeight = 104, ...input }: Props) {
  return (
    <FormField label={label} required={required} hint={hint} error={error}>
      {({ focused, input: control }) => (
        <InputShell focused={focused} invalid={!!error} style={[styles.shell, { minHeight }]}>
          <KitInput {...input} multiline {...control} style={styles.input} />
        </InputShell>
      )}
    </FormField>
  );
}

/**
 * Stretching lets the input fill the shell's height, and the vertical padding sits in the input
 * instead of the shell.
 */
const styles = themedStyleSheet(() => ({
  shell: { alignItems: 'stretch', paddingVertical: 0 },
  input: { paddingVertical: 11, textAlignVertical: 'top', lineHeight: 20 },
}));
