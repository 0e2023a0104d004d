import { router } from 'expo-router';

import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';

import { FooterSwitch } from './form/TextLink';
import { IdentityFields } from './IdentityFields';
import { RecoveryFlow } from './RecoveryFlow';
import type { Confirmation, RecoveryTexts } from './RecoveryFlow';
import {
  useConfirmPasswordReset,
  useRequestPasswordReset,
  useResendPasswordReset,
  useVerifyPasswordReset,
} from './session/mutations';
import { useIdentity } from './useIdentity';

const TEXTS: Omit<RecoveryTexts, 'change'> = {
  titles: {
    identity: ['auth.forgot.title', 'auth.otp.reset.identitySubtitle'],
    code: ['auth.otp.codeTitle', 'auth.otp.codeSubtitle'],
    password: ['auth.otp.reset.passwordTitle', 'auth.otp.reset.passwordSubtitle'],
  },
  steps: ['auth.otp.reset.step1', 'auth.otp.reset.step2', 'auth.otp.reset.step3'],
  send: 'auth.forgot.sendCode',
  submit: 'auth.otp.reset.submit',
};

const goToSignIn = () => router.replace('/(auth)/login');

export function ForgotPasswordScreen() {
  const { t } = useTranslation();
  const identity = useIdentity();

  const finish = ({ message }: Confirmation) =>
    Alert.alert(
      t('auth.otp.reset.doneTitle'),
      message || t('auth.otp.reset.doneBody'),
      [{ text: t('auth.backToSignIn'), onPress: goToSignIn }],
      { onDismiss: goToSignIn },
    );

  return (
    <RecoveryFlow
      texts={{
        ...TEXTS,
        change: identity.method === 'phone' ? 'auth.otp.changeNumber' : 'auth.otp.changeEmail',
      }}
      identity={identity}
      request={useRequestPasswordReset()}
      verify={useVerifyPasswordReset()}
      resend={useResendPasswordReset()}
      confirm={useConfirmPasswordReset()}
      onDone={finish}
      footer={
        <FooterSwitch
          text={t('auth.forgot.remembered')}
          linkLabel={t('auth.backToSignIn')}
          onPress={goToSignIn}
        />
      }
    >
      {(send) => <IdentityFields identity={identity} onSubmitEditing={send} />}
    </RecoveryFlow>
  );
}
