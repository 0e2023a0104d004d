import { StyleSheet, View } from 'react-native';

import type { Medal } from '@/core/words/medals';
import { Icon, Text } from '@/shell/uiKit';
import { medalPlate } from '@/theme/medals';

interface Props {
  medal: Medal | null;
  size?: number;
  /** Several are counted, one shows its cup. */
  count?: number;
}

export function MedalBadge({ medal, size = 30, count = 1 }: Props) {
  const { background, color } = medalPlate(medal);
  return (
    <View
      style={[styles.badge, { width: size, height: size, borderRadius: size, backgroundColor: background }]}
    >
      {count > 1 ? (
        <Text size={size * 0.4} weight="extrabold" color={color} maxFontSizeMultiplier={1}>
          {count}
        </Text>
      ) : (
        <Icon name="emoji_events" size={size * 0.54} color={color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
