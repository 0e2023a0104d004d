import { useEffect, useEffectEvent, useState, useTransition } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppLock } from '@/core/lock/appLock';
import { biometricNameKey } from '@/core/lock/biometricSupport';
import type { BiometricResult } from '@/core/lock/biometricSupport';
import { useAuthStore } from '@/core/session/authStore';
import { sessionIdentity } from '@/core/session/identity';
import { capitalized } from '@/core/words/capitals';
import { useTranslation } from '@/i18n/useTranslation';
import { GhostButton } from '@/shell/sign-in/form/GhostButton';
import { ErrorBanner } from '@/shell/sign-in/form/notes';
import { PrimaryButton } from '@/shell/sign-in/form/PrimaryButton';
import { AuthBackground } from '@/shell/sign-in/look/AuthBackground';
import { authTheme } from '@/shell/sign-in/look/authTheme';
import { Rise } from '@/shell/sign-in/look/motion';
import { FittingCrest } from '@/shell/sign-in/look/OrbitCrest';
import { PoweredBy } from '@/shell/sign-in/look/PoweredBy';
import { Text } from '@/ui/base/Text';

type Failure = Exclude<BiometricResult, 'success' | 'cancelled'>;

/** What everything but the crest takes of the height, a failure included. */
const OTHERS = 440;

/** Asks by itself once, then waits for a press. Only the lock decides when it goes. */
export default function AppLockScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { support, unlock } = useAppLock();
  const { user, signOut } = useAuthStore();
  const [failure, setFailure] = useState<Failure>();
  const [busy, start] = useTransition();
  const check = () =>
    start(async () => {
      const result = await unlock();
      setFailure(result === 'success' || result === 'cancelled' ? undefined : result);
    });

  const ready = support !== null;
  const checkAtOnce = useEffectEvent(check);
  useEffect(() => {
    if (ready) checkAtOnce();
  }, [ready]);

  // Nothing on this phone can open the lock any more: only a new sign-in leads on.
  const gone = failure === 'unavailable';
  const name = t(biometricNameKey(support?.kind ?? 'none'));
  const firstName = sessionIdentity(user).firstName.trim().split(/\s+/)[0];
  const title = firstName
    ? t('auth.biometric.lock.titleNamed', { name: firstName })
    : t('auth.biometric.lock.title');
  return (
    <AuthBackground>
      <ScrollView
        contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom + 16 }]}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
      >
        <View style={styles.hero}>
          <FittingCrest size={150} others={OTHERS} />
          <Rise>
            <Text family="display" weight="semibold" size="heading" align="center" color={authTheme.gold}>
              {t('auth.landing.clubName')}
            </Text>
          </Rise>
          <Rise delay={60}>
            <Text
              accessibilityRole="header"
              family="display"
              weight="semibold"
              size="display"
              align="center"
              color={authTheme.white}
              tracking={-0.8}
            >
              {title}
            </Text>
          </Rise>
          {!gone && (
            <Rise delay={110}>
              <Text
                family="body"
                weight="medium"
                align="center"
                color={authTheme.textSecondary}
                style={styles.subtitle}
              >
                {t('auth.biometric.lock.subtitle', { name })}
              </Text>
            </Rise>
          )}
        </View>
        <View style={styles.actions}>
          {failure && (
            <Rise key={failure}>
              {/* In each of them a sentence begins with the lock's name, which is written small elsewhere. */}
              <ErrorBanner message={t(`auth.biometric.error.${failure}`, { name: capitalized(name) })} />
            </Rise>
          )}
          {gone ? (
            <PrimaryButton size="hero" icon="arrow_forward" label={t('auth.signIn')} onPress={signOut} />
          ) : (
            <>
              <PrimaryButton
                size="hero"
                icon={support?.kind === 'fingerprint' ? 'fingerprint' : 'face'}
                label={t('auth.biometric.lock.unlock', { name })}
                loading={busy}
                onPress={check}
              />
              <GhostButton
                icon="logout"
                label={t('auth.biometric.lock.useAnotherAccount')}
                onPress={signOut}
              />
            </>
          )}
          <PoweredBy />
        </View>
      </ScrollView>
    </AuthBackground>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 26 },
  hero: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 18 },
  subtitle: { maxWidth: 300, lineHeight: 21 },
  actions: { gap: 12 },
});
