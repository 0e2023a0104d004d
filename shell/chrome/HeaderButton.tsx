import type { ReactNode, Ref } from 'react';
import { Pressable, View } from 'react-native';
import type { PressableProps } from 'react-native';

import { themedStyleSheet } from '@/theme';

interface Props extends PressableProps {
  ref?: Ref<View>;
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** A round button, easier to hit than it looks. */
export function HeaderButton({ label, children, ...rest }: Props) {
  return (
    <Pressable accessibilityRole="button" {...rest} accessibilityLabel={label} style={styles.touch}>
      {({ pressed }) => <View style={[styles.disc, pressed && styles.pressed]}>{children}</View>}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 19,
    backgroundColor: palette.surface,
  },
  pressed: { backgroundColor: palette.segment },
}));
