import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { Checkbox } from '../form/Checkbox';
import { FieldLabel } from '../form/FieldFrame';
import { ErrorBanner } from '../form/notes';
import { PrimaryButton } from '../form/PrimaryButton';
import { TextLink } from '../form/TextLink';
import { authTheme } from '../look/authTheme';
import type { Channel } from '../session/records';
import { ChannelChips, CHANNEL_ICONS } from './ChannelChips';
import { CodeBoxes } from './CodeBoxes';
import type { OtpChallengeState } from './useOtpChallenge';
import { formatCountdown } from './useSecondsLeft';

interface Props {
  state: OtpChallengeState;
  submitLabel: string;
  /** Instead of the line that says where the code went. */
  hint?: string;
  onChangeDestination?: () => void;
  changeDestinationLabel?: string;
  /** Whether this device shall be trusted; it is asked only for a number of days. */
  trust?: { value: boolean; onToggle: () => void; days: number };
  onSwitchChannel?: (channel: Channel) => void;
  showExpiry?: boolean;
}

export function OtpChallengeCard({
  state,
  submitLabel,
  hint,
  onChangeDestination,
  changeDestinationLabel,
  trust,
  onSwitchChannel,
  showExpiry = true,
}: Props) {
  const { t } = useTranslation();
  const { challenge, complete, error } = state;
  const { channel, destinationMasked, alternateChannels } = challenge;

  // Once for each completed code; one that stays after a failure is sent again only by the button.
  const submit = useEffectEvent(() => void state.submit());
  useEffect(() => {
    if (complete) submit();
  }, [complete]);

  return (
    <>
      <View>
        <FieldLabel>{t('auth.otp.codeLabel')}</FieldLabel>
        <CodeBoxes state={state} />
      </View>

      <View style={styles.facts}>
        {(hint || destinationMasked) && (
          <Fact icon={CHANNEL_ICONS[channel]}>
            {hint ?? t(`auth.otp.sentTo.${channel}`, { destination: destinationMasked })}
          </Fact>
        )}
        {showExpiry && state.secondsLeft > 0 && (
          <Fact icon="timer">{t('auth.otp.expiresIn', { time: formatCountdown(state.secondsLeft) })}</Fact>
        )}
        {state.attemptsRemaining > 0 && error !== null && !state.locked && (
          <Fact icon="info">{t('auth.otp.attemptsRemaining', { count: state.attemptsRemaining })}</Fact>
        )}
      </View>

      {error !== null && <ErrorBanner message={error} />}
      {state.stalled && (
        <Fact icon="hourglass_empty">{t('auth.otp.stalled', { count: state.resendIn })}</Fact>
      )}

      {trust && trust.days > 0 && (
        <Checkbox checked={trust.value} onToggle={trust.onToggle} align="top">
          <Text family="body" weight="bold" size="small" color={authTheme.labelStrong}>
            {t('auth.otp.trustDevice', { count: trust.days })}
          </Text>
          <Text
            family="body"
            weight="medium"
            size="caption"
            color={authTheme.textSecondary}
            style={styles.small}
          >
            {t('auth.otp.trustDeviceHint')}
          </Text>
        </Checkbox>
      )}

      <PrimaryButton
        label={submitLabel}
        icon="arrow_forward"
        onPress={() => void state.submit()}
        loading={state.verifying}
        disabled={!complete || state.locked}
      />

      <View style={styles.footer}>
        {onChangeDestination ? (
          <TextLink
            label={changeDestinationLabel ?? t('auth.otp.changeDestination')}
            color={authTheme.textSecondary}
            onPress={onChangeDestination}
          />
        ) : (
          <View />
        )}
        <TextLink
          label={
            state.canResend
              ? t('auth.otp.resend')
              : t('auth.otp.resendIn', { time: formatCountdown(state.resendIn) })
          }
          accessibilityLabel={t('auth.otp.resend')}
          color={state.canResend ? authTheme.gold : authTheme.textMuted}
          disabled={!state.canResend}
          onPress={() => void state.resend()}
        />
      </View>

      {onSwitchChannel && alternateChannels.length > 0 && (
        <ChannelChips channels={alternateChannels} onPress={onSwitchChannel} />
      )}
    </>
  );
}

function Fact({ icon, children }: { icon: IconName; children: string }) {
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={16} color={authTheme.textSecondary} />
      <Text family="body" weight="medium" size="small" color={authTheme.textSecondary} style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 7 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, lineHeight: 17 },
  small: { marginTop: 3, lineHeight: 16 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginVertical: -8 },
});
