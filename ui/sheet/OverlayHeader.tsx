import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { BrandGround } from '@/ui/surface/BrandGround';

import { GlassStatus } from './GlassStatus';
import type { StatusChip } from './tones';

export interface OverlayHeaderProps {
  title: string;
  subtitle?: string;
  eyebrow?: string;
  icon?: IconName;
  iconColor?: string;
  status?: StatusChip;
  onClose: () => void;
  closeLabel?: string;
}

/** The head of every dialog: what it is about, and the way out. */
export function OverlayHeader({
  title,
  subtitle,
  eyebrow,
  icon,
  iconColor = colors.gold,
  status,
  onClose,
  closeLabel,
}: OverlayHeaderProps) {
  const { t } = useTranslation();
  return (
    <BrandGround style={styles.header}>
      {icon ? (
        <View style={styles.icon}>
          <Icon name={icon} size={19} color={iconColor} />
        </View>
      ) : null}
      <View style={styles.texts}>
        {eyebrow ? (
          <Text size="micro" weight="extrabold" tracking={1.6} color={colors.gold} numberOfLines={1}>
            {eyebrow.toUpperCase()}
          </Text>
        ) : (
          <View style={styles.bar} />
        )}
        <Text
          size="heading"
          weight="extrabold"
          tracking={-0.4}
          color={colors.onBrand}
          numberOfLines={4}
          accessibilityRole="header"
        >
          {title}
        </Text>
        {subtitle ? (
          // A question may end in whom it is about.
          <Text size="small" color={colors.onBrandMuted} numberOfLines={4}>
            {subtitle}
          </Text>
        ) : null}
        {status && <GlassStatus status={status} />}
      </View>
      <IconButton
        icon="close"
        label={closeLabel ?? t('common.close')}
        onPress={onClose}
        size={30}
        iconSize={17}
        color={colors.onBrand}
        background={colors.brandFillStrong}
      />
    </BrandGround>
  );
}

const styles = themedStyleSheet((palette) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingVertical: 18,
    paddingHorizontal: 20,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: radius.md,
    borderWidth: 1,
    borderColor: palette.brandBorder,
    backgroundColor: palette.brandFill,
  },
  texts: { flex: 1, gap: 3 },
  bar: { width: 20, height: 3, marginBottom: 3, borderRadius: 2, backgroundColor: palette.gold },
}));
