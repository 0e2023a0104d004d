import { isEmail } from '@/core/email';
import { useTranslation } from '@/i18n/useTranslation';
import { FormTextInput } from '@/shell/uiKit';

interface Props {
  value: string;
  onChangeText: (email: string) => void;
  required?: boolean;
}

export function EmailField({ value, ...field }: Props) {
  const { t } = useTranslation();
  return (
    <FormTextInput
      {...field}
      label={t('members.email')}
      placeholder="name@example.com"
      keyboardType="email-address"
      autoCapitalize="none"
      value={value}
      error={value.trim() && !isEmail(value) ? t('athletes.form.emailInvalid') : undefined}
    />
  );
}
