import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  title: string;
  detail?: string;
  /** There is nothing above it to be parted from. */
  first: boolean;
  /** At its end. */
  children?: ReactNode;
}

/** One of several short entries that share a card. */
export function RowLine({ title, detail, first, children }: Props) {
  return (
    <View style={[styles.row, !first && styles.ruled]}>
      <View style={styles.words}>
        <Text size="small" weight="extrabold">
          {title}
        </Text>
        {detail ? (
          <Text size="small" color={colors.muted}>
            {detail}
          </Text>
        ) : null}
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
