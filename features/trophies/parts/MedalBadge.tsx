import { StyleSheet, View } from 'react-native';

import type { MedalType } from '@/core/words/medals';
import { Icon, Text } from '@/shell/uiKit';

import { medalPalette } from '../medals';

interface Props {
  medal: MedalType | null;
  size?: number;
  /** Several are counted, one shows its cup. */
  count?: number;
}

export function MedalBadge({ medal, size = 30, count = 1 }: Props) {
  const { color, onColor } = medalPalette(medal);
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size, backgroundColor: color }]}>
      {count > 1 ? (
        <Text size={size * 0.4} weight="extrabold" color={onColor} maxFontSizeMultiplier={1}>
          {count}
        </Text>
      ) : (
        <Icon name="emoji_events" size={size * 0.54} color={onColor} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
