/*
 * Draws the general text field of a form, on one line with an optional icon, or as a FormTextArea
 * when `multiline` is set. On one line the props first pass through `useFigures`, whose results
 * override the caller's and whose error goes before the owner's.
 */
import type { TextInputProps } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { colors, themedStyleSheet } from '@/theme';

import { FormField } from './FormField';
import { FormTextArea } from './FormTextArea';
import { InputShell } from './InputShell';
import { KitInput } from './KitInput';
import { useFigures } from './useFigures';

interface Props extends Pick<
  TextInputProps,
  | 'placeholder'
  | 'keyboardType'
  | 'inputMode'
  | 'secureTextEntry'
  | 'autoCapitalize'
  | 'multiline'
  | 'maxLength'
  | 'editable'
  | 'autoFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'submitBehavior'
> {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  required?: boolean;
  hint?: string;
  error?: string;
  icon?: IconName;
}

export function FormTextInput({
  label,
  required,
  hint,
  error,
  icon,
  multiline = false,
  editable = true,
  onBlur,
  ...input
}: Props) {
  // Called before the branch below, as hooks have to run in the same order at each render, even if
  // `multiline` changes.
  const { error: unfit, ...typing } = useFigures(input);
  const wrong = unfit ?? error;
  if (multiline) {
    const { value, onChangeText, placeholder, maxLength } = input;
    // Picked one by one: the keyboard, icon, blur and `editable` settings belong to the single
    // line and don't reach the text area.
    const text = { value, onChangeText, placeholder, maxLength };
    return <FormTextArea label={label} required={required} hint={hint} error={error} {...text} />;
  }
  return (
    <FormField label={label} required={required} hint={hint} error={wrong}>
      {({ focused, input: control }) => (
        <InputShell focused={focused} invalid={!!wrong} style={[styles.shell, !editable && styles.locked]}>
          {icon && <Icon name={icon} size={17} color={focused ? colors.brandInk : colors.mutedAlt} />}
          <KitInput
            {...input}
            {...typing}
            editable={editable}
            {...control}
            onBlur={(event) => {
              // This handler replaces the one spread from `control`, so it has to call that
              // itself, or FormField would miss the blur. The owner's comes second.
              control.onBlur?.(event);
              onBlur?.(event);
            }}
            aria-disabled={!editable}
          />
        </InputShell>
      )}
    </FormField>
  );
}

const styles = themedStyleSheet((colors) => ({
  shell: { paddingVertical: 0 },
  locked: { backgroundColor: colors.tintNeutral, opacity: 0.85 },
}));
