import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/ui/base/Text';

import { authTheme } from '../look/authTheme';

interface Props extends Pick<ComponentProps<typeof Text>, 'weight' | 'size' | 'color'> {
  label: string;
  onPress: () => void;
  /** For those who hear it, when the words alone say too little. */
  accessibilityLabel?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Words to tap. They take the height of a finger, whatever is drawn around them. */
export function TextLink({ label, onPress, accessibilityLabel, disabled, style, ...look }: Props) {
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? label}
      aria-disabled={disabled}
      style={({ pressed }) => [styles.link, pressed && styles.pressed, style]}
    >
      <Text family="body" weight="bold" size="small" color={authTheme.gold} {...look}>
        {label}
      </Text>
    </Pressable>
  );
}

interface FooterSwitchProps {
  text: string;
  linkLabel: string;
  onPress: () => void;
}

/** Leads to the neighbouring screen, for those who came to the wrong one. */
export function FooterSwitch({ text, linkLabel, onPress }: FooterSwitchProps) {
  return (
    <View style={styles.footer}>
      <Text family="body" weight="medium" size="small" color={authTheme.textSecondary}>
        {text}
      </Text>
      <TextLink label={linkLabel} weight="extrabold" size="small" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
});
