/*
 * Provides the brand in two forms, a picture fitted whole into a square and a name set as text.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { brandAssets } from '@/theme';
import { Picture } from '@/ui/base/Picture';
import { Text } from '@/ui/base/Text';

import { authTheme } from './authTheme';

export function BrandMark({ size = 76 }: { size?: number }) {
  const { t } = useTranslation();
  return (
    <Picture
      source={brandAssets.wordmark}
      contentFit="contain"
      label={t('auth.a11y.logo')}
      style={{ width: size, height: size }}
    />
  );
}

/** The product's name. */
export function Wordmark({ size = 42, color = authTheme.white }: { size?: number; color?: string }) {
  // Letter spacing grows with the size to keep the same look: at 42 it is -0.03 × 42 = -1.26.
  return (
    <Text family="display" weight="semibold" size={size} color={color} tracking={-0.03 * size}>
      maltrevo
    </Text>
  );
}
