import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

/** A number to call, in its own direction. */
export function PhoneLine({ phone }: { phone: string }) {
  return (
    <View style={styles.line}>
      <Icon name="call" size={13} color={colors.mutedAlt} />
      <Text size="small" color={colors.muted} numberOfLines={1} style={styles.number}>
        {phone}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  number: { flexShrink: 1, writingDirection: 'ltr' },
});
