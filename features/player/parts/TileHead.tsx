import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  /** Of the icon's tile. */
  color?: string;
  background?: string;
  title: string;
  detail?: string;
  /** At its end. */
  children?: ReactNode;
}

/** How a card begins: what it is about, under its sign. */
export function TileHead({ icon, title, detail, children, ...tile }: Props) {
  const { color = colors.brandInk, background = colors.tintNavy } = tile;
  return (
    <View style={styles.head}>
      <IconChip name={icon} size={38} color={color} background={background} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={2}>
          {title}
        </Text>
        {detail ? (
          <Text size="small" color={colors.muted}>
            {detail}
          </Text>
        ) : null}
      </View>
      <View style={styles.end}>{children}</View>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // However long its words are, the title keeps its room.
  end: { flexDirection: 'row', alignItems: 'center', gap: 10, maxWidth: '55%' },
  words: { flex: 1, gap: 1 },
}));
