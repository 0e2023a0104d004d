/*
 * Draws the coloured top of the inbox: a ringed bell, the title and a close button. It keeps no
 * state and hides nothing by itself; the button only calls onClose, and the owner decides what
 * follows. The title takes the free width, which keeps the button at the far end.
 */
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { BrandGround } from '@/ui/surface/BrandGround';
import { DashedRing } from '@/ui/surface/DashedRing';
import { Glow } from '@/ui/surface/Glow';

export function InboxHeader({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <BrandGround style={styles.header}>
      <Glow size={170} style={styles.glow} />
      <View style={styles.bell}>
        <DashedRing size={44} beads={10} />
        <Icon name="notifications" size={21} color={colors.gold} />
      </View>
      <Text
        accessibilityRole="header"
        size="heading"
        weight="extrabold"
        tracking={-0.4}
        color={colors.onBrand}
        style={styles.title}
      >
        {t('profile.notifications')}
      </Text>
      <IconButton
        icon="close"
        label={t('common.close')}
        onPress={onClose}
        size={30}
        iconSize={17}
        color={colors.onBrand}
        background={colors.brandFillStrong}
      />
    </BrandGround>
  );
}

/**
 * The glow is placed absolutely, so it takes no room in the row, and its negative offsets push it
 * past the top and starting corner. The bell's box repeats the ring's size of 44, so change the
 * two together.
 */
const styles = themedStyleSheet(() => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingStart: 16,
    paddingEnd: 18,
  },
  glow: { position: 'absolute', top: -70, start: -60 },
  bell: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
}));
