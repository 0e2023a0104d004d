import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { radius } from '@/theme';

interface Props {
  name: IconName;
  background: string;
  color: string;
  size?: number;
  iconSize?: number;
  rounded?: number;
  style?: StyleProp<ViewStyle>;
}

export function IconChip({
  name,
  background,
  color,
  size = 34,
  iconSize,
  rounded = radius.md,
  style,
}: Props) {
  return (
    <View
      style={[
        styles.chip,
        { width: size, height: size, borderRadius: rounded, backgroundColor: background },
        style,
      ]}
    >
      <Icon name={name} size={iconSize ?? Math.round(size * 0.56)} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { alignItems: 'center', justifyContent: 'center', flexShrink: 0 },
});
