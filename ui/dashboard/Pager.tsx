/*
 * Draws previous and next buttons around the text that tells the page. The page lives with the
 * owner: a press reports the page wanted, and nothing changes until it comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { LiveText } from '@/ui/base/LiveText';

export interface PagerProps {
  /** Counted from 0. */
  page: number;
  /**
   * A number of pages, so the last page is pageCount - 1. With 3 pages, page 2 reads as 3 and
   * disables the next button, since 2 + 1 >= 3.
   */
  pageCount: number;
  onChange: (page: number) => void;
}

/** Leafs through a list. */
export function Pager({ page, pageCount, onChange }: PagerProps) {
  const { t } = useTranslation();
  // Shared by both buttons so that they stay alike.
  const look = { iconSize: 24, rounded: radius.md, background: colors.surface, size: 44 };
  return (
    <View style={styles.pager}>
      <IconButton
        {...look}
        icon="chevron_left"
        label={t('kit.previousPage')}
        onPress={() => onChange(page - 1)}
        disabled={page === 0}
      />
      <LiveText size="small" weight="bold" align="center" color={colors.inkSoft}>
        {t('kit.pageOf', { page: page + 1, total: pageCount })}
      </LiveText>
      <IconButton
        {...look}
        icon="chevron_right"
        label={t('kit.nextPage')}
        onPress={() => onChange(page + 1)}
        disabled={page + 1 >= pageCount}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
});
