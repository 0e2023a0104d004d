import { Pressable, StyleSheet, View } from 'react-native';

import { useLanguageStore } from '@/i18n/languageStore';
import { SUPPORTED_LANGUAGES } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { radius } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Text } from '@/ui/base/Text';

import { authTheme } from './authTheme';

export function LanguageToggle() {
  const { t } = useTranslation();
  const { language, setLanguage } = useLanguageStore();
  return (
    <View role="group" accessibilityLabel={t('auth.a11y.language')} style={styles.toggle}>
      <View style={styles.track} />
      {SUPPORTED_LANGUAGES.map((code) => {
        const selected = code === language;
        return (
          <Pressable
            key={code}
            onPress={() => setLanguage(code)}
            accessibilityRole="button"
            {...chosenState(selected)}
            style={styles.touch}
          >
            <View style={[styles.chip, selected && styles.selected]}>
              <Text
                family="body"
                weight="bold"
                size="small"
                color={selected ? authTheme.onGold : authTheme.textSecondary}
              >
                {t(`languages.${code}`)}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', paddingHorizontal: 3 },
  // Lower than what can be touched.
  track: {
    ...StyleSheet.absoluteFill,
    marginVertical: 5,
    borderWidth: 1,
    borderColor: authTheme.trackBorder,
    borderRadius: radius.pill,
    backgroundColor: authTheme.trackBg,
  },
  touch: { minHeight: 44, justifyContent: 'center' },
  chip: { height: 28, justifyContent: 'center', paddingHorizontal: 13, borderRadius: radius.pill },
  selected: { backgroundColor: authTheme.gold },
});
