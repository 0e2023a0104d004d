import { useTranslation } from '@/i18n/useTranslation';

import { AuthInput } from './form/AuthInput';
import { MethodToggle } from './form/MethodToggle';
import type { Method } from './form/MethodToggle';
import { PhoneField } from './form/PhoneField';
import type { Identity } from './useIdentity';

interface Props {
  identity: Identity;
  onMethodChange?: (method: Method) => void;
  onSubmitEditing: () => void;
}

export function IdentityFields({ identity, onMethodChange, onSubmitEditing }: Props) {
  const { t } = useTranslation();
  const { method, text, region, valid, error, setText, setRegion, leave } = identity;
  const field = { value: text, onChangeText: setText, onBlur: leave, onSubmitEditing, error, valid };
  return (
    <>
      <MethodToggle
        value={method}
        onChange={(next) => {
          identity.setMethod(next);
          onMethodChange?.(next);
        }}
      />
      {method === 'phone' ? (
        <PhoneField {...field} label={t('auth.phoneNumber')} region={region} onRegionChange={setRegion} />
      ) : (
        <EmailField {...field} />
      )}
    </>
  );
}

interface EmailProps {
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  error?: string | null;
  valid?: boolean;
}

export function EmailField(props: EmailProps) {
  const { t } = useTranslation();
  return (
    <AuthInput
      {...props}
      label={t('auth.emailAddress')}
      placeholder={t('auth.emailPlaceholder')}
      icon="mail"
      keyboardType="email-address"
      autoComplete="email"
    />
  );
}
