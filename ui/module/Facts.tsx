import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { useIsNarrow } from '@/ui/screen/column';
import { toneColors } from '@/ui/sheet/tones';
import type { Tone } from '@/ui/sheet/tones';

import { TonePill } from './TonePill';

interface Fact {
  label: string;
  /** Empty when it isn't known. */
  value: string;
  tone?: Tone;
  /** After the value, and in its tone. */
  mark?: string;
  /** It has more to say than its neighbours. */
  wide?: boolean;
}

interface Props {
  items: readonly Fact[];
  /** How many share a row. */
  columns?: number;
  /** Without the line that parts them from what is above. */
  bare?: boolean;
  /** Where nothing is opened that tells the rest, long values take all the lines they need. */
  whole?: boolean;
}

const isUnbroken = (value: string) => !value.includes(' ');

/** The facts of a card, under what it is about. */
export function Facts({ items, columns = 3, bare = false, whole = false }: Props) {
  const shared = useIsNarrow() && columns > 3 ? 2 : columns;
  const share = 100 / (shared + (items.some(({ wide }) => wide) ? 0.4 : 0));
  return (
    <View style={[styles.facts, !bare && styles.parted]}>
      {items.map(({ label, value, tone, mark, wide }) => (
        <View key={label} style={[styles.fact, { width: `${wide ? share * 1.4 : share}%` }]}>
          <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1} adjustsFontSizeToFit>
            {label.toUpperCase()}
          </Text>
          <View style={styles.value}>
            <Text
              size="small"
              weight="bold"
              color={value && tone ? toneColors(tone).color : colors.ink}
              // A date or a number has nowhere to break.
              numberOfLines={isUnbroken(value) ? 1 : whole ? undefined : 2}
              adjustsFontSizeToFit={isUnbroken(value)}
              style={styles.text}
            >
              {value || '—'}
            </Text>
            {mark && <TonePill label={mark} tone={tone ?? 'neutral'} />}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 10,
  },
  parted: { paddingTop: 10, borderTopWidth: 1, borderTopColor: palette.borderSoft },
  fact: { gap: 2, paddingEnd: 6 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
}));
