import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';

export interface PagerProps {
  /** Counted from 0. */
  page: number;
  pageCount: number;
  onChange: (page: number) => void;
}

/** Leafs through a list. */
export function Pager({ page, pageCount, onChange }: PagerProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.pager}>
      <IconButton
        icon="chevron_left"
        label={t('kit.previousPage')}
        onPress={() => onChange(page - 1)}
        disabled={page === 0}
        iconSize={24}
        rounded={radius.md}
        background={colors.surface}
      />
      <Text size="small" weight="bold" color={colors.inkSoft} accessibilityLiveRegion="polite">
        {t('kit.pageOf', { page: page + 1, total: pageCount })}
      </Text>
      <IconButton
        icon="chevron_right"
        label={t('kit.nextPage')}
        onPress={() => onChange(page + 1)}
        disabled={page + 1 >= pageCount}
        iconSize={24}
        rounded={radius.md}
        background={colors.surface}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
}));
