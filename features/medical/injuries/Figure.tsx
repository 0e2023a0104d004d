import { View } from 'react-native';

import { Card, Icon, Skeleton, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { toneColors } from '@/ui/sheet/tones';
import type { Tone } from '@/ui/sheet/tones';

interface Props {
  label: string;
  value: string | number;
  /** What is counted. */
  unit?: string;
  /** What the figure says. */
  note: string;
  icon?: IconName;
  tone?: Tone;
  /** Two to a row, in place of three. */
  half?: boolean;
  loading?: boolean;
}

/** One figure on the club's injuries, with its meaning under it. */
export function Figure({ label, value, unit, note, icon, tone, half = false, loading = false }: Props) {
  const color = tone ? toneColors(tone).color : colors.ink;
  return (
    <View
      accessible={!loading}
      accessibilityLabel={[`${label}: ${value}`, unit, note].filter(Boolean).join(' ')}
      style={[styles.place, half && styles.half]}
    >
      <Card padding={12} style={styles.card}>
        <View style={styles.head}>
          <Text size="small" weight="bold" color={colors.muted} numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          {icon && <Icon name={icon} size={17} color={color} />}
        </View>
        {loading ? (
          <Skeleton width={44} height={24} label={label} />
        ) : (
          <Text size="figure" weight="extrabold" color={color} numberOfLines={1}>
            {value}
          </Text>
        )}
        {unit !== undefined && (
          <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
            {unit}
          </Text>
        )}
        <Text size="caption" color={colors.muted} numberOfLines={2}>
          {note}
        </Text>
      </Card>
    </View>
  );
}

export const Figures = ({ children }: { children: React.ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  place: { flexGrow: 1, flexBasis: '30%', minWidth: 100 },
  half: { flexBasis: '45%' },
  card: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
}));
