import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { toneColors } from './tones';
import type { Tone } from './tones';

export interface DetailRowProps {
  label: string;
  value: string | number;
  icon?: IconName;
  tone?: Tone;
  color?: string;
}

/** One fact of a record: what it is, and under it what it says. */
export function DetailRow({ label, value, icon, tone, color }: DetailRowProps) {
  const valueColor = color ?? (tone ? toneColors(tone).color : colors.ink);
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        {icon ? <Icon name={icon} size={14} color={colors.brandInk} /> : null}
        <Text size="micro" weight="extrabold" tracking={0.7} color={colors.brandInk} style={styles.text}>
          {label.toUpperCase()}
        </Text>
      </View>
      <Text weight="semibold" color={valueColor}>
        {value}
      </Text>
    </View>
  );
}

interface GridItem extends DetailRowProps {
  /** Has a line to itself: an address breaks within a word otherwise. */
  wide?: boolean;
}

export function DetailGrid({ items }: { items: GridItem[] }) {
  return (
    <View style={styles.grid}>
      {items.map(({ wide = false, ...item }) => (
        <View key={item.label} style={[styles.half, wide && styles.whole]}>
          <DetailRow {...item} />
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { gap: 4, paddingVertical: 8 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%', paddingEnd: 10 },
  whole: { width: '100%' },
}));
