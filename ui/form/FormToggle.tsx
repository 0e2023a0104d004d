import { Switch, View } from 'react-native';

import { colors, spacing, themedStyleSheet } from '@/theme';

import { FieldLabel } from './FieldLabel';
import { FormHint } from './FormHint';

interface Props {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  hint?: string;
  disabled?: boolean;
}

export function FormToggle({ label, value, onValueChange, hint, disabled = false }: Props) {
  // A browser's switch has a second name for its thumb while it is on.
  const thumb = { thumbColor: colors.onBrand, activeThumbColor: colors.onBrand };
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <FieldLabel required={false} flush>
          {label}
        </FieldLabel>
        {!!hint && <FormHint>{hint}</FormHint>}
      </View>
      <Switch
        value={value}
        onValueChange={onValueChange}
        disabled={disabled}
        trackColor={{ true: colors.brandInk, false: colors.border }}
        {...thumb}
        accessibilityRole="switch"
        accessibilityLabel={label}
        aria-checked={value}
        aria-disabled={disabled}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, marginTop: spacing.lg },
  words: { flex: 1 },
}));
