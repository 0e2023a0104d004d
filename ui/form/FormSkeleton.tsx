import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { radius, spacing, themedStyleSheet } from '@/theme';
import { Skeleton } from '@/ui/state/Skeleton';

const LABEL_WIDTHS = [92, 64, 118, 78];

/** The fields of a form whose record is still coming. */
export function FormSkeleton() {
  const { t } = useTranslation();
  return (
    <View>
      {LABEL_WIDTHS.map((width, index) => (
        <View key={width} style={styles.field}>
          <Skeleton width={width} height={9} label={index === 0 ? t('common.loading') : undefined} />
          <Skeleton height={46} rounded={radius.lg} />
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({ field: { gap: 8, marginTop: spacing.lg } }));
