/*
 * Draws a checkbox whose whole row can be tapped, with its label and an optional line of
 * explanation. The state is the owner's: a press reports the opposite of `value`, and the tick
 * changes only once the owner passes the new one back.
 */
import { Pressable, View } from 'react-native';

import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import { useNameInRow } from '@/ui/base/rowName';
import { Text } from '@/ui/base/Text';
import { colors, radius, spacing, themedStyleSheet } from '@/theme';

interface Props {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  /**
   * Both drawn under the label and passed to the helper that makes it known to screen readers. An
   * empty string draws no line.
   */
  hint?: string;
  /**
   * Stops presses and adds a lock at the end of the row; the tick stays visible, so the value can
   * still be read.
   */
  disabled?: boolean;
}

/**
 * The prop `hint` is renamed to `words`, because the imported function `hint` is called with it
 * below and would otherwise be hidden by it.
 */
export function FormCheckbox({ label, value, onValueChange, hint: words, disabled = false }: Props) {
  return (
    <Pressable
      onPress={() => onValueChange(!value)}
      disabled={disabled}
      accessibilityRole="checkbox"
      accessibilityLabel={useNameInRow(label)}
      {...hint(words)}
      aria-checked={value}
      aria-disabled={disabled}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.box, value && styles.checked]}>
        {value && <Icon name="check" size={15} color={colors.onBrand} />}
      </View>
      <View style={styles.words}>
        <Text size="small" weight="bold">
          {label}
        </Text>
        {!!words && (
          <Text size="caption" color={colors.muted}>
            {words}
          </Text>
        )}
      </View>
      {disabled && <Icon name="lock" size={16} color={colors.mutedAlt} />}
    </Pressable>
  );
}

const styles = themedStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    // As much room above its words as above a field's label, however many lines they have.
    paddingVertical: 12,
    marginTop: spacing.xs,
    borderRadius: radius.sm,
  },
  pressed: { opacity: 0.72 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 6,
    borderColor: colors.placeholder,
    backgroundColor: colors.surface,
  },
  checked: { borderColor: colors.navy, backgroundColor: colors.navy },
  words: { flex: 1, gap: 1 },
}));
