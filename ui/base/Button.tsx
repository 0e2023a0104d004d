import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, Platform, Pressable } from 'react-native';

import { colors, radius, themedStyleSheet, withAlpha } from '@/theme';

import { hint } from './hint';
import { Icon } from './Icon';
import type { IconName } from './Icon';
import { useNameInRow } from './rowName';
import { Text } from './Text';

export type ButtonLook = 'navy' | 'gold' | 'ghost' | 'danger' | 'soft';

interface Props {
  /** May be empty while it is busy. */
  label: string;
  onPress: () => void;
  look?: ButtonLook;
  /** Among the contents of a page: round, and in one line. */
  pill?: boolean;
  icon?: IconName;
  /** After the label, such as the amount that the press costs. */
  end?: ReactNode;
  disabled?: boolean;
  /** What it began is still under way. */
  busy?: boolean;
  /** Says more than the label, and begins with it. */
  accessibilityLabel?: string;
  /** What the button would take over, for those who can't see it. Browsers tell values of fields only. */
  value?: string;
  style?: StyleProp<ViewStyle>;
}

const inkOf = (look: ButtonLook): string =>
  ({
    navy: colors.onBrand,
    gold: colors.onGold,
    ghost: colors.brandInk,
    danger: colors.red,
    soft: colors.brandInk,
  })[look];

/** A long label takes a second line. */
export function Button({
  label,
  onPress,
  look = 'navy',
  pill = false,
  icon,
  end,
  disabled = false,
  busy = false,
  accessibilityLabel = label,
  value,
  style,
}: Props) {
  const ink = inkOf(look);
  const mark = look === 'navy' ? colors.gold : ink;
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(accessibilityLabel)}
      aria-disabled={disabled}
      aria-busy={busy}
      {...(Platform.OS === 'web' ? hint(value) : { 'aria-valuetext': value })}
      style={({ pressed }) => [
        styles.button,
        styles[look],
        pill && styles.pill,
        style,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      {look === 'navy' && !pill && (
        <LinearGradient
          colors={[withAlpha(colors.gold, 0), colors.gold, withAlpha(colors.gold, 0)]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.sheen}
        />
      )}
      {busy && <ActivityIndicator size="small" color={mark} />}
      {icon && !busy && <Icon name={icon} size={18} color={mark} />}
      {label !== '' && (
        <Text
          align="center"
          size={pill ? 'small' : undefined}
          weight="extrabold"
          color={ink}
          numberOfLines={pill ? 1 : undefined}
          style={styles.label}
        >
          {label}
        </Text>
      )}
      {end}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: radius.md,
    borderWidth: 1,
    overflow: 'hidden',
  },
  pill: { borderRadius: radius.pill },
  navy: { borderColor: palette.navy, backgroundColor: palette.navy },
  gold: { borderColor: palette.gold, backgroundColor: palette.gold },
  ghost: { borderColor: palette.borderStrong, backgroundColor: palette.surface },
  danger: { borderColor: palette.tintRed, backgroundColor: palette.surface },
  soft: { borderColor: palette.tintNeutral, backgroundColor: palette.tintNeutral },
  sheen: { position: 'absolute', top: 0, start: 0, end: 0, height: 1.5 },
  pressed: { opacity: 0.72 },
  disabled: { opacity: 0.42 },
  label: { flexShrink: 1 },
}));
