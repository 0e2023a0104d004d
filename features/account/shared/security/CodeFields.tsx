import { useTranslation } from '@/i18n/useTranslation';
import type { OtpChallengeState } from '@/shell/sign-in/code/useOtpChallenge';
import { formatCountdown } from '@/shell/sign-in/code/useSecondsLeft';
import { Button, FormHint, FormSection, FormTextInput } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

/** Where the code went, how long it holds, and how to get another one. */
export function CodeFields({ state }: { state: OtpChallengeState }) {
  const { t } = useTranslation();
  const { channel, destinationMasked, codeLength } = state.challenge;
  return (
    <>
      <FormSection icon="sms" title={t('settings.account.password.codeSection')} />
      <FormTextInput
        label={t('auth.otp.codeLabel')}
        icon="password"
        keyboardType="number-pad"
        placeholder={'0'.repeat(codeLength)}
        value={state.code}
        onChangeText={state.setCode}
        hint={t(`auth.otp.sentTo.${channel}`, { destination: destinationMasked })}
        error={state.error ?? undefined}
      />
      {state.secondsLeft > 0 && (
        <FormHint>{t('auth.otp.expiresIn', { time: formatCountdown(state.secondsLeft) })}</FormHint>
      )}
      {state.stalled && <FormHint tone="error">{t('auth.otp.stalled', { count: state.resendIn })}</FormHint>}
      <Button
        look="soft"
        label={
          state.canResend
            ? t('auth.otp.resend')
            : t('auth.otp.resendIn', { time: formatCountdown(state.resendIn) })
        }
        onPress={() => void state.resend()}
        disabled={!state.canResend}
        busy={state.resending}
        style={styles.resend}
      />
    </>
  );
}

const styles = themedStyleSheet(() => ({ resend: { alignSelf: 'flex-end', marginTop: 14 } }));
