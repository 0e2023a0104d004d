import { Pressable } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { FilterLine } from './FilterLine';

interface Props<Value extends string> {
  /** By custom the empty value comes first and stands for all. */
  options: readonly { value: Value; label: string; icon?: IconName; count?: number }[];
  value: Value | null;
  onChange: (value: Value) => void;
}

/** Filters of which one holds. */
export function FilterChips<Value extends string>({ options, value, onChange }: Props<Value>) {
  return (
    <FilterLine>
      {options.map((option) => {
        const chosen = option.value === value;
        const ink = chosen ? colors.brandInk : colors.inkSoft;
        return (
          <Pressable
            key={option.value}
            onPress={() => onChange(option.value)}
            accessibilityRole="button"
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.chip, chosen && styles.chosen, pressed && styles.pressed]}
          >
            {option.icon && <Icon name={option.icon} size={15} color={ink} />}
            <Text size="small" weight={chosen ? 'extrabold' : 'semibold'} color={ink}>
              {option.label}
            </Text>
            {option.count !== undefined && (
              <Text size="caption" weight="semibold" color={colors.muted}>
                {option.count}
              </Text>
            )}
          </Pressable>
        );
      })}
    </FilterLine>
  );
}

const styles = themedStyleSheet((palette) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.gold, backgroundColor: palette.tintGold },
  pressed: { opacity: 0.72 },
}));
