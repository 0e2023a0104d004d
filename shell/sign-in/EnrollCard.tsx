import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';

import { failureText } from './code/failureText';
import { ErrorBanner, HelperNote } from './form/notes';
import { PrimaryButton } from './form/PrimaryButton';
import { EmailField } from './IdentityFields';
import { useEnrollLoginOtp } from './session/mutations';
import type { OtpChallenge } from './session/records';

interface Props {
  challenge: OtpChallenge;
  onChallenge: (challenge: OtpChallenge) => void;
}

/** Asks an account that needs codes for an address to send them to. */
export function EnrollCard({ challenge, onChallenge }: Props) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState('');
  const enrollment = useEnrollLoginOtp();
  const email = typed.trim();

  const send = () => {
    if (!email || enrollment.isPending) return;
    enrollment.mutate({ challengeId: challenge.id, email }, { onSuccess: onChallenge });
  };

  return (
    <>
      <HelperNote icon="shield">{t('auth.otp.enroll.why')}</HelperNote>
      <EmailField value={typed} onChangeText={setTyped} onSubmitEditing={send} />
      {enrollment.error && <ErrorBanner message={failureText(enrollment.error, t)} />}
      <PrimaryButton
        label={t('auth.otp.enroll.submit')}
        onPress={send}
        loading={enrollment.isPending}
        disabled={!email}
      />
    </>
  );
}
