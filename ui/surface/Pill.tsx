import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { radius } from '@/theme';

interface Props {
  label: string | number;
  color: string;
  background: string;
  icon?: IconName;
  dotColor?: string;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

export function Pill({ label, color, background, icon, dotColor, numberOfLines, style }: Props) {
  return (
    <View style={[styles.pill, { backgroundColor: background }, style]}>
      {dotColor && <View style={[styles.dot, { backgroundColor: dotColor }]} />}
      {icon && <Icon name={icon} size={13} color={color} />}
      <Text weight="bold" size="caption" color={color} numberOfLines={numberOfLines} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    // Wholly round, but not around several lines: there it would cut their corners.
    borderRadius: radius.xxl,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  // In a browser a long word would reach over the edge.
  label: { flexShrink: 1, minWidth: 0 },
});
