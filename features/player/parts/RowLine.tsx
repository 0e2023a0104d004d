import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  title: string;
  /** Empty ones aren't shown. */
  lines: readonly string[];
  /** There is nothing above it to be parted from. */
  first: boolean;
  /** At its end. */
  children?: ReactNode;
}

/** One of several short entries that share a card. */
export function RowLine({ title, lines, first, children }: Props) {
  return (
    <View style={[styles.row, !first && styles.ruled]}>
      <View style={styles.words}>
        <Text size="small" weight="extrabold">
          {title}
        </Text>
        {lines.filter(Boolean).map((line, index) => (
          <Text key={index} size="small" color={colors.muted}>
            {line}
          </Text>
        ))}
      </View>
      <View>{children}</View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 9 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  words: { flex: 1, gap: 2 },
}));
