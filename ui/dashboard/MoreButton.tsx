/*
 * Draws the button that opens or folds away the rest of a list, with an arrow that points up while
 * it is open. It holds no state: onPress tells the owner, who has to change `open` for the arrow
 * and the announced state to follow.
 */
import { Pressable } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { useNameInRow } from '@/ui/base/rowName';
import { Text } from '@/ui/base/Text';

/**
 * The accessible name passes through the hook useNameInRow, which is called inside the markup; it
 * has to run on every render, so it must not move into a condition.
 */
interface Props {
  /** Whether everything is shown. */
  open: boolean;
  icon?: IconName;
  label: string;
  /**
   * Falls back to the visible label.
   */
  accessibilityLabel?: string;
  onPress: () => void;
  accessibilityHint?: string;
  /**
   * Comes after the pressed look, so an opacity set here would hide the dimming.
   */
  style?: StyleProp<ViewStyle>;
}

/** Shows the rest of what begins above it, and takes it away again. */
export const MoreButton = ({
  open,
  icon,
  label,
  accessibilityLabel = label,
  onPress,
  accessibilityHint,
  style,
}: Props) => (
  <Pressable
    accessibilityLabel={useNameInRow(accessibilityLabel)}
    onPress={onPress}
    accessibilityRole="button"
    aria-expanded={open}
    {...hint(accessibilityHint)}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
  >
    {icon && <Icon name={icon} size={16} color={colors.accentInk} />}
    <Text size="small" weight="extrabold" color={colors.accentInk}>
      {label}
    </Text>
    <Icon name={open ? 'expand_less' : 'expand_more'} size={18} color={colors.accentInk} />
  </Pressable>
);

/**
 * The minimum height leaves room for a finger however small the text is.
 */
const styles = themedStyleSheet((palette) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: radius.md,
    backgroundColor: palette.tintGold,
  },
  pressed: { opacity: 0.62 },
}));
