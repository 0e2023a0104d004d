/*
 * Draws a group of cards of which one can be chosen. `FormChoice` decides whether they stand below
 * or beside each other and compares each option with `value`; `ChoiceCard` draws one card and
 * reports its press. The choice itself is held by the owner, so a card looks selected only after
 * `onChange` has led to a new `value`.
 */
import { Pressable, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { useNameInRow } from '@/ui/base/rowName';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';
import { colors, radius, themedStyleSheet } from '@/theme';

export interface ChoiceOption<Value extends string = string> {
  /**
   * Also the React key of its card, so it must be unique among the options.
   */
  value: Value;
  label: string;
  subtitle?: string;
  icon?: IconName;
}

interface Props<Value extends string> {
  options: readonly ChoiceOption<Value>[];
  /**
   * With null, or a value that no option has, no card is selected.
   */
  value: Value | null;
  /**
   * Called on each press, also on the card already selected, with the same value again. A press
   * never clears the choice.
   */
  onChange: (value: Value) => void;
  layout?: 'stack' | 'row';
}

/** Radio cards. The label above them is the owner's. */
export function FormChoice<Value extends string>({ options, value, onChange, layout }: Props<Value>) {
  // Cards with much to show, or more than two of them, need the full width. Two plain options
  // stand side by side, while three, or two of which one has an icon, are stacked.
  const rich = options.length > 2 || options.some((option) => option.subtitle || option.icon);
  // A given layout wins over what the options suggest: 'row' keeps even three cards beside each
  // other.
  const stacked = layout ? layout === 'stack' : rich;
  return (
    <View accessibilityRole="radiogroup" style={[styles.group, !stacked && styles.row]}>
      {options.map((option) => (
        <ChoiceCard
          key={option.value}
          option={option}
          selected={option.value === value}
          stacked={stacked}
          onPress={() => onChange(option.value)}
        />
      ))}
    </View>
  );
}

interface CardProps {
  option: ChoiceOption;
  selected: boolean;
  /**
   * Beside each other the cards share the width equally, so their texts get more lines: two for
   * the label and three for the subtitle, instead of one and two.
   */
  stacked: boolean;
  onPress: () => void;
}

/**
 * Label and subtitle are joined into one spoken name: 'Monthly' with 'Billed in advance' gives
 * 'Monthly. Billed in advance'. Without a subtitle the label stands alone, with no stray full
 * stop.
 */
function ChoiceCard({ option: { label, subtitle, icon }, selected, stacked, onPress }: CardProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityLabel={useNameInRow([label, subtitle].filter(Boolean).join('. '))}
      aria-checked={selected}
      aria-selected={selected}
      style={({ pressed }) => [
        styles.card,
        !stacked && styles.share,
        selected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <Icon
        name={selected ? 'radio_button_checked' : 'radio_button_unchecked'}
        size={18}
        color={selected ? colors.accentInk : colors.placeholder}
      />
      {icon !== undefined && (
        <IconChip
          name={icon}
          size={28}
          rounded={8}
          color={selected ? colors.onGold : colors.brandInk}
          background={selected ? colors.gold : colors.tintNeutral}
        />
      )}
      <View style={styles.words}>
        <Text size="small" weight={selected ? 'extrabold' : 'semibold'} numberOfLines={stacked ? 1 : 2}>
          {label}
        </Text>
        {!!subtitle && (
          <Text size="micro" color={colors.muted} numberOfLines={stacked ? 2 : 3}>
            {subtitle}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((colors) => ({
  group: { gap: 8 },
  row: { flexDirection: 'row' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    paddingVertical: 9,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  share: { flex: 1 },
  selected: { borderColor: colors.gold, backgroundColor: colors.tintGold },
  pressed: { opacity: 0.72 },
  words: { flex: 1, gap: 1 },
}));
