/*
 * Lays out a hero's figures in a grid of three to a row, each with its label beneath. HeroCounts
 * cuts the flat list into rows and HeroCount draws a single cell, as a button when the item can be
 * pressed. A line parts each row from the one above it.
 */
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Skeleton } from '@/ui/state/Skeleton';

import { PressableRow } from './PressableRow';

export interface HeroCountItem {
  /**
   * Must be unique in the list; the first key of a row also serves as the key of that row.
   */
  key: string;
  value: string | number;
  label: string;
  /**
   * Puts a skeleton in place of the value; the label stays.
   */
  loading?: boolean;
  onPress?: () => void;
  /**
   * Tells what a press does, so it is used only together with onPress.
   */
  a11yHint?: string;
}

const PER_ROW = 3;

export function HeroCounts({ counts }: { counts: HeroCountItem[] }) {
  // Seven counts make Math.ceil(7 / 3) = 3 rows, of 3, 3 and 1; slice stops at the list's end by
  // itself. An empty list makes no rows.
  const rows = Array.from({ length: Math.ceil(counts.length / PER_ROW) }, (_, row) =>
    counts.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );
  // A short last row gets an empty filler that takes the missing shares. With one count its flex
  // is 2, so that cell stays a third wide and in line with those above.
  return (
    <View style={styles.grid}>
      {rows.map((row, index) => (
        <View key={row[0]?.key} style={[styles.row, index > 0 && styles.divided]}>
          {row.map((item) => (
            <HeroCount key={item.key} item={item} />
          ))}
          {row.length < PER_ROW && <View style={{ flex: PER_ROW - row.length }} />}
        </View>
      ))}
    </View>
  );
}

function HeroCount({ item }: { item: HeroCountItem }) {
  const { t } = useTranslation();
  const { value, label, loading, onPress, a11yHint } = item;
  const content = (
    <>
      {loading ? (
        <Skeleton
          tone="brand"
          label={t('common.loading')}
          width={scale(38)}
          height={scale(17)}
          style={styles.skeleton}
        />
      ) : (
        <Text size={scale(19)} weight="extrabold" color={colors.onBrand} numberOfLines={1}>
          {value}
        </Text>
      )}
      <Text align="center" size={scale(9)} weight="bold" tracking={0.5} color={colors.onBrandFaint}>
        {label}
      </Text>
    </>
  );
  // Without a press the cell is still one accessible element, so value and label are read
  // together.
  return onPress ? (
    <PressableRow onPress={onPress} a11yLabel={a11yHint} style={styles.cell}>
      {content}
    </PressableRow>
  ) : (
    <View accessible style={styles.cell}>
      {content}
    </View>
  );
}

/**
 * The cell's negative outlineOffset draws the outline inside its edge, clear of the neighbouring
 * cells.
 */
const styles = themedStyleSheet((palette) => ({
  grid: { marginTop: scale(14) },
  row: { flexDirection: 'row' },
  divided: { borderTopWidth: 1, borderTopColor: palette.brandFill },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(2),
    paddingVertical: scale(11),
    borderRadius: radius.md,
    outlineOffset: -2,
  },
  skeleton: { marginVertical: scale(3) },
}));
