/*
 * Draws the rows that the select panels are made of, and the words that stand there when no row
 * does. A row keeps no state: the caller says whether it is selected and hears of the tap. The row
 * height is shared with OptionList, which reckons its own height and its scroll positions from it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { chosenState } from '@/ui/base/chosenState';
import { Text } from '@/ui/base/Text';
import { colors, themedStyleSheet } from '@/theme';

import { OptionLabel } from './OptionLabel';

interface Props {
  label: string;
  selected: boolean;
  onPress: () => void;
  /**
   * Leaves out the line that parts a row from the next.
   */
  last?: boolean;
  mode?: 'check' | 'checkbox';
  trailing?: string;
  icon?: IconName;
}

/** One option of a list. */
export function OptionRow({ label, selected, onPress, last = false, mode = 'check', trailing, icon }: Props) {
  // Decides what is heard as well as what is seen: a checkbox row always has its box and tells its
  // state by aria-checked, while the other is a button with a tick only when selected.
  const checkbox = mode === 'checkbox';
  // The pressed style stands after the selected one and wins, so a touch shows on a selected row
  // too.
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole={checkbox ? 'checkbox' : 'button'}
      accessibilityLabel={label}
      {...(checkbox ? { 'aria-checked': selected } : chosenState(selected))}
      style={({ pressed }) => [
        rowStyles.row,
        !last && styles.ruled,
        selected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      {icon !== undefined && (
        <Icon name={icon} size={16} color={selected ? colors.accentInk : colors.mutedAlt} />
      )}
      <OptionLabel label={label} weight={selected ? 'extrabold' : 'medium'} />
      {trailing !== undefined && (
        <Text size="small" weight="bold" color={colors.muted}>
          {trailing}
        </Text>
      )}
      {checkbox && <OptionBox checked={selected} />}
      {!checkbox && selected && <Icon name="check" size={17} color={colors.accentInk} />}
    </Pressable>
  );
}

/**
 * Only a picture of the state: the tap belongs to the row around it.
 */
export function OptionBox({ checked }: { checked: boolean }) {
  return (
    <Icon
      name={checked ? 'check_box' : 'check_box_outline_blank'}
      size={19}
      color={checked ? colors.accentInk : colors.placeholder}
    />
  );
}

/** Stands in place of rows when there are none. */
export function OptionEmpty({ children }: { children: string }) {
  // A live region, so a screen reader can tell when a search has run out of rows.
  return (
    <View style={styles.empty} aria-live="polite">
      <Text size="small" weight="semibold" color={colors.muted}>
        {children}
      </Text>
    </View>
  );
}

/**
 * A minimum that rows should not outgrow, because OptionList multiplies by it: 5.5 rows make a
 * list 242 high, and with option 10 selected a short list begins at (10 - 2) * 44 = 352. Two label
 * lines of 18 take 36 and fit.
 */
export const ROW_HEIGHT = 44;

/** What all rows of a panel share. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: ROW_HEIGHT,
    // The panel clips what lies outside its rows.
    outlineOffset: -3,
    paddingHorizontal: 13,
  },
  label: { flex: 1 },
});

const styles = themedStyleSheet((colors) => ({
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.borderSoft },
  selected: { backgroundColor: colors.tintGold },
  pressed: { backgroundColor: colors.canvasAlt },
  empty: { padding: 13 },
}));
