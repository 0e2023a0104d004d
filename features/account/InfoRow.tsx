import { View } from 'react-native';

import { IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

/** Colours by name: they change with the appearance. */
type ColorName = keyof typeof colors;

interface Props {
  icon: IconName;
  tint: ColorName;
  ink: ColorName;
  label: string;
  value: string;
  /** Others stand above it. */
  ruled?: boolean;
  /** Another one stands beside it. */
  shares?: boolean;
}

export function InfoRow({ icon, tint, ink, label, value, ruled = false, shares = false }: Props) {
  return (
    <View accessible style={[styles.row, ruled && styles.ruled, shares && styles.shares]}>
      <IconChip name={icon} background={colors[tint]} color={colors[ink]} />
      <View style={styles.words}>
        <Text size="micro" weight="bold" tracking={0.7} color={colors.muted}>
          {label.toUpperCase()}
        </Text>
        <Text weight="semibold">{value}</Text>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 11, paddingHorizontal: 14 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  shares: { flex: 1 },
  words: { flex: 1, gap: 2 },
}));
