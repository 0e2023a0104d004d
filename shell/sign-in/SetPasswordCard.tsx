import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInput } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { radius } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { heardAs } from '@/ui/base/heardAs';
import { useAnnouncement } from '@/ui/base/useAnnouncement';

import { AuthInput } from './form/AuthInput';
import { NEXT_FIELD } from './form/AuthTextInput';
import { ErrorBanner } from './form/notes';
import { PrimaryButton } from './form/PrimaryButton';
import { authTheme } from './look/authTheme';
import { lackingIn, policyRules } from './passwordPolicy';
import type { PolicyRule } from './passwordPolicy';
import type { PasswordPolicy } from './session/records';

interface Props {
  policy: PasswordPolicy | null;
  submitLabel: string;
  onSubmit: (password: string) => void;
  submitting: boolean;
  error?: string | null;
}

export function SetPasswordCard({ policy, submitLabel, onSubmit, submitting, error }: Props) {
  const { t } = useTranslation();
  const repeatedField = useRef<TextInput>(null);
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [left, setLeft] = useState(false);

  const rules = policyRules(password, policy, t);
  const strong = rules.every(({ met }) => met);
  const same = repeated !== '' && repeated === password;
  const ready = strong && same && !submitting;
  const submit = () => ready && onSubmit(password);

  return (
    <>
      <AuthInput
        label={t('auth.otp.newPassword')}
        value={password}
        onChangeText={setPassword}
        {...NEXT_FIELD}
        onSubmitEditing={() => repeatedField.current?.focus()}
        placeholder="••••••••"
        icon="lock"
        secure
        autoComplete="new-password"
        valid={password !== '' && strong}
      />
      {password !== '' && <Checklist rules={rules} />}
      <AuthInput
        ref={repeatedField}
        label={t('auth.otp.confirmPassword')}
        value={repeated}
        onChangeText={setRepeated}
        onBlur={() => setLeft(true)}
        onSubmitEditing={submit}
        placeholder="••••••••"
        icon="lock"
        secure
        autoComplete="new-password"
        valid={same}
        error={left && repeated !== '' && !same ? t('auth.otp.passwordMismatch') : null}
      />
      {!!error && <ErrorBanner message={error} />}
      <PrimaryButton
        label={submitLabel}
        icon="arrow_forward"
        onPress={submit}
        loading={submitting}
        disabled={!ready}
      />
    </>
  );
}

function Checklist({ rules }: { rules: PolicyRule[] }) {
  const { t } = useTranslation();
  useAnnouncement(lackingIn(rules, t));
  return (
    <View style={styles.checklist}>
      {rules.map(({ key, label, met }) => (
        <View key={key} {...heardAs(`${label}: ${t(met ? 'common.yes' : 'common.no')}`)} style={styles.rule}>
          <Icon
            name={met ? 'check_circle' : 'radio_button_unchecked'}
            size={15}
            color={met ? authTheme.validText : authTheme.textMuted}
          />
          <Text
            family="body"
            weight={met ? 'bold' : 'medium'}
            size="small"
            color={met ? authTheme.labelStrong : authTheme.textSecondary}
          >
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  checklist: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: authTheme.noteBorder,
    borderRadius: radius.md,
    backgroundColor: authTheme.noteBg,
  },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
