import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';

import { chosenState } from '@/ui/base/chosenState';
import { hint } from '@/ui/base/hint';

export interface PressableRowProps {
  onPress?: () => void;
  /** What a press does. The row's name is what it shows, so nothing of that is lost to those who hear it. */
  a11yLabel?: string;
  /** Its name, where what it shows is too short to be understood. */
  name?: string;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One button when it leads somewhere, else a plain container. */
export function PressableRow({ onPress, a11yLabel, name, selected, style, children }: PressableRowProps) {
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={name}
      {...hint(a11yLabel)}
      {...chosenState(selected)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
