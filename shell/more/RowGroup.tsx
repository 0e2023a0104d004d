import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';

export interface GroupedRow {
  key: string;
  icon: IconName;
  /** Colours by name: they change with the appearance. */
  tint: keyof typeof colors;
  ink: keyof typeof colors;
  title: string;
  desc: string;
  onPress: () => void;
  /** At the end of the row; an arrow when not given. */
  end?: ReactNode;
}

/** Ways to the tools of the club, in one card. */
export function RowGroup({ rows }: { rows: readonly GroupedRow[] }) {
  return (
    <Card lifted padding={0} style={styles.card}>
      {rows.map(({ key, ...row }, index) => (
        <View key={key}>
          {index > 0 && <View style={styles.line} />}
          <Row {...row} />
        </View>
      ))}
    </Card>
  );
}

function Row({ icon, tint, ink, title, desc, onPress, end }: Omit<GroupedRow, 'key'>) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <IconChip name={icon} size={CHIP} background={colors[tint]} color={colors[ink]} />
      <View style={styles.words}>
        <Text size="title" weight="extrabold">
          {title}
        </Text>
        <Text size="small" color={colors.muted}>
          {desc}
        </Text>
      </View>
      {end ?? <Icon name="chevron_right" size={20} color={colors.faint} />}
    </Pressable>
  );
}

const CHIP = scale(40);
const styles = themedStyleSheet((palette) => ({
  card: { overflow: 'hidden' },
  line: { height: 1, marginStart: 14 + CHIP + 12, backgroundColor: palette.borderSoft },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.85 },
  words: { flex: 1, gap: 2 },
}));
