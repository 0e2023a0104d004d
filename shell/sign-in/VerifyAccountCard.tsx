import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';

import { OtpChallengeCard } from './code/OtpChallengeCard';
import { useOtpChallenge } from './code/useOtpChallenge';
import { HelperNote } from './form/notes';
import { useRequestAccountVerification, useVerifyAccount } from './session/mutations';
import { EMPTY_OTP_CHALLENGE } from './session/records';

interface Props {
  mobile: string;
  onStartOver: () => void;
}

/** The server says nothing about this code but that it was sent. */
export function VerifyAccountCard({ mobile, onStartOver }: Props) {
  const { t } = useTranslation();
  const verify = useVerifyAccount();
  const request = useRequestAccountVerification();
  const [challenge] = useState({ ...EMPTY_OTP_CHALLENGE, destinationMasked: mobile });
  const state = useOtpChallenge(
    challenge,
    (otp) => verify.mutateAsync({ mobile, otp }),
    () => request.mutateAsync(mobile).then(() => ({ ...challenge })),
  );
  return (
    <>
      <HelperNote icon="verified_user">{t('auth.otp.verifyAccount.why')}</HelperNote>
      <OtpChallengeCard
        state={state}
        submitLabel={t('auth.signIn')}
        onChangeDestination={onStartOver}
        changeDestinationLabel={t('auth.otp.changeNumber')}
        showExpiry={false}
      />
    </>
  );
}
