import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { Icon } from './Icon';
import type { IconName } from './Icon';
import { useNameInRow } from './rowName';
import { ignoreDouble } from './strayTap';

interface Props {
  icon: IconName;
  /** For those who hear it. */
  label: string;
  onPress: () => void;
  color?: string;
  iconSize?: number;
  /** What is drawn, and takes room; a thumb finds 44 points whatever its size. */
  size?: number;
  rounded?: number;
  background?: string;
  disabled?: boolean;
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}

const TOUCH = 44;

/** A button that is only an icon. */
export function IconButton({
  icon,
  label,
  onPress,
  color = colors.brandInk,
  iconSize = 20,
  size = TOUCH,
  rounded,
  background,
  disabled = false,
  busy,
  style,
}: Props) {
  const corner = rounded ?? size / 2;
  // Browsers know no touch area but the button itself, so it reaches over its neighbourhood.
  const reach = Math.max(0, (TOUCH - size) / 2);
  return (
    <Pressable
      onPress={() => {
        // What it takes away may leave its place to the next one.
        if (icon === 'close' || icon === 'delete') ignoreDouble();
        onPress();
      }}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(label)}
      aria-disabled={disabled}
      aria-busy={busy}
      style={({ pressed }) => [
        { margin: -reach, padding: reach, borderRadius: corner + reach },
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      <View
        style={[
          styles.face,
          { width: size, height: size, borderRadius: corner, backgroundColor: background },
        ]}
      >
        <Icon name={icon} size={iconSize} color={color} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  face: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.42 },
});
