import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';

import { Card } from '@/shell/uiKit';

interface Props {
  about?: string;
  onPress?: () => void;
  /** What it says, in a few words, when it is a button. */
  label?: string;
  /** None for rows that bring their own. */
  padding?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function StreakCard({ about, onPress, label, padding = 14, style, children }: Props) {
  const card = (
    <Card about={about} bordered={false} padding={padding} style={style}>
      {children}
    </Card>
  );
  if (!onPress) return card;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {card}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.85, transform: [{ translateY: 1 }] },
});
