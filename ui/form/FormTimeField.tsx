import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Text } from '@/ui/base/Text';
import { TimePickerModal } from '@/ui/time/TimePickerModal';
import type { TimeOfDay } from '@/ui/time/timeValues';
import { formatTime12, isValidTime } from '@/ui/time/timeValues';

import { ControlChip } from './ControlChip';
import { FieldButton } from './FieldButton';
import { FieldLabel } from './FieldLabel';
import { FieldLine } from './FormField';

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
      <FieldButton
        accessibilityLabel={field.accessibilityLabel ?? label ?? placeholder}
        spoken={value ? formatTime12(value) : t('time.noTime')}
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
        focused={open}
        invalid={!!error}
        compact={compact}
        mark={<ControlChip icon="schedule" tone="gold" size={compact ? 26 : 30} />}
      >
        <Text
          size={compact ? 13 : 14}
          weight={value ? 'medium' : 'regular'}
          color={value ? colors.ink : colors.faint}
          numberOfLines={1}
          style={styles.value}
        >
          {value ? formatTime12(value) : placeholder}
        </Text>
      </FieldButton>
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

const styles = StyleSheet.create({ value: { flex: 1 } });
