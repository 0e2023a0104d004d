import { router } from 'expo-router';

import { validatePhone } from '@/core/countries/phoneNumbers';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';

import { useParams } from '../params';
import { HelperNote } from './form/notes';
import { PhoneField } from './form/PhoneField';
import { FooterSwitch } from './form/TextLink';
import { RecoveryFlow } from './RecoveryFlow';
import type { Confirmation, RecoveryTexts } from './RecoveryFlow';
import {
  useConfirmActivation,
  useRequestActivation,
  useResendActivation,
  useVerifyActivation,
} from './session/mutations';
import { useIdentity } from './useIdentity';

const TEXTS: RecoveryTexts = {
  titles: {
    identity: ['auth.otp.activation.title', 'auth.otp.activation.mobileSubtitle'],
    code: ['auth.otp.codeTitle', 'auth.otp.codeSubtitle'],
    password: ['auth.otp.activation.passwordTitle', 'auth.otp.activation.passwordSubtitle'],
  },
  steps: ['auth.otp.activation.step1', 'auth.otp.activation.step2', 'auth.otp.activation.step3'],
  send: 'auth.otp.activation.sendCode',
  change: 'auth.otp.changeNumber',
  submit: 'auth.otp.activation.submit',
};

/** The club has made the account; its owner confirms the number and chooses a password. */
export function AccountActivationScreen() {
  const { t } = useTranslation();
  const { mobile } = useParams('/activate');
  const identity = useIdentity(mobile, (text, _method, region) => validatePhone(text, region));

  const finish = (confirmation: Confirmation) => {
    const known = confirmation.mobile || identity.identifier;
    const goToSignIn = () => router.replace({ pathname: '/(auth)/login', params: { mobile: known } });
    Alert.alert(
      t('auth.otp.activation.doneTitle'),
      confirmation.message || t('auth.otp.activation.doneBody'),
      [{ text: t('auth.signIn'), onPress: goToSignIn }],
      { onDismiss: goToSignIn },
    );
  };

  return (
    <RecoveryFlow
      texts={TEXTS}
      identity={identity}
      request={useRequestActivation()}
      verify={useVerifyActivation()}
      resend={useResendActivation()}
      confirm={useConfirmActivation()}
      onDone={finish}
      footer={
        <FooterSwitch
          text={t('auth.otp.activation.alreadyActive')}
          linkLabel={t('auth.signIn')}
          onPress={() => router.replace('/(auth)/login')}
        />
      }
    >
      {(send) => (
        <>
          <HelperNote icon="verified_user">{t('auth.otp.activation.why')}</HelperNote>
          <PhoneField
            label={t('auth.phoneNumber')}
            value={identity.text}
            onChangeText={identity.setText}
            onBlur={identity.leave}
            onSubmitEditing={send}
            region={identity.region}
            onRegionChange={identity.setRegion}
            error={identity.error}
            valid={identity.valid}
          />
        </>
      )}
    </RecoveryFlow>
  );
}
