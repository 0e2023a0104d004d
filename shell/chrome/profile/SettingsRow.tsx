import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';

interface Props {
  icon: IconName;
  label: string;
  onPress: () => void;
  /** What stands at the end of the row; an arrow when not given. */
  end?: ReactNode;
  /** Makes the row a switch. */
  on?: boolean;
  /** Makes the row the head of something that opens under it. */
  expanded?: boolean;
}

export function SettingsRow({ icon, label, onPress, end, on, expanded }: Props) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole={on === undefined ? 'button' : 'switch'}
      aria-checked={on}
      aria-expanded={expanded}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <IconChip name={icon} background={colors.tintNavy} color={colors.brandInk} />
      <View style={styles.rest}>
        <Text weight="bold" style={styles.label}>
          {label}
        </Text>
        {end ?? <Icon name="chevron_right" size={20} color={colors.faint} />}
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingStart: 14 },
  pressed: { backgroundColor: palette.tintNeutral },
  // The line between two rows begins where the labels do, and hides behind the card's edge at the top.
  rest: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 54,
    marginTop: -1,
    paddingEnd: 14,
    borderTopWidth: 1,
    borderColor: palette.borderSoft,
  },
  label: { flex: 1 },
}));
