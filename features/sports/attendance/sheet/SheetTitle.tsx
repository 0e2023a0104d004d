import { ActivityIndicator, Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  exporting: boolean;
  onExport: () => void;
}

export function SheetTitle({ exporting, onExport }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text size={17} weight="extrabold" accessibilityRole="header" style={styles.title}>
        {t('attendanceTabs.tab.sheet')}
      </Text>
      <Pressable
        onPress={onExport}
        disabled={exporting}
        accessibilityRole="button"
        accessibilityLabel={t('attendanceTabs.exportA11y')}
        aria-busy={exporting}
        style={({ pressed }) => [styles.button, (pressed || exporting) && styles.dimmed]}
      >
        {exporting ? (
          <ActivityIndicator size="small" color={colors.onBrand} />
        ) : (
          <Icon name="download" size={18} color={colors.onBrand} />
        )}
        <Text size={12.5} weight="extrabold" color={colors.onBrand}>
          {t('attendanceTabs.export')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: radius.pill,
    backgroundColor: palette.navy,
  },
  dimmed: { opacity: 0.6 },
}));
