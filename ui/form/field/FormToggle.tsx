import { Pressable, View } from 'react-native';

import { radius, spacing, themedStyleSheet } from '@/theme';
import { hint } from '@/ui/base/hint';

import { FieldLabel } from './FieldLabel';
import { FormHint } from './FormHint';
import { SwitchPicture } from './SwitchPicture';

interface Props {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  hint?: string;
  disabled?: boolean;
}

/** The whole row is the switch. */
export function FormToggle({ label, value, onValueChange, hint: words, disabled = false }: Props) {
  return (
    <Pressable
      onPress={() => onValueChange(!value)}
      disabled={disabled}
      accessibilityRole="switch"
      accessibilityLabel={label}
      {...hint(words)}
      aria-checked={value}
      aria-disabled={disabled}
      style={[styles.row, disabled && styles.disabled]}
    >
      <View style={styles.words}>
        <FieldLabel required={false} flush>
          {label}
        </FieldLabel>
        {!!words && <FormHint>{words}</FormHint>}
      </View>
      <SwitchPicture value={value} />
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
}));
