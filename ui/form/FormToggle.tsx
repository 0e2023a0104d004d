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
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.label}>
          <FieldLabel required={false} flush>
            {label}
          </FieldLabel>
        </View>
        <Switch
          value={value}
          onValueChange={onValueChange}
          disabled={disabled}
          trackColor={{ true: colors.brandInk, false: colors.border }}
          thumbColor={colors.surface}
          accessibilityRole="switch"
          accessibilityLabel={label}
          aria-checked={value}
          aria-disabled={disabled}
        />
      </View>
      {!!hint && <FormHint>{hint}</FormHint>}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  block: { marginTop: spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1 },
}));
