import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { BrandBanner } from '@/ui/sheet/BrandBanner';
import { DashedRing } from '@/ui/surface/DashedRing';
import { HeroGlow } from '@/ui/surface/HeroGlow';

export function InboxHeader({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <BrandBanner style={styles.header}>
      <HeroGlow style={styles.glow} />
      <View style={styles.bell}>
        <DashedRing size={44} beads={10} />
        <Icon name="notifications" size={21} color={colors.gold} />
      </View>
      <Text
        accessibilityRole="header"
        size={18.5}
        weight="extrabold"
        tracking={-0.4}
        color={colors.onBrand}
        style={styles.title}
      >
        {t('profile.notifications')}
      </Text>
      <Pressable
        onPress={onClose}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
      >
        <View style={styles.close}>
          <Icon name="close" size={17} color={colors.onBrand} />
        </View>
      </Pressable>
    </BrandBanner>
  );
}

const styles = themedStyleSheet((palette) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingStart: 16,
    paddingEnd: 11,
  },
  glow: { top: -70, start: -60 },
  bell: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  close: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: palette.brandFillStrong,
  },
}));
