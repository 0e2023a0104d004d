/*
 * Draws a small tile with an icon, a figure, a label and an optional detail, and the row that
 * holds such tiles. Tiles rely on FigureTiles for their width: each has flex 1, so three of them
 * take a third of the row each.
 */
import { View } from 'react-native';

import { dashRowStyle, IconChip, scale, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  background: string;
  color: string;
  figure: number;
  label: string;
  detail?: string;
}

/** One of several figures beside each other in a card. */
export function FigureTile({ icon, background, color, figure, label, detail }: Props) {
  // Being accessible as a whole, the tile is one stop for a screen reader, which reads figure and
  // label together.
  return (
    <View accessible style={[dashRowStyle(true), styles.tile]}>
      <IconChip name={icon} background={background} color={color} />
      <Text size="figure" weight="extrabold">
        {figure}
      </Text>
      <View>
        <Text size="caption" weight="bold">
          {label}
        </Text>
        {detail && (
          <Text size="micro" color={colors.muted}>
            {detail}
          </Text>
        )}
      </View>
    </View>
  );
}

export const FigureTiles = ({ children }: { children: React.ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: scale(8), marginTop: scale(12) },
  tile: { flex: 1, gap: scale(5) },
}));
