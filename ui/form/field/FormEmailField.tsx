/*
 * Sets up the form's text input for an e-mail address, with a fitting keyboard and no automatic
 * capitals, and checks the value on each render.
 */
import type { ComponentProps } from 'react';

import { isEmail } from '@/core/words/email';
import { useTranslation } from '@/i18n/useTranslation';

import { FormTextInput } from './FormTextInput';

interface Props extends Pick<
  ComponentProps<typeof FormTextInput>,
  'value' | 'onChangeText' | 'required' | 'hint' | 'placeholder'
> {
  label?: string;
}

/** An e-mail address; one that isn't says so. */
export function FormEmailField({ label, placeholder = 'name@example.com', ...field }: Props) {
  const { t } = useTranslation();
  // Blank input brings no error, so a field not yet filled isn't marked as wrong.
  const { value } = field;
  return (
    <FormTextInput
      {...field}
      label={label ?? t('common.email')}
      placeholder={placeholder}
      keyboardType="email-address"
      autoCapitalize="none"
      error={value.trim() && !isEmail(value) ? t('athletes.form.emailInvalid') : undefined}
    />
  );
}
