import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';
import { Pressable } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  label: string;
  icon?: IconName;
  /** In place of an icon. */
  mark?: ReactNode;
  /** How it looks. What it tells who only hears it is up to its owner: chosen, ticked or unfolded. */
  chosen?: boolean;
  invalid?: boolean;
  count?: number;
  /** The last: it tells what a press does. */
  endIcon?: IconName;
}

/** A small choice among others: what narrows a list, and what a form gathers. */
export function Chip({ label, icon, mark, chosen, invalid, count, endIcon, ...press }: Props) {
  const ink = invalid ? colors.red : chosen ? colors.accentInk : colors.inkSoft;
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={press.disabled ?? undefined}
      {...press}
      style={({ pressed }) => [
        styles.chip,
        endIcon && styles.ended,
        chosen && styles.chosen,
        invalid && styles.invalid,
        press.disabled && styles.off,
        pressed && styles.pressed,
      ]}
    >
      {mark}
      {icon && <Icon name={icon} size={16} color={ink} />}
      <Text size="small" weight="bold" color={ink} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {count !== undefined && (
        <Text size="caption" weight="extrabold" color={ink}>
          {count}
        </Text>
      )}
      {endIcon && <Icon name={endIcon} size={18} color={ink} />}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  // The arrow has some room of its own.
  ended: { paddingEnd: 10 },
  chosen: { borderColor: palette.gold, backgroundColor: palette.tintGold },
  invalid: { borderColor: palette.red, backgroundColor: palette.tintRed },
  label: { flexGrow: 1, flexShrink: 1 },
  off: { opacity: 0.45 },
  pressed: { opacity: 0.72 },
}));
