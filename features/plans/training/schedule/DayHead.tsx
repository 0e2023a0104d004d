import { View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  date: string;
  /** How long it takes, if that is known. */
  length?: string;
}

export function DayHead({ date, length }: Props) {
  return (
    <View style={styles.head}>
      <Icon name="calendar_month" size={16} color={colors.brandInk} />
      <Text weight="extrabold" style={styles.date}>
        {date}
      </Text>
      {length && (
        <Text size="small" weight="bold" color={colors.muted}>
          {length}
        </Text>
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  date: { flex: 1 },
}));
