import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text, textSizes } from '@/ui/base/Text';
import { useColumnWidth, useIsNarrow } from '@/ui/screen/column';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';

export interface Fact {
  /** Unique within its grid; the label when absent. */
  key?: string;
  icon: IconName;
  label: string;
  /** Empty when it isn't known. */
  value: string;
  /** It has the row to itself, as what is too long for half of one has anyway. */
  wide?: boolean;
}

/** Of a card, what its label doesn't get; and how wide a capital is, as a part of the size. */
const BESIDE_LABEL = 73;
const CAPITAL = 0.72;
const LETTER = 0.57;
/** How much a number or an address may shrink to fit beside another. */
const SHRINKS = 1.2;

/** What is known of a record, a card for each fact, two to a row. */
export function FactGrid({ facts }: { facts: readonly Fact[] }) {
  const width = useColumnWidth();
  // On a narrow phone each fact has a row of its own.
  const room = useIsNarrow() ? width : width / 2 - 18 - BESIDE_LABEL;
  // A long word is smaller rather than broken.
  const sizeOf = (label: string) =>
    Math.min(textSizes.micro, room / (CAPITAL * Math.max(...label.split(' ').map(({ length }) => length))));
  const isLong = (value: string) =>
    !value.includes(' ') && value.length * LETTER * textSizes.small > room * SHRINKS;
  return (
    <View style={styles.grid}>
      {facts.map(({ label, key = label, icon, value, wide = isLong(value) }) => (
        <Card key={key} accessible padding={12} style={[styles.fact, wide && styles.wide]}>
          <IconChip name={icon} color={colors.brandInk} background={colors.tintNeutral} />
          <View style={styles.words}>
            <Text size={sizeOf(label)} weight="bold" tracking={0.4} color={colors.muted} numberOfLines={2}>
              {label.toUpperCase()}
            </Text>
            <Text
              size="small"
              weight="extrabold"
              // A number or an address has nowhere to break.
              numberOfLines={wide ? undefined : value.includes(' ') ? 2 : 1}
              adjustsFontSizeToFit={!wide && !value.includes(' ')}
              minimumFontScale={0.65}
            >
              {value || '—'}
            </Text>
          </View>
        </Card>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // On a narrow phone each fact has a row of its own: a number that is cut off is of no use.
  fact: { flexGrow: 1, flexBasis: '45%', minWidth: 150, flexDirection: 'row', alignItems: 'center', gap: 10 },
  wide: { flexBasis: '100%' },
  words: { flex: 1, gap: 2 },
}));
