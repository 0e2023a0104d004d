import { useState } from 'react';
import { Pressable } from 'react-native';

import { PRIVACY_URL } from '@/core/config';
import { useAppLock } from '@/core/lock/appLock';
import { biometricNameKey } from '@/core/lock/biometricSupport';
import { useTranslation } from '@/i18n/useTranslation';
import { openWebUrl } from '@/platform/openUrl';
import { useWayTo } from '@/shell/wayTo';
import { colors, spacing, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { PhotoViewer } from '@/ui/media/PhotoViewer';
import { Scroller } from '@/ui/screen/Scroller';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { Card } from '@/ui/surface/Card';

import { LanguageRow } from './LanguageRow';
import { ProfileCard } from './ProfileCard';
import { SettingsRow } from './SettingsRow';
import { ToggleTrack } from './ToggleTrack';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Without it nobody is signed in. */
  onSignOut?: () => void;
  name?: string;
  role?: string;
  initials?: string;
  avatarUrl?: string | null;
}

/** Who is signed in, and what this phone keeps for them. */
export function ProfileSheet({ visible, onClose, onSignOut, ...person }: Props) {
  const { t } = useTranslation();
  const { support, enabled, setEnabled } = useAppLock();
  const [photoOpen, setPhotoOpen] = useState(false);

  const leaveFor = (go: () => void) => () => {
    onClose();
    go();
  };
  const account = useWayTo()('/account');
  const openAccount = account && leaveFor(account);
  const openPrivacy = leaveFor(() => void openWebUrl(PRIVACY_URL).catch(() => {}));

  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      label={t('common.profile')}
      closeLabel={t('shell.closeProfile')}
      contentStyle={styles.sheet}
    >
      <Scroller
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        {onSignOut && (
          <ProfileCard {...person} onPress={openAccount} onPressPhoto={() => setPhotoOpen(true)} />
        )}
        <Text
          size="caption"
          weight="extrabold"
          tracking={1.2}
          color={colors.muted}
          accessibilityRole="header"
        >
          {t('profile.settings').toUpperCase()}
        </Text>
        <Card padding={0} style={styles.rows}>
          {openAccount && <SettingsRow icon="badge" label={t('account.title')} onPress={openAccount} />}
          <LanguageRow />
          {support?.usable && (
            <SettingsRow
              icon={support.kind === 'fingerprint' ? 'fingerprint' : 'face'}
              label={t('auth.biometric.settings.row', { name: t(biometricNameKey(support.kind)) })}
              on={enabled}
              end={<ToggleTrack on={enabled} />}
              onPress={() => void setEnabled(!enabled)}
            />
          )}
          <SettingsRow icon="privacy_tip" label={t('profile.privacyPolicy')} onPress={openPrivacy} />
        </Card>
        {onSignOut && (
          <Pressable
            onPress={leaveFor(onSignOut)}
            accessibilityRole="button"
            accessibilityLabel={t('profile.signOut')}
            style={({ pressed }) => [styles.signOut, pressed && styles.pressed]}
          >
            <Icon name="logout" size={19} color={colors.red} />
            <Text weight="extrabold" color={colors.red}>
              {t('profile.signOut')}
            </Text>
          </Pressable>
        )}
      </Scroller>
      <PhotoViewer
        visible={photoOpen}
        uri={person.avatarUrl}
        title={person.name}
        onClose={() => setPhotoOpen(false)}
      />
    </BottomSheet>
  );
}

const styles = themedStyleSheet((palette) => ({
  sheet: { maxHeight: '86%', backgroundColor: palette.canvasAlt },
  // As wide as the sheet, so that no shadow is cut.
  scroller: { marginHorizontal: -spacing.xl },
  content: { gap: 14, paddingHorizontal: spacing.xl, paddingBottom: 4 },
  rows: { overflow: 'hidden' },
  signOut: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 9,
    minHeight: 50,
    borderRadius: 16,
    backgroundColor: palette.tintRed,
  },
  pressed: { opacity: 0.8 },
}));
