import { useTranslation } from '@/i18n/useTranslation';
import { RowGroup } from '@/shell/more/RowGroup';
import { askFirst, SectionIntro, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import { useTrustedDevice } from './useTrustedDevice';

export function SecurityCard({ onChangePassword }: { onChangePassword: () => void }) {
  const { t } = useTranslation();
  const { trusted, forget } = useTrustedDevice();
  const askToForget = () =>
    askFirst({
      title: t('settings.account.trustedDevice.forgetTitle'),
      message: t('settings.account.trustedDevice.forgetBody'),
      answer: t('settings.account.trustedDevice.forgetAction'),
      act: forget,
      failTitle: t('common.error'),
      failText: () => t('common.tryAgain'),
    });
  const password = {
    key: 'password',
    icon: 'lock_reset',
    tint: 'tintNavy',
    ink: 'brandInk',
    title: t('settings.account.password.title'),
    desc: t('settings.account.password.rowHint'),
    onPress: onChangePassword,
  } as const;
  const device = {
    key: 'device',
    icon: 'devices',
    tint: 'tintGreen',
    ink: 'greenDeep',
    title: t('settings.account.trustedDevice.title'),
    desc: t('settings.account.trustedDevice.hint'),
    onPress: askToForget,
    end: (
      <Text size="small" weight="extrabold" color={colors.red}>
        {t('settings.account.trustedDevice.forgetAction')}
      </Text>
    ),
  } as const;
  return (
    <>
      <SectionIntro
        icon="shield"
        title={t('settings.account.security.title')}
        subtitle={t('settings.account.security.subtitle')}
      />
      <RowGroup rows={trusted ? [password, device] : [password]} />
    </>
  );
}
