import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface Props {
  /** Parts it from the line above. */
  ruled: boolean;
  icon: IconName;
  name: string;
  detail?: string;
  /** The count, at the end. */
  children: ReactNode;
}

/** One line of a card that counts things. */
export const CountLine = ({ ruled, icon, name, detail, children }: Props) => (
  <View style={[styles.line, ruled && styles.ruled]}>
    <Icon name={icon} size={18} color={colors.brandInk} />
    <Text weight="semibold" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {detail !== undefined && (
      <Text size="small" color={colors.muted}>
        {detail}
      </Text>
    )}
    <View>{children}</View>
  </View>
);

const styles = themedStyleSheet((palette) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    paddingVertical: 9,
    paddingHorizontal: 14,
  },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  name: { flex: 1 },
}));
