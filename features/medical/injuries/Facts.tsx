import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { toneColors } from '@/ui/sheet/tones';
import type { Tone } from '@/ui/sheet/tones';

interface Fact {
  label: string;
  /** Empty when it isn't known. */
  value: string;
  tone?: Tone;
}

/** The facts of a card, about three to a row. */
export function Facts({ items }: { items: readonly Fact[] }) {
  return (
    <View style={styles.facts}>
      {items.map(({ label, value, tone }) => (
        <View key={label} style={styles.fact}>
          <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
            {label}
          </Text>
          <Text
            size="small"
            weight="bold"
            color={value && tone ? toneColors(tone).color : colors.ink}
            numberOfLines={2}
          >
            {value || '—'}
          </Text>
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
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  fact: { width: '33.3%', gap: 2, paddingEnd: 8 },
}));
