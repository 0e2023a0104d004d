import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { TimePickerModal } from '@/ui/time/TimePickerModal';
import type { TimeOfDay } from '@/ui/time/timeValues';
import { formatTime12, isValidTime } from '@/ui/time/timeValues';

import { ControlChip } from './ControlChip';
import { FieldLabel } from './FieldLabel';
import { FieldLine } from './FormField';
import { InputShell } from './InputShell';

interface Props {
  label?: string;
  value: TimeOfDay;
  onChange: (value: TimeOfDay) => void;
  placeholder?: string;
  required?: boolean;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  error?: string;
  allowedTimes?: readonly TimeOfDay[];
  hint?: string;
}

export function FormTimeField({
  label,
  value,
  onChange,
  required = true,
  compact = false,
  style,
  ...field
}: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const placeholder = field.placeholder ?? t('time.placeholder');
  const error = field.error || (value && !isValidTime(value) ? t('common.timeInvalid') : undefined);

  return (
    <View style={style}>
      {!!label && <FieldLabel required={required}>{label}</FieldLabel>}
      <Pressable
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
        accessibilityRole="button"
        accessibilityLabel={field.accessibilityLabel ?? label ?? placeholder}
        aria-valuetext={value ? formatTime12(value) : t('time.noTime')}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <InputShell focused={open} invalid={!!error} compact={compact}>
          <Text
            size={compact ? 13 : 14}
            weight={value ? 'medium' : 'regular'}
            color={value ? colors.ink : colors.faint}
            numberOfLines={1}
            style={styles.value}
          >
            {value ? formatTime12(value) : placeholder}
          </Text>
          <ControlChip icon="schedule" tone="gold" size={compact ? 26 : 30} />
        </InputShell>
      </Pressable>
      <FieldLine hint={field.hint} error={error} />
      {open && (
        <TimePickerModal
          visible
          value={value}
          title={label ?? field.accessibilityLabel ?? placeholder}
          allowedTimes={field.allowedTimes}
          onClose={() => setOpen(false)}
          onSelect={(time) => {
            onChange(time);
            setOpen(false);
          }}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  field: { borderRadius: radius.lg },
  pressed: { opacity: 0.72 },
  value: { flex: 1 },
}));
