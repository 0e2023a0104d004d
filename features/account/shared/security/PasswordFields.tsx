import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { lackingIn, policyRules } from '@/shell/sign-in/passwordPolicy';
import {
  FormHint,
  FormPasswordField,
  FormSection,
  heardAs,
  Icon,
  Text,
  useAnnouncement,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Passwords {
  current: string;
  next: string;
  repeated: string;
}

interface Props {
  values: Passwords;
  onChange: (changes: Partial<Passwords>) => void;
  /** How often the current password may still be wrong, once it was. */
  attempts: number | undefined;
}

export function PasswordFields({ values, onChange, attempts }: Props) {
  const { t } = useTranslation();
  const rules = values.next === '' ? [] : policyRules(values.next, null, t);
  useAnnouncement(lackingIn(rules, t));
  return (
    <>
      <FormSection icon="key" title={t('settings.account.password.currentSection')} />
      <FormPasswordField
        label={t('settings.account.password.current')}
        autoComplete="current-password"
        value={values.current}
        onChangeText={(current) => onChange({ current })}
      />
      {attempts !== undefined && (
        <FormHint tone="error">{t('settings.account.password.attemptsLeft', { count: attempts })}</FormHint>
      )}
      <FormSection icon="lock_reset" title={t('settings.account.password.newSection')} />
      <FormPasswordField
        label={t('auth.otp.newPassword')}
        autoComplete="new-password"
        value={values.next}
        onChangeText={(next) => onChange({ next })}
      />
      {rules.length > 0 && (
        <View style={styles.rules}>
          {rules.map(({ key, label, met }) => (
            <View
              key={key}
              {...heardAs(`${label}: ${t(met ? 'common.yes' : 'common.no')}`)}
              style={styles.rule}
            >
              <Icon
                name={met ? 'check_circle' : 'radio_button_unchecked'}
                size={15}
                color={met ? colors.green : colors.faint}
              />
              <Text size="small" weight={met ? 'bold' : 'medium'} color={met ? colors.ink : colors.muted}>
                {label}
              </Text>
            </View>
          ))}
        </View>
      )}
      <FormPasswordField
        label={t('auth.otp.confirmPassword')}
        autoComplete="new-password"
        value={values.repeated}
        onChangeText={(repeated) => onChange({ repeated })}
        error={
          values.repeated !== '' && values.repeated !== values.next
            ? t('auth.otp.passwordMismatch')
            : undefined
        }
      />
    </>
  );
}

const styles = themedStyleSheet(() => ({
  rules: { gap: 7, marginTop: 10 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
}));
