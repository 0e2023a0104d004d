import { router } from 'expo-router';
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useBackSteps } from '@/platform/wayBack';

import { useParams } from '../params';
import { CredentialsCard } from './CredentialsCard';
import { EnrollCard } from './EnrollCard';
import { AuthFormShell } from './form/AuthFormShell';
import { FooterSwitch } from './form/TextLink';
import { LoginCodeCard } from './LoginCodeCard';
import type { OtpChallenge } from './session/records';
import { useIdentity } from './useIdentity';
import { VerifyAccountCard } from './VerifyAccountCard';

type LoginStep =
  | { card: 'credentials' }
  | { card: 'code' | 'enroll'; challenge: OtpChallenge }
  | { card: 'verify'; mobile: string };

const WORDS = {
  credentials: ['auth.login.title', 'auth.login.subtitle'],
  code: ['auth.otp.login.title', 'auth.otp.login.subtitle'],
  enroll: ['auth.otp.enroll.title', 'auth.otp.enroll.subtitle'],
  verify: ['auth.otp.verifyAccount.title', 'auth.otp.verifyAccount.subtitle'],
} as const;

/** Leaves by itself for nobody: once a session is open, the app's own guard leads on to the tabs. */
export function LoginScreen() {
  const { t } = useTranslation();
  const { mobile } = useParams('/login');
  const identity = useIdentity(mobile);
  const [step, setStep] = useState<LoginStep>({ card: 'credentials' });
  const [trusted, setTrusted] = useState(true);

  const [title, subtitle] = WORDS[step.card];
  const first = step.card === 'credentials';
  const startOver = () => setStep({ card: 'credentials' });
  useBackSteps(!first, startOver);
  const goOn = (challenge: OtpChallenge) =>
    setStep({ card: challenge.enrollmentRequired ? 'enroll' : 'code', challenge });

  return (
    <AuthFormShell
      title={t(title)}
      subtitle={t(subtitle)}
      cardKey={step.card}
      onBack={first ? () => router.dismissTo('/(auth)/landing') : startOver}
      footer={
        first && (
          <FooterSwitch
            text={t('auth.login.firstTime')}
            linkLabel={t('auth.signUp')}
            onPress={() => router.navigate('/(auth)/activate')}
          />
        )
      }
    >
      {step.card === 'credentials' && (
        <CredentialsCard
          identity={identity}
          onChallenge={goOn}
          onVerify={(number) => setStep({ card: 'verify', mobile: number })}
        />
      )}
      {step.card === 'code' && (
        <LoginCodeCard
          challenge={step.challenge}
          trusted={trusted}
          onTrust={setTrusted}
          onChallenge={(challenge) => setStep({ card: 'code', challenge })}
          onStartOver={startOver}
        />
      )}
      {step.card === 'enroll' && <EnrollCard challenge={step.challenge} onChallenge={goOn} />}
      {step.card === 'verify' && <VerifyAccountCard mobile={step.mobile} onStartOver={startOver} />}
    </AuthFormShell>
  );
}
