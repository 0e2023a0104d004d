import { Image } from 'expo-image';

import { useTranslation } from '@/i18n/useTranslation';
import { brandAssets } from '@/theme';
import { Text } from '@/ui/base/Text';

import { authTheme } from './authTheme';

export function BrandMark({ size = 76 }: { size?: number }) {
  const { t } = useTranslation();
  return (
    <Image
      source={brandAssets.wordmark}
      contentFit="contain"
      accessible
      accessibilityLabel={t('auth.a11y.logo')}
      style={{ width: size, height: size }}
    />
  );
}

/** The product's name. */
export function Wordmark({ size = 42, color = authTheme.white }: { size?: number; color?: string }) {
  return (
    <Text family="display" weight="semibold" size={size} color={color} tracking={-0.03 * size}>
      maltrevo
    </Text>
  );
}
