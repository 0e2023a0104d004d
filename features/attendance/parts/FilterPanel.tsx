import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  hint: string;
  children: ReactNode;
}

/** Choices without which there is nothing to show. */
export function FilterPanel({ hint, children }: Props) {
  const { t } = useTranslation();
  return (
    <Card>
      <View style={styles.head}>
        <IconChip name="filter_list" background={colors.tintNavy} color={colors.brandInk} />
        <View style={styles.words}>
          <Text weight="extrabold" accessibilityRole="header">
            {t('attendanceTabs.filters')}
          </Text>
          <Text size="small" color={colors.muted}>
            {hint}
          </Text>
        </View>
      </View>
      {children}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  words: { flex: 1, gap: 2 },
}));
