import { useTranslation } from '@/i18n/useTranslation';

import { OtpChallengeCard } from './code/OtpChallengeCard';
import { useOtpChallenge } from './code/useOtpChallenge';
import { useResendLoginOtp, useVerifyLoginOtp } from './session/mutations';
import type { Channel, OtpChallenge } from './session/records';

interface Props {
  challenge: OtpChallenge;
  trusted: boolean;
  onTrust: (trusted: boolean) => void;
  /** The code goes another way now. */
  onChallenge: (challenge: OtpChallenge) => void;
  onStartOver: () => void;
}

export function LoginCodeCard({ challenge, trusted, onTrust, onChallenge, onStartOver }: Props) {
  const { t } = useTranslation();
  const verify = useVerifyLoginOtp();
  const resend = useResendLoginOtp();

  const trustDays = challenge.trustDeviceAvailable ? challenge.trustDeviceDays : 0;
  const state = useOtpChallenge(
    challenge,
    (otp, { id }) => verify.mutateAsync({ challengeId: id, otp, trustDevice: trusted && trustDays > 0 }),
    (latest) => resend.mutateAsync({ challenge: latest }),
  );

  const switchChannel = (channel: Channel) => {
    if (resend.isPending) return;
    state.clearError();
    resend.mutate(
      { challenge: state.challenge, channel },
      { onSuccess: onChallenge, onError: state.showFailure },
    );
  };

  return (
    <OtpChallengeCard
      state={state}
      submitLabel={t('auth.signIn')}
      onChangeDestination={onStartOver}
      changeDestinationLabel={t('auth.otp.login.usePassword')}
      trust={{ value: trusted, onToggle: () => onTrust(!trusted), days: trustDays }}
      onSwitchChannel={switchChannel}
      showExpiry={false}
    />
  );
}
