import { useTranslation } from '@/i18n/useTranslation';

import { AuthInput } from './form/AuthInput';
import type { ReturnKey } from './form/AuthTextInput';
import { MethodToggle } from './form/MethodToggle';
import type { Method } from './form/MethodToggle';
import { PhoneField } from './form/PhoneField';
import type { Identity } from './useIdentity';

interface Props extends ReturnKey {
  identity: Identity;
  onMethodChange?: (method: Method) => void;
}

export function IdentityFields({ identity, onMethodChange, ...returnKey }: Props) {
  const { t } = useTranslation();
  const { method, text, region, valid, error, setText, setRegion, leave } = identity;
  const field = { value: text, onChangeText: setText, onBlur: leave, error, valid, ...returnKey };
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

interface EmailProps extends ReturnKey {
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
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
