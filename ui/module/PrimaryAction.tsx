import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator, Pressable } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { useNameInRow } from '@/ui/base/rowName';
import { Text } from '@/ui/base/Text';

interface Props {
  icon: IconName;
  label: string;
  onPress: () => void;
  /** Says more than the label, and begins with it. */
  accessibilityLabel?: string;
  disabled?: boolean;
  /** What it began is still under way. */
  busy?: boolean;
  tone?: 'navy' | 'ghost';
  /** Beside others it takes an equal part of the row. */
  shares?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What can be done about a section: add, export, start. */
export function PrimaryAction({
  icon,
  label,
  onPress,
  accessibilityLabel = label,
  disabled = false,
  busy = false,
  tone = 'navy',
  shares = false,
  style,
}: Props) {
  const off = disabled || busy;
  const ghost = tone === 'ghost';
  const mark = ghost ? colors.brandInk : colors.gold;
  return (
    <Pressable
      onPress={onPress}
      disabled={off}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(accessibilityLabel)}
      aria-disabled={off}
      aria-busy={busy}
      style={({ pressed }) => [
        styles.button,
        ghost && styles.ghost,
        shares && styles.shares,
        off && styles.off,
        pressed && styles.pressed,
        style,
      ]}
    >
      {busy ? <ActivityIndicator size="small" color={mark} /> : <Icon name={icon} size={18} color={mark} />}
      <Text
        size="small"
        weight="extrabold"
        color={ghost ? colors.brandInk : colors.onBrand}
        numberOfLines={1}
        style={styles.label}
      >
        {label}
      </Text>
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
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.navy,
    borderRadius: radius.pill,
    backgroundColor: palette.navy,
  },
  ghost: { borderColor: palette.borderStrong, backgroundColor: palette.surface },
  shares: { flex: 1 },
  label: { flexShrink: 1 },
  off: { opacity: 0.45 },
  pressed: { opacity: 0.82 },
}));
