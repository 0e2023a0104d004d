/*
 * Draws a checkbox row with three states: all, some or none. It keeps no state: the caller works
 * out what is checked and decides in onPress what a tap changes. As the head of a list it has a
 * ground of its own, a line below and its box at the end; alone, it goes without these and starts
 * with the box.
 */
import { Pressable } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { colors, themedStyleSheet } from '@/theme';

import { rowStyles } from './OptionRow';

interface Props {
  label: string;
  checked: boolean | 'mixed';
  count?: string;
  /** Not part of a list: its box comes first. */
  alone?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * Keyed by the text of the state, since a boolean can't be a key: true is looked up as 'true'. The
 * type demands an icon for each of the three states.
 */
const MARK: Record<`${boolean}` | 'mixed', IconName> = {
  true: 'check_box',
  mixed: 'indeterminate_check_box',
  false: 'check_box_outline_blank',
};

/** The row above the options that takes or drops them all. Its box stands in line with theirs. */
export function SelectAllRow({ label, checked, count, alone = false, disabled = false, onPress }: Props) {
  // 'mixed' is a text and so counts as true here: a partly ticked box has the same strong colour
  // as a full one, and only false is pale.
  const box = (
    <Icon name={MARK[`${checked}`]} size={19} color={checked ? colors.accentInk : colors.placeholder} />
  );
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={checked}
      disabled={disabled}
      aria-disabled={disabled}
      style={({ pressed }) => [
        rowStyles.row,
        !alone && styles.first,
        disabled && styles.off,
        pressed && styles.pressed,
      ]}
    >
      {alone && box}
      <Text size="small" weight="extrabold" color={colors.brandInk} style={rowStyles.label}>
        {label}
      </Text>
      {count !== undefined && (
        <Text size="small" weight="bold" color={colors.muted}>
          {count}
        </Text>
      )}
      {!alone && box}
    </Pressable>
  );
}

const styles = themedStyleSheet((colors) => ({
  first: { borderBottomWidth: 1, borderBottomColor: colors.border, backgroundColor: colors.canvasAlt },
  off: { opacity: 0.45 },
  pressed: { opacity: 0.72 },
}));
