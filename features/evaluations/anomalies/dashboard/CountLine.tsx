import { View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface Props {
  icon: IconName;
  name: string;
  detail?: string;
  /** The count, at the end. */
  children: React.ReactNode;
}

/** One line of a card that counts things. */
export const CountLine = ({ icon, name, detail, children }: Props) => (
  <View style={styles.line}>
    <Icon name={icon} size={18} color={colors.brandInk} />
    <Text weight="semibold" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {detail !== undefined && (
      <Text size="small" color={colors.muted}>
        {detail}
      </Text>
    )}
    {children}
  </View>
);

const styles = themedStyleSheet((palette) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    paddingVertical: 9,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  name: { flex: 1 },
}));
