import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInput } from 'react-native';

import { buildLoginPayload } from '@/core/session/loginPayload';
import { useTranslation } from '@/i18n/useTranslation';

import { failureText } from './code/failureText';
import { AuthInput } from './form/AuthInput';
import { NEXT_FIELD } from './form/AuthTextInput';
import { ErrorBanner } from './form/notes';
import { PrimaryButton } from './form/PrimaryButton';
import { TextLink } from './form/TextLink';
import { IdentityFields } from './IdentityFields';
import { authTheme } from './look/authTheme';
import { otpErrorCode } from './session/codeErrors';
import { useOtpLogin, useRequestAccountVerification } from './session/mutations';
import type { OtpChallenge } from './session/records';
import type { Identity } from './useIdentity';

interface Props {
  identity: Identity;
  onChallenge: (challenge: OtpChallenge) => void;
  /** The phone number has to be verified first; a code is on its way to it. */
  onVerify: (mobile: string) => void;
}

/** The sign-in form. The page of a web build draws it too, and the screen around it: `scripts/page/form.ts`. */
export function CredentialsCard({ identity, onChallenge, onVerify }: Props) {
  const { t } = useTranslation();
  const passwordField = useRef<TextInput>(null);
  const [password, setPassword] = useState('');
  const [note, setNote] = useState<string | null>(null);
  const login = useOtpLogin();
  const verification = useRequestAccountVerification();

  const { method, text, region, identifier } = identity;
  const ready = identity.valid && password !== '';
  const failure = [login.error, verification.error].find(
    (error) => error && otpErrorCode(error) !== 'activation_required',
  );

  const signIn = () => {
    if (!ready || login.isPending || verification.isPending) return;
    setNote(null);
    verification.reset();
    login.mutate(buildLoginPayload(text, password, method, region), {
      onSuccess: (result) => {
        if (result.kind === 'challenge') onChallenge(result.challenge);
        if (result.kind !== 'verification-required') return;
        if (method === 'email') return setNote(t('auth.login.phoneOnlyStep'));
        verification.mutate(identifier, { onSuccess: () => onVerify(identifier) });
      },
      onError: (error) => {
        if (otpErrorCode(error) !== 'activation_required') return;
        if (method === 'email') return setNote(t('auth.login.phoneOnlyActivation'));
        router.navigate({ pathname: '/(auth)/activate', params: { mobile: identifier } });
      },
    });
  };

  return (
    <>
      <IdentityFields
        identity={identity}
        onMethodChange={() => setNote(null)}
        {...(password === '' && NEXT_FIELD)}
        onSubmitEditing={() => (password === '' ? passwordField.current?.focus() : signIn())}
      />
      <View>
        <AuthInput
          ref={passwordField}
          label={t('auth.password')}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={signIn}
          placeholder="••••••••"
          icon="lock"
          secure
          autoComplete="current-password"
        />
        <TextLink
          label={t('auth.forgotShort')}
          accessibilityLabel={t('auth.a11y.forgot')}
          size="small"
          color={authTheme.gold}
          onPress={() => router.navigate('/(auth)/forgot-password')}
          style={styles.forgot}
        />
      </View>
      {note && <ErrorBanner message={note} />}
      {failure && <ErrorBanner message={failureText(failure, t)} />}
      <PrimaryButton
        label={t('auth.signIn')}
        icon="arrow_forward"
        onPress={signIn}
        loading={login.isPending || verification.isPending}
        disabled={!ready}
      />
    </>
  );
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'flex-end', marginBottom: -14 },
});
