import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { LiveText } from '@/ui/base/LiveText';
import { Text } from '@/ui/base/Text';
import { heardAs } from '@/ui/base/heardAs';

export interface PagerProps {
  /** Counted from 0. */
  page: number;
  pageCount: number;
  onChange: (page: number) => void;
}

interface Props extends PagerProps {
  /** In the line of a heading. */
  short?: boolean;
}

/** Leafs through a list. */
export function Pager({ page, pageCount, onChange, short = false }: Props) {
  const { t } = useTranslation();
  const look = { iconSize: 24, rounded: radius.md, background: colors.surface, size: short ? 36 : 44 };
  const place = t('kit.pageOf', { page: page + 1, total: pageCount });
  // One of two is enough to be heard, and this one has the words.
  const Place = short ? Text : LiveText;
  return (
    <View style={[styles.pager, short && styles.short]}>
      <IconButton
        {...look}
        icon="chevron_left"
        label={t('kit.previousPage')}
        onPress={() => onChange(page - 1)}
        disabled={page === 0}
      />
      <Place
        size="small"
        weight="bold"
        align="center"
        color={colors.inkSoft}
        {...(short && heardAs(place))}
        style={short && { minWidth: 9 * (String(pageCount).length * 2 + 1) }}
      >
        {short ? `${page + 1}/${pageCount}` : place}
      </Place>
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
  short: { gap: 4 },
});
