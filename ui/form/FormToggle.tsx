import { Platform, Pressable, Switch, View } from 'react-native';

import { colors, radius, spacing, themedStyleSheet } from '@/theme';

import { FieldLabel } from './FieldLabel';
import { FormHint } from './FormHint';

interface Props {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  hint?: string;
  disabled?: boolean;
}

/** The whole row is the switch. */
export function FormToggle({ label, value, onValueChange, hint, disabled = false }: Props) {
  // A browser's switch has a second name for its thumb while it is on.
  const thumb = { thumbColor: colors.onBrand, activeThumbColor: colors.onBrand };
  return (
    <Pressable
      onPress={() => onValueChange(!value)}
      disabled={disabled}
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
      aria-disabled={disabled}
      style={[styles.row, disabled && styles.disabled]}
    >
      <View style={styles.words}>
        <FieldLabel required={false} flush>
          {label}
        </FieldLabel>
        {!!hint && <FormHint>{hint}</FormHint>}
      </View>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.picture}>
        <Switch
          value={value}
          // Else the keyboard would stop at it too.
          disabled={Platform.OS === 'web'}
          trackColor={{ true: colors.brandInk, false: colors.border }}
          {...thumb}
        />
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    marginTop: spacing.lg,
    borderRadius: radius.sm,
  },
  disabled: { opacity: 0.5 },
  words: { flex: 1 },
  picture: { pointerEvents: 'none' },
}));
