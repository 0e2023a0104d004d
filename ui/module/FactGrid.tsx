import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';

export interface Fact {
  /** Unique within its grid; the label when absent. */
  key?: string;
  icon: IconName;
  label: string;
  /** Empty when it isn't known. */
  value: string;
  /** A long one has the row to itself. */
  wide?: boolean;
}

/** What is known of a record, a card for each fact, two to a row. */
export function FactGrid({ facts }: { facts: readonly Fact[] }) {
  return (
    <View style={styles.grid}>
      {facts.map(({ label, key = label, icon, value, wide = false }) => (
        <Card key={key} accessible padding={12} style={[styles.fact, wide && styles.wide]}>
          <IconChip name={icon} color={colors.brandInk} background={colors.tintNeutral} />
          <View style={styles.words}>
            <Text size="micro" weight="bold" tracking={0.4} color={colors.muted} numberOfLines={2}>
              {label.toUpperCase()}
            </Text>
            <Text
              size="small"
              weight="extrabold"
              numberOfLines={wide ? undefined : 1}
              adjustsFontSizeToFit={!wide}
              minimumFontScale={0.7}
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
