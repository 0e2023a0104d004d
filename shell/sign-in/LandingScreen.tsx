import { router } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { useWayTo } from '@/shell/wayTo';
import { Text } from '@/ui/base/Text';

import { GhostButton } from './form/GhostButton';
import { PrimaryButton } from './form/PrimaryButton';
import { TextLink } from './form/TextLink';
import { AuthBackground } from './look/AuthBackground';
import { authTheme } from './look/authTheme';
import { EyebrowRule } from './look/EyebrowRule';
import { LanguageToggle } from './look/LanguageToggle';
import { Rise } from './look/motion';
import { FittingCrest } from './look/OrbitCrest';
import { PoweredBy } from './look/PoweredBy';

/** What everything but the crest takes of the height, and what each button has of it. */
const OTHERS = 544;
const BUTTON = 68;

/** The first thing that a visitor sees of the club. The page of a web build draws it too: `scripts/page/landing.ts`. */
export function LandingScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const discover = useWayTo()('/discover');

  return (
    <AuthBackground>
      <ScrollView
        contentContainerStyle={[styles.page, { paddingTop: top + 10, paddingBottom: bottom + 16 }]}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
      >
        <View style={styles.bar}>
          <LanguageToggle />
        </View>

        <View style={styles.hero}>
          <FittingCrest others={discover ? OTHERS : OTHERS - BUTTON} />
          <Rise style={styles.eyebrow}>
            <EyebrowRule label={t('auth.landing.est')} />
          </Rise>
          <Rise delay={60}>
            <Text
              accessibilityRole="header"
              family="display"
              weight="semibold"
              size="display"
              color={authTheme.white}
              tracking={-0.93}
              align="center"
              style={styles.name}
            >
              {t('auth.landing.clubName')}
            </Text>
          </Rise>
          <Rise delay={120}>
            <Text
              family="body"
              weight="medium"
              size="title"
              color={authTheme.textSecondary}
              align="center"
              style={styles.tagline}
            >
              {t('auth.landing.tagline')}
            </Text>
          </Rise>
        </View>

        <Rise delay={240} style={styles.actions}>
          <PrimaryButton
            size="hero"
            label={t('auth.signIn')}
            icon="arrow_forward"
            onPress={() => router.navigate('/(auth)/login')}
          />
          <GhostButton
            label={t('auth.signUp')}
            icon="person_add"
            onPress={() => router.navigate('/(auth)/activate')}
          />
          {discover && <GhostButton label={t('auth.landing.discover')} icon="newspaper" onPress={discover} />}
          <TextLink
            label={t('auth.landing.forgotQ')}
            accessibilityLabel={t('auth.a11y.forgot')}
            weight="semibold"
            size="small"
            color={authTheme.textSecondary}
            onPress={() => router.navigate('/(auth)/forgot-password')}
            style={styles.forgot}
          />
          <PoweredBy />
        </Rise>
      </ScrollView>
    </AuthBackground>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 22 },
  bar: { alignItems: 'flex-end' },
  hero: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 18 },
  eyebrow: { marginTop: 20 },
  name: { marginTop: 12, lineHeight: 36 },
  tagline: { maxWidth: 260, marginTop: 10, lineHeight: 21 },
  actions: { gap: 11 },
  forgot: { alignSelf: 'center', marginVertical: -4 },
});
