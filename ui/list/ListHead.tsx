import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { Pager } from '@/ui/dashboard/Pager';
import type { PagerProps } from '@/ui/dashboard/Pager';

interface Props {
  title?: string;
  /** How many records there are; undefined while it isn't known. */
  total?: number;
  /** Said in place of the total. */
  count?: string;
  pager?: PagerProps;
  /** At its end, where there is no pager: what can be done with the list as a whole. */
  children?: ReactNode;
}

/** Of "Players (28)" the words, and how many there are. With "(—)" that isn't known. */
function titleLength(title: string): [words: string, length?: number] {
  const [, words = title, figure = '—'] = /^(.*\S)\s+\(([\d,]+|—)\)$/.exec(title) ?? [];
  return figure === '—' ? [words] : [words, Number(figure.replaceAll(',', ''))];
}

/** Says above a list what it holds, how much of it, and where in it one is. */
export function ListHead({ title = '', total, count, pager, children }: Props) {
  const { t } = useTranslation();
  // Some titles bring the length along: it is said as above other lists.
  const [words, own] = titleLength(title);
  const known = own ?? total;
  const inWords = known === undefined ? '' : t('kit.total', { count: known });
  const length = own === undefined ? (count ?? inWords) : inWords;
  return (
    <View style={[styles.head, (pager ?? children) ? styles.tall : null]}>
      <View style={styles.words}>
        {words !== '' && (
          <Text size="title" weight="extrabold" accessibilityRole="header">
            {words}
          </Text>
        )}
        {length !== '' && (
          <Text size="small" weight="bold" color={colors.muted}>
            {length}
          </Text>
        )}
      </View>
      {pager && pager.pageCount > 1 && <Pager {...pager} short />}
      {children && <View>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Also before the pager comes with the first answer: the rows below mustn't move.
  tall: { minHeight: 44, marginVertical: -6 },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
});
