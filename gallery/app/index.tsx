import { useRouter } from 'expo-router';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLanguageStore } from '@/i18n/languageStore';
import { colors } from '@/theme';
import { useThemeStore } from '@/theme/appearance';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Screen } from '@/ui/screen/Screen';
import { Card } from '@/ui/surface/Card';
import { SegmentedControl } from '@/ui/surface/SegmentedControl';

import { families } from '../families';

const LANGUAGES = [
  { key: 'en', label: 'English' },
  { key: 'ar', label: 'العربية' },
] as const;
const APPEARANCES = [
  { key: 'light', label: 'Light' },
  { key: 'dark', label: 'Dark' },
] as const;

export default function GalleryIndex() {
  const { top } = useSafeAreaInsets();
  const { language, setLanguage } = useLanguageStore();
  const { appearance, setAppearance } = useThemeStore();
  const router = useRouter();
  return (
    <Screen withFloatingNav={false} contentStyle={{ paddingTop: top + 18 }}>
      <SegmentedControl items={LANGUAGES} value={language} onChange={setLanguage} />
      <SegmentedControl items={APPEARANCES} value={appearance} onChange={setAppearance} />
      {families.map(({ name, pieces }) => (
        <Card key={name} padding={0}>
          {pieces.map((piece) => (
            <Pressable
              key={piece.name}
              accessibilityRole="link"
              accessibilityLabel={piece.name}
              onPress={() => router.push(`./${encodeURIComponent(piece.name)}`)}
              style={styles.row}
            >
              <Text weight="bold" style={styles.name}>
                {piece.name}
              </Text>
              <Icon name="chevron_right" size={20} color={colors.faint} />
            </Pressable>
          ))}
        </Card>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 46, paddingHorizontal: 16 },
  name: { flex: 1 },
});
