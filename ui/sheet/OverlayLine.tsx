import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

interface Props {
  title: string;
  detail: string;
  /** Less important than the detail. */
  note?: string;
  /** The figure at its end. */
  children: ReactNode;
}

/** One entry of a list in a sheet, with what it came to. */
export const OverlayLine = ({ title, detail, note, children }: Props) => (
  <View style={styles.line}>
    <View style={styles.words}>
      <Text weight="bold">{title}</Text>
      <Text size="small" color={colors.muted}>
        {detail}
      </Text>
      {note && (
        <Text size="caption" color={colors.muted}>
          {note}
        </Text>
      )}
    </View>
    {children}
  </View>
);

const styles = themedStyleSheet((palette) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  words: { flex: 1, gap: 2 },
}));
