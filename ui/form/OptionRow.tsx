import { Pressable, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  label: string;
  selected: boolean;
  onPress: () => void;
  last?: boolean;
  mode?: 'check' | 'checkbox';
  trailing?: string;
  icon?: IconName;
}

/** One option of a list. */
export function OptionRow({ label, selected, onPress, last = false, mode = 'check', trailing, icon }: Props) {
  const checkbox = mode === 'checkbox';
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole={checkbox ? 'checkbox' : 'button'}
      accessibilityLabel={label}
      aria-checked={checkbox ? selected : undefined}
      aria-selected={checkbox ? undefined : selected}
      style={({ pressed }) => [
        styles.row,
        !last && styles.ruled,
        selected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      {icon !== undefined && (
        <Icon name={icon} size={16} color={selected ? colors.accentInk : colors.mutedAlt} />
      )}
      <Text size={13.5} weight={selected ? 'extrabold' : 'medium'} numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      {trailing !== undefined && (
        <Text size={12.5} weight="bold" color={colors.mutedAlt}>
          {trailing}
        </Text>
      )}
      {checkbox && <OptionBox checked={selected} />}
      {!checkbox && selected && <Icon name="check" size={17} color={colors.accentInk} />}
    </Pressable>
  );
}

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
  return (
    <View style={styles.empty} aria-live="polite">
      <Text size={12} weight="semibold" color={colors.mutedAlt}>
        {children}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: 44,
    // The panel clips what lies outside its rows.
    outlineOffset: -3,
    paddingVertical: 9,
    paddingHorizontal: 13,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.borderSoft },
  selected: { backgroundColor: colors.tintGold },
  pressed: { backgroundColor: colors.canvasAlt },
  label: { flex: 1 },
  empty: { padding: 13 },
}));
