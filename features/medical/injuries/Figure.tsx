import { View } from 'react-native';

import { Card, heardAs, Skeleton, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  label: string;
  value: string | number;
  /** What is counted. */
  unit?: string;
  /** What the figure says. */
  note: string;
  loading?: boolean;
}

/** One figure on the club's injuries, with its meaning under it. */
export function Figure({ label, value, unit, note, loading = false }: Props) {
  return (
    <View
      {...(!loading && heardAs([`${label}: ${value}`, unit, note].filter(Boolean).join(' ')))}
      style={styles.place}
    >
      <Card padding={12} style={styles.card}>
        <Text size="small" weight="bold" color={colors.muted} numberOfLines={2} style={styles.label}>
          {label}
        </Text>
        {loading ? (
          <Skeleton width={44} height={24} label={label} />
        ) : (
          <Text size="figure" weight="extrabold" numberOfLines={1}>
            {value}
          </Text>
        )}
        {unit !== undefined && (
          <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
            {unit}
          </Text>
        )}
        <Text size="caption" color={colors.muted} numberOfLines={1} adjustsFontSizeToFit>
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
  card: { flex: 1, gap: 4 },
  // Whatever the length of a name, the figures stand level.
  label: { flexGrow: 1 },
}));
